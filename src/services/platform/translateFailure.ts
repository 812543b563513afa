import type { ApiResponse } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { lostConnectionText } from '../answers/lostConnectionText';
import { apiT } from '../texts';

/** Gives the failures for which the server has no words a `message` that a member can read. */
export function translateFailure(response: ApiResponse) {
  const message = response.status === 500 ? apiT('errors.500') : lostConnectionText(response.problem);
  if (message) response.data = { ...(isRecord(response.data) && response.data), message };
}
