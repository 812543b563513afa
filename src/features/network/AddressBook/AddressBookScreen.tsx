import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { formatDate } from '@/i18n/dates/formatDate';
import { openCustomTab } from '@/links/outside/openCustomTab';
import { tellLinkNotOpened } from '@/links/outside/tellLinkNotOpened';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconGoogleSecondary, IconOutlook } from '@/theme/icons/icons';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { CARD_ICON_SIZE, FindContactsCard } from '../findContacts/FindContactsCard';
import { RouteSheet } from '../RouteSheet';
import { t } from './texts';

const ACCOUNTS = [
  {
    name: 'gmail',
    path: '/mobile-app-callback/google',
    type: 'google',
    Icon: IconGoogleSecondary,
    label: TOUCH.ADDRESS_BOOK_CONNECT_GMAIL,
  },
  {
    name: 'outlook',
    path: '/mobile-app-callback/windowslive',
    type: 'microsoft',
    Icon: IconOutlook,
    label: TOUCH.ADDRESS_BOOK_CONNECT_OUTLOOK,
  },
] as const;

const getLastSyncLabel = (date?: number) =>
  date ? t('lastSync', { lastSyncDate: formatDate(date, 'dd/MM/yyyy') }) : t('neverSync');

/** The web site signs in to the provider and imports. Google's page then comes back with a link, Outlook's doesn't. */
export default function AddressBookScreen() {
  const dispatch = useDispatch();
  const page = useNavigationParam('ADDRESS_BOOK', 'fromPageAnalyticsLabel');
  const lastSyncDates = useTypedSelector(CurrentUserSelectors.contactSyncTimestamps);
  const site = useTypedSelector(DevConfigSelectors.platformUrlWithHttpCredentials).replace(/\/$/, '');
  const sheet = useRef<SheetHandle>(null);

  function connect({ name, path, type }: (typeof ACCOUNTS)[number]) {
    dispatch(CurrentUserSlice.actions.setContactSyncTimestamps(name));
    openCustomTab(`${site}${path}`).catch(tellLinkNotOpened);
    sheet.current?.close();
    trackQvlEvent('referral - connect address book clicked', { address_book_type: type, page });
  }

  return (
    <RouteSheet ref={sheet} title={t('title')}>
      {ACCOUNTS.map((account) => (
        <FindContactsCard
          key={account.name}
          displayMode="STACKED"
          icon={<account.Icon size={CARD_ICON_SIZE} />}
          title={t(`accounts.${account.name}`)}
          infos={getLastSyncLabel(lastSyncDates[account.name])}
          label={account.label}
          onPress={() => connect(account)}
        />
      ))}
    </RouteSheet>
  );
}
