import { put } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import type { Next } from '@/core/putAll';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { failureMessage, failureText, type TextField } from './failureText';

/** For a toast that covers the button which repeats its request. */
export const BRIEF_MS = 5000;

export interface FailureToast {
  /** Names the request: its errors show one at a time, and a new attempt withdraws that of the last. */
  toast: string;
  /** A title of the client's own over the words. */
  title?: string;
  /** The field that holds the words for a member, where they aren't the title over the detail. */
  field?: TextField;
  /** A text of the client's own, whatever the service says, or what makes one of the answer: markup, so escaped. */
  text?: string | ((problem?: Problem, status?: number) => string);
  /** Milliseconds before it goes by itself; without it the error stays until it is dismissed. */
  duration?: number;
}

interface Outcome<Data> {
  success: (data: Data, answer: ApiResponse<Data>) => Next;
  /** Ends the request. `text` is what the member is told, for a slice that keeps it. An exception has no problem. */
  failure?: (problem: Problem | undefined, status: number | undefined, text: string) => Next;
  /** The failures that the screen shows by itself, such as those of its fields. */
  isShown?: (problem: Problem | undefined, status: number | undefined) => boolean;
  /** An answer without a body is a failure. */
  needsBody?: boolean;
}

function toastMessageOf({ title, field, text }: FailureToast, problem?: Problem, status?: number) {
  if (text) return { title, text: typeof text === 'string' ? text : text(problem, status) };
  if (title || field) return { title, text: failureText(problem, field ?? 'detail') };
  return failureMessage(problem);
}

/** The toast of a failure, for what isn't an `askAndTell`. */
export const tellFailure = (failureToast: FailureToast, problem?: Problem, status?: number) =>
  ToastSlice.actions.pushError({
    uuid: failureToast.toast,
    duration: failureToast.duration,
    message: toastMessageOf(failureToast, problem, status),
  });

export const withdrawFailure = ({ toast }: FailureToast) => ToastSlice.actions.removeMessage({ uuid: toast });

/**
 * `ask`, for what a member waits for: a failure ends the request, and is told once, in words that are never blank nor
 * an exception's own.
 */
export function* askAndTell<Data>(
  failureToast: FailureToast,
  send: () => Promise<ApiResponse<Data>>,
  { failure, isShown, ...outcome }: Outcome<Data>,
) {
  yield* put(withdrawFailure(failureToast));
  yield* ask(send, {
    ...outcome,
    failure(problem, status) {
      const errorToast = tellFailure(failureToast, problem, status);
      const endActions = failure?.(problem, status, errorToast.payload.message.text) ?? [];
      return [...[endActions].flat(), !isShown?.(problem, status) && errorToast];
    },
  });
}
