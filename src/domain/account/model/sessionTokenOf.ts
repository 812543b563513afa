import type { ApiResponse } from '@/core/ApiResponse';
import type { SignedIn } from '@/services/identity/identityAnswers';
import { refusalOf } from './refusalOf';

/** The token that an answer of the identity server grants. Without one it throws a `Refusal`. */
export function sessionTokenOf(answer: ApiResponse<SignedIn>) {
  const token = answer.ok && answer.data?.session_token;
  if (token && typeof token === 'string') return token;
  throw refusalOf(answer);
}
