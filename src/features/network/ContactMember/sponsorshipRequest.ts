import type { User } from '@/core/member/User';
import { publicAddress } from '@/links/addresses/publicAddress';
import { t } from './texts';

/** What a member writes to another, outside the application, to be sponsored by them. The link leads to where they do it. */
export const sponsorshipRequest = (receiver?: Partial<User>, sender?: Partial<User>) => ({
  subject: t('subject'),
  message: t('message', {
    receiverName: receiver?.firstName ?? '',
    url: publicAddress('qox_app_referral_refer', { vanity: sender?.vanity }),
    senderName: sender?.firstName ?? '',
  }),
});
