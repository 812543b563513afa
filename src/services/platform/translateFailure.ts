import type { ApiResponse } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { apiT } from '../texts';

function textOf({ status, problem }: ApiResponse) {
  if (status === 500) return apiT('errors.500');
  if (problem === 'NETWORK_ERROR') return apiT('errors.noconnection');
  if (problem === 'TIMEOUT_ERROR') return apiT('errors.timeout');
  return undefined;
}

/** Gives the failures for which the server has no words a `message` that a member can read. */
export function translateFailure(response: ApiResponse) {
  const message = textOf(response);
  if (message) response.data = { ...(isRecord(response.data) && response.data), message };
}
