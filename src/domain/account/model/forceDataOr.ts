import type { ApiResponse } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { failureText } from '@/services/answers/failureText';
import { apiT } from '@/services/texts';
import { Refusal } from './Refusal';

/** What `dataOf` is to the identity server, this is to the platform. The fallback words an answer without a body. */
export function forceDataOr<Data>({ ok, data, status }: ApiResponse<Data>, fallback = apiT('errors.noData')): Data {
  if (ok && isRecord(data)) return data as Data;
  // Status 0 marks the body that the client puts in place of a missing one.
  throw new Refusal(ok || !data || status === 0 ? fallback : failureText(data, 'message', 'detail'));
}
