import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { failureText } from '@/services/answers/failureText';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { PlatformClient } from '@/services/platform/platformClient';
import { SupportMessageSlice } from '../store/SupportMessageSlice';
import { t } from './texts';

const { request, success, failure } = SupportMessageSlice.actions;
const { pushError, pushValidation } = ToastSlice.actions;

/** Both toasts come from here, since the member may have left the form by the time of the answer. */
export function* sendSupportMessage(
  platform: PlatformClient,
  membership: ServiceClient,
  { payload }: ReturnType<typeof request>,
) {
  const { formId, topic, message, conversation, classifiedId, reviewId } = payload;
  const send = () =>
    reviewId
      ? membership.post('/reviews/{id}/report', { path: { id: reviewId }, data: { reason: message } })
      : platform.sendSupportMessage({ message, topic, conversation: conversation?.id, classified: classifiedId });

  const uuid = `support-message-${formId}`;
  const notSent = (error: string) => [
    failure({ formId, error }),
    pushError({ uuid, message: { title: t('errortitle'), text: error } }),
  ];

  yield* askAgain(uuid, send, {
    success: () => [success({ formId }), pushValidation({ message: { text: t('success') }, toastDelay: 1000 })],
    failure: (problem) => notSent(failureText(problem, 'title')),
    thrown: (error) => notSent(`Error: ${escapeMarkup(error.message)}`),
  });
}
