/*
 * Sends one support message as a saga and tells the outcome to the slice and to the member. The
 * payload decides the service, askAndTell makes the call, and the handlers give the actions that
 * follow. Both outcomes carry formId, by which the slice matches a result with the form that
 * asked.
 */
import { ToastSlice } from '@/core/toast/ToastSlice';
import { askAndTell } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { PlatformClient } from '@/services/platform/platformClient';
import { SupportMessageSlice } from '../store/SupportMessageSlice';
import { t } from './texts';

const { request, success, failure } = SupportMessageSlice.actions;

/** Both toasts come from here, since the member may have left the form by the time of the answer. */
export function* sendSupportMessage(
  platform: PlatformClient,
  membership: ServiceClient,
  { payload }: ReturnType<typeof request>,
) {
  const { formId, topic, message, conversation, classifiedId, reviewId } = payload;
  // A reviewId wins over everything else: only the message goes out then, as the reason, without
  // topic, conversation or ad.
  const send = () =>
    reviewId
      ? membership.post('/reviews/{id}/report', { path: { id: reviewId }, data: { reason: message } })
      : platform.sendSupportMessage({ message, topic, conversation: conversation?.id, classified: classifiedId });

  // The id contains the form's own, so failures of two forms have different toasts.
  const failureToast = { toast: `support-message-${formId}`, title: t('errortitle'), field: 'title' } as const;
  yield* askAndTell(failureToast, send, {
    success: () => [
      success({ formId }),
      ToastSlice.actions.pushValidation({ message: { text: t('success') }, toastDelay: 1000 }),
    ],
    failure: (_problem, _status, error) => failure({ formId, error }),
  });
}
