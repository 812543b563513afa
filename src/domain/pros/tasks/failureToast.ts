import type { Problem } from '@/core/ApiResponse';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { failureMessage } from '@/services/answers/failureText';

const { pushError, removeMessage } = ToastSlice.actions;

/** An error stays until it is dismissed: a new attempt withdraws that of the last one. */
export const failureToast = (uuid: string) => ({
  /** For `askAgain`. */
  uuid,
  show: (problem?: Problem) => pushError({ uuid, message: failureMessage(problem) }),
  withdraw: () => removeMessage({ uuid }),
});
