import type { Problem } from '@/core/ApiResponse';
import type { Next } from '@/core/putAll';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { extractErrorMessage } from '@/services/microservices/extractErrorMessage';

/** The `failure` and `thrown` of an `ask`, from what to dispatch with the text of either. */
export const failing = (next: (error: string) => Next) => ({
  failure: (problem: Problem | undefined, status?: number) => next(extractErrorMessage(problem, status)),
  thrown: ({ message }: Error) => next(message || extractErrorMessage()),
});

/** Requests that fail alike, such as the uploads of one message, are told once. */
export const errorToast = (error: string) =>
  ToastSlice.actions.pushError({ message: { text: escapeMarkup(error) }, uuid: `messaging: ${error}` });
