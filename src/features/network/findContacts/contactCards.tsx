import { useDispatch } from 'react-redux';
import {
  contactSyncTimestampsDefaultValues,
  CurrentUserSelectors,
  CurrentUserSlice,
} from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { OauthFacebookSelectors, OauthFacebookSlice } from '@/domain/account/store/OauthFacebookSlice';
import { PhoneContactsSelectors, PhoneContactsSlice } from '@/domain/network/store/PhoneContactsSlice';
import { PotentialSponsorsSlice } from '@/domain/network/store/PotentialSponsorsSlice';
import { checkAndSafeRequest } from '@/forms/camera/checkAndSafeRequest';
import { formatDate } from '@/i18n/dates/formatDate';
import { navigateToAddressBook } from '@/navigation/destinations/sponsorship';
import { permissions } from '@/platform/permissions/permissions';
import { IconContactBook, IconDirectory, IconFacebookCircle, IconOtherSocial } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { CARD_ICON_SIZE, FindContactsCard, type FindContactsCardProps } from './FindContactsCard';
import { mayReadContacts } from './mayReadContacts';
import { facebookT, inviteT, phoneT } from './texts';

const { setContactSyncTimestamps } = CurrentUserSlice.actions;

interface SyncingProps extends FindContactsCardProps {
  /** At each press, beside what the card does. */
  onPressed?(): void;
}

const requestSuggestions = () => PotentialSponsorsSlice.actions.requestPotentialSponsors({ page: 1 });

const getLastSyncLabel = (date?: number) =>
  date ? `${phoneT('lastSync')}: ${formatDate(date, phoneT('lastSyncDate'))}` : undefined;

async function askContactsPermission() {
  const status = await permissions.check('contacts');
  if (mayReadContacts(status)) return status;
  return checkAndSafeRequest('contacts', {
    title: phoneT('contactspermission.title'),
    message: phoneT('contactspermission.desc'),
    openSettingsLabel: phoneT('contactspermission.settings'),
    buttons: [{ text: phoneT('contactspermission.no') }, { text: phoneT('contactspermission.yes') }],
  });
}

export function FindContactAddressBookCard({ onPressed, ...card }: SyncingProps) {
  const dispatch = useDispatch();
  const isUploading = useTypedSelector(PhoneContactsSelectors.isFetching);
  const lastSyncDate = useTypedSelector(PhoneContactsSelectors.lastSyncDate);

  useUpdate(() => {
    if (!isUploading) dispatch(requestSuggestions());
  }, [isUploading]);

  async function press() {
    const answer = askContactsPermission();
    onPressed?.();
    if (!mayReadContacts(await answer)) return;
    dispatch(setContactSyncTimestamps('adressBook'));
    dispatch(PhoneContactsSlice.actions.request());
  }

  return (
    <FindContactsCard
      icon={<IconContactBook size={CARD_ICON_SIZE} color={COLORS.BRAND} bgColor={COLORS.BRAND_LIGHTER} />}
      title={phoneT('addressBook')}
      infos={getLastSyncLabel(lastSyncDate)}
      isDone={!!lastSyncDate}
      isLoading={isUploading}
      isDisabled={isUploading}
      label={TOUCH.RETRIEVE_PHONE_CONTACTS}
      onPress={press}
      {...card}
    />
  );
}

export function FacebookFriendsCard({ onPressed, ...card }: SyncingProps) {
  const dispatch = useDispatch();
  const facebookId = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.facebookId);
  const storedSyncDate = useTypedSelector((state) => CurrentUserSelectors.contactSyncTimestamps(state).facebook);
  const status = useTypedSelector(OauthFacebookSelectors.sendAccessTokenStatusType);
  const failure = useTypedSelector(OauthFacebookSelectors.statusText);
  const lastSyncDate = storedSyncDate === contactSyncTimestampsDefaultValues.facebook ? undefined : storedSyncDate;

  useUpdate(() => {
    if (facebookId) dispatch(requestSuggestions());
  }, [facebookId]);
  useOutcome(status, { resolved: () => dispatch(setContactSyncTimestamps('facebook')) });

  function press() {
    dispatch(OauthFacebookSlice.actions.requestConnect());
    onPressed?.();
  }

  return (
    <FindContactsCard
      icon={<IconFacebookCircle size={CARD_ICON_SIZE} />}
      title={facebookT('facebook')}
      infos={status === 'REJECTED' ? failure : getLastSyncLabel(lastSyncDate)}
      isDone={status === 'RESOLVED'}
      isLoading={status === 'PENDING'}
      isDisabled={status === 'PENDING'}
      hasError={status === 'REJECTED'}
      label={TOUCH.RETRIEVE_FACEBOOK_CONTACTS}
      onPress={press}
      {...card}
    />
  );
}

export const DirectoryCard = ({ goToDirectory, ...card }: FindContactsCardProps & { goToDirectory(): unknown }) => (
  <FindContactsCard
    icon={<IconDirectory size={28} color={COLORS.PAPER_1} />}
    title={inviteT('invite')}
    label={TOUCH.INVITE_CONTACT}
    onPress={goToDirectory}
    {...card}
  />
);

export function MailBookCard({
  fromPageAnalyticsLabel,
  ...card
}: FindContactsCardProps & { fromPageAnalyticsLabel: string }) {
  const dispatch = useDispatch();

  function press() {
    dispatch(setContactSyncTimestamps('mailBook'));
    dispatch(navigateToAddressBook(fromPageAnalyticsLabel));
  }

  return (
    <FindContactsCard
      icon={<IconOtherSocial size={CARD_ICON_SIZE} />}
      title={inviteT('mailBook')}
      label={TOUCH.CONNECT_ADDRESS_BOOK}
      onPress={press}
      {...card}
    />
  );
}
