import type { ApiResponse } from '@/core/ApiResponse';
import { NoDataError } from '@/services/answers/problemFormats';
import { apiT } from '@/services/texts';
import { extractErrorMessage } from './extractErrorMessage';
import { Refusal } from './Refusal';
import { authT } from './texts';

/** Why a call to the identity server brought nothing of use, in words for the member. */
export function refusalOf({ ok, problem, data, status }: ApiResponse) {
  if (problem === 'NETWORK_ERROR') return new Refusal(apiT('errors.noconnection'));
  if (problem === 'TIMEOUT_ERROR') return new Refusal(apiT('errors.timeout'));
  if (!ok) return new Refusal(extractErrorMessage(data, status));
  return new Refusal(data ? authT('errors.unknown') : NoDataError.details);
}
