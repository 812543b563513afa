import { isIos } from '@/core/flavour';
import { logger } from '@/core/logger';
import { URLS } from '@/links/addresses/URLS';
import { share } from '@/platform/sharing/share';
import { COLORS } from '@/theme/tokens';
import { sponsorCenterT } from './texts';

export const invitationOf = (currentUserFirstName = '', vanity = '') => ({
  title: sponsorCenterT('invitationtitle', { currentUserFirstName }),
  message: sponsorCenterT('invitationmessage', { currentUserFirstName }),
  url: URLS.INVITATION(vanity, 'sms'),
});

/** Opens the system's share menu with this member's invitation. */
export function onInviteUser(currentUserFirstName?: string, vanity?: string) {
  const { title, message, url } = invitationOf(currentUserFirstName, vanity);
  const sharing = isIos()
    ? share.asText({ title, message, url }, { tintColor: COLORS.BRAND })
    : share.asText({ title, message: `${message}\n${url}` });
  sharing.catch((error) => logger.debug('The invitation was not shared', error));
}
