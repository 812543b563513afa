import { isRecord } from '@/core/isRecord';
import { sagaTranslations } from './texts';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The text to show for the body of a failed call, whatever it holds. `code` is the HTTP status. */
export function extractErrorMessage(body?: unknown, code?: number) {
  const { error, title, detail }: Record<string, unknown> = isRecord(body) ? body : {};
  const headline = asText(isRecord(error) && error.message) || asText(title);
  if (headline) return asText(detail) ? `${headline}\n${detail}` : headline;
  return code
    ? sagaTranslations('apiResponses.failure.withCode', { code })
    : sagaTranslations('apiResponses.failure.default');
}
