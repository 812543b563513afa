import type { ProblemCode } from '@/core/ApiResponse';
import { apiT } from '../texts';

/** The words for a call that no answer came to. Other failures have the server's. */
export function lostConnectionText(problem?: ProblemCode) {
  if (problem === 'NETWORK_ERROR') return apiT('errors.noconnection');
  if (problem === 'TIMEOUT_ERROR') return apiT('errors.timeout');
  return undefined;
}
