import { Fragment } from 'react';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AppsAvailabilitySelectors } from '@/domain/promotions/store/AppsAvailabilitySlice';
import { buildEmailLink, buildSmsLink, buildWhatsappLink } from '@/links/addresses/contactLinks';
import { checkAndOpenURL } from '@/links/outside/checkAndOpenURL';
import { tellLinkNotOpened } from '@/links/outside/tellLinkNotOpened';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { systemLinks } from '@/platform/links/systemLinks';
import { IconEmailOutline, IconMessage, IconWhatsapp } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { RouteSheet } from '../RouteSheet';
import { RowLine } from '../TabSection';
import { sponsorshipRequest } from './sponsorshipRequest';
import { t } from './texts';

const OPTIONS = [
  { name: 'sms', Icon: IconMessage, send: (message: string) => systemLinks.open(buildSmsLink('', message)) },
  {
    name: 'whatsapp',
    Icon: IconWhatsapp,
    send: (message: string) => checkAndOpenURL(buildWhatsappLink(message), { isOwn: true }),
  },
  {
    name: 'email',
    Icon: IconEmailOutline,
    send: (message: string) => systemLinks.open(buildEmailLink('', t('subject'), message)),
  },
] as const;

/** Asks a member for their sponsorship through another application. */
export default function ContactMemberModal() {
  const receiver = useNavigationParam('CONTACT_MEMBER_MODAL', 'user');
  const sender = useTypedSelector(CurrentUserSelectors.currentUser);
  const hasWhatsapp = useTypedSelector(AppsAvailabilitySelectors.items).whatsapp.isAvailable;
  const { message } = sponsorshipRequest(receiver, sender);

  return (
    <RouteSheet title={t('title', { member: receiver?.fullName ?? '' })}>
      {OPTIONS.filter(({ name }) => name !== 'whatsapp' || hasWhatsapp).map(({ name, Icon, send }, index) => (
        <Fragment key={name}>
          {index > 0 && <RowLine />}
          <ListItemWithRightAndLeftIcons
            icon={<Icon size={24} color={COLORS.BLACK} />}
            title={t(name)}
            onPress={() => send(message).catch(tellLinkNotOpened)}
          />
        </Fragment>
      ))}
    </RouteSheet>
  );
}
