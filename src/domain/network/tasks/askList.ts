import type { ApiResponse } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import type { Next } from '@/core/putAll';
import type { platformFailure } from '@/domain/members/tasks/failures';

/** An `ask` whose answer must be a list: a hotel's network answers with a page of its own. */
export const askList = <Item>(
  send: () => Promise<ApiResponse<Item[]>>,
  success: (items: Item[]) => Next,
  failing: ReturnType<typeof platformFailure>,
) => ask(send, { ...failing, success: (items) => (Array.isArray(items) ? success(items) : failing.failure()) });
