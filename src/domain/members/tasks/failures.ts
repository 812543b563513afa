import type { Action } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import type { Next } from '@/core/putAll';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { failureText } from '@/services/answers/failureText';
import { extractErrorMessage } from '@/services/microservices/extractErrorMessage';

export const thrownText = ({ message }: Error) => failureText({ message });

/** The failing half of an `ask` to the platform: `end` gets the text of the refusal or of the exception. */
export const platformFailure = (end: (error: string) => Next, ...fields: ('title' | 'detail')[]) => ({
  failure: (problem?: Problem) => end(failureText(problem, ...fields)),
  thrown: (error: Error) => end(thrownText(error)),
});

/** Every card of a screen fails alike when the network is gone: one text makes one toast. */
export const errorToast = (text: string) =>
  ToastSlice.actions.pushError({ uuid: `members ${text}`, message: { text } });

/** The same for the membership service, whose failures are all told. */
export function membershipFailure(failure: (error: string) => Action) {
  const tell = (error: string) => [failure(error), errorToast(error)];
  return {
    needsBody: true,
    failure: (problem?: Problem, status?: number) => tell(escapeMarkup(extractErrorMessage(problem, status))),
    thrown: (error: Error) => tell(thrownText(error)),
  };
}
