import type { ApiResponse } from '@/core/ApiResponse';
import { lostConnectionText } from '@/services/answers/lostConnectionText';
import { NoDataError } from '@/services/answers/problemFormats';
import { extractErrorMessage } from './extractErrorMessage';
import { Refusal } from './Refusal';
import { authT } from './texts';

/** Why a call to the identity server brought nothing of use, in words for the member. */
export function refusalOf({ ok, problem, data, status }: ApiResponse) {
  if (!ok) return new Refusal(lostConnectionText(problem) ?? extractErrorMessage(data, status));
  return new Refusal(data ? authT('errors.unknown') : NoDataError.details);
}
