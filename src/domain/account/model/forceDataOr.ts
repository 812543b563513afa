import type { ApiResponse } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { failureText } from '@/services/answers/failureText';
import { NoDataError } from '@/services/answers/problemFormats';
import { apiT } from '@/services/texts';
import { Refusal } from './Refusal';

/** What `dataOf` is to the identity server, this is to the platform. The fallback words an answer without a body. */
export function forceDataOr<Data>(
  { ok, data, originalError }: ApiResponse<Data>,
  fallback = apiT('errors.noData'),
): Data {
  if (ok && isRecord(data)) return data as Data;
  const isStandIn = originalError?.name === NoDataError.name;
  throw new Refusal(ok || !data || isStandIn ? fallback : failureText(data, 'message', 'detail'));
}
