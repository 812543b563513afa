import { isRecord } from '@/core/isRecord';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { serverTextOf } from '../answers/serverTextOf';
import { sagaTranslations } from './texts';

/** The text to show for the body of a failed call, whatever it holds. `code` is the HTTP status. */
export function extractErrorMessage(body?: unknown, code?: number) {
  const { error, title, detail }: Record<string, unknown> = isRecord(body) ? body : {};
  const headline = serverTextOf(isRecord(error) && error.message) || serverTextOf(title);
  if (headline) return serverTextOf(detail) ? `${headline}\n${detail}` : headline;
  return code
    ? sagaTranslations('apiResponses.failure.withCode', { code })
    : sagaTranslations('apiResponses.failure.default');
}

/** The same as markup, for a toast. */
export const serviceFailureText = (body?: unknown, code?: number) => escapeMarkup(extractErrorMessage(body, code));
