import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import type { Next } from '@/core/putAll';
import { failureText, type TextField } from '@/services/answers/failureText';

interface Outcome<Item> {
  /** `sentCount`: how many entries the service sent, empty ones included. */
  success: (items: Item[], sentCount: number) => Next;
  failure: (error: string) => Next;
  /** The field that holds the words for a member. */
  field?: TextField;
}

/** An `ask` whose answer must be a list: a hotel's network answers with a page of its own. */
export function askList<Item>(
  send: () => Promise<ApiResponse<Item[]>>,
  { success, failure, field = 'message' }: Outcome<Item>,
) {
  const fail = (problem?: Problem) => failure(failureText(problem, field));
  return ask(send, {
    success: (items, { sentCount }) => (Array.isArray(items) ? success(items, sentCount ?? items.length) : fail()),
    failure: fail,
  });
}
