import type { ApiResponse } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import type { Next } from '@/core/putAll';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { extractErrorMessage } from '@/services/microservices/extractErrorMessage';

interface Outcome<Data> {
  success: (data: Data) => Next;
  /** `status` is absent when no answer came. */
  failure: (error: string, status?: number) => Next;
  needsBody?: boolean;
}

/** `ask` for the long-term rentals service, whose refusals and exceptions all end as one text. */
export const askRentals = <Data>(send: () => Promise<ApiResponse<Data>>, { failure, ...outcome }: Outcome<Data>) =>
  ask(send, {
    ...outcome,
    failure: (problem, status) => failure(extractErrorMessage(problem, status), status),
    thrown: ({ message }) => failure(message || extractErrorMessage()),
  });

/** Some of these texts are the server's, and may quote what a member wrote. */
export const errorToast = (text: string, uuid?: string) =>
  ToastSlice.actions.pushError({ uuid, message: { text: escapeMarkup(text) } });

export const successToast = (text: string) => ToastSlice.actions.pushValidation({ message: { text } });
