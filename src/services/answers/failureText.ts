import type { Problem } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { apiT } from '../texts';
import { NoDataError } from './problemFormats';

export type TextField = 'title' | 'detail' | 'message';

function readText(problem: unknown, field: TextField) {
  const text = isRecord(problem) && problem[field];
  if (typeof text !== 'string' || !text.trim()) return undefined;
  // What stands in for a missing body is written for developers.
  return text === NoDataError.name || text === NoDataError.details ? undefined : escapeMarkup(text);
}

/**
 * What to tell a member of a failed call, never blank: the first of these fields that has words, else `message`
 * (all that a lost connection, a time-out or a 500 has), else the general text.
 */
export const failureText = (problem: Problem | undefined, ...fields: TextField[]) =>
  [...fields, 'message' as const].map((field) => readText(problem, field)).find(Boolean) ?? apiT('errors.default');

/** The `message` of an error toast: the server's title over its detail, or the one text that there is. */
export function failureMessage(problem: Problem | undefined): { title?: string; text: string } {
  const text = failureText(problem, 'detail', 'title');
  const title = readText(problem, 'title');
  return title && title !== text ? { title, text } : { text };
}
