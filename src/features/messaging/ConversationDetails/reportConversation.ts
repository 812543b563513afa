import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { i18n } from '@/i18n/i18n';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { getQvlRouteForLanguage } from '@/links/routes/getQvlRouteForLanguage';
import { navigateToMemberReviewWebview } from '@/navigation/destinations/reviews';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { t } from './texts';

/** In the order of the sheet. A reason leads to a review of the correspondent, or to the moderators. */
export const REPORT_REASONS = [
  { label: 'CANVASSING', text: 'canvassing', complaint: 'canvasing' },
  { label: 'RESPECT', text: 'respect', complaint: 'respect' },
  { label: 'NO_ANSWER', text: 'noAnswer', topic: SupportMessageTopics.CONVERSATION_NO_REPLY },
  { label: 'FRAUD', text: 'fraud', topic: SupportMessageTopics.CONVERSATION_SUSPECT_SCAM },
  { label: 'OTHER', text: 'other', topic: SupportMessageTopics.OTHER },
] as const;

export type ReportReason = (typeof REPORT_REASONS)[number];

/** The action that opens the report, with its text prepared and signed by `fullName`. */
export function reportConversation(reason: ReportReason, conversation: StoredConversation, fullName = '') {
  const values = { conversationId: conversation.id };
  const path = getQvlRouteForLanguage('next__ui__messages__conversationId', i18n.language, values) ?? '';

  if ('complaint' in reason) {
    return navigateToMemberReviewWebview({
      memberId: conversation.correspondant.uuid ?? '',
      rating: 1,
      comment: t(`complaintComment.${reason.complaint}`, { link: buildQvlURL(path) }),
      shouldNavigateToSeeReview: true,
    });
  }
  const motif = t(`reportConversationReason.${reason.text}`);
  return navigateToSupportMessageAction({
    defaultTopic: reason.topic,
    defaultMessage: t('defaultSupportMessage', { motif, fullName, conversationUrl: path }),
    reportedConversation: conversation,
  });
}
