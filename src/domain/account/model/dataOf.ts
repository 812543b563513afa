import type { ApiResponse } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { refusalOf } from './refusalOf';

/** The body of a good answer of the identity server. Any other answer ends the flow: it throws a `Refusal`. */
export function dataOf<Data>(answer: ApiResponse<Data>): Data {
  if (answer.ok && isRecord(answer.data)) return answer.data;
  throw refusalOf(answer);
}
