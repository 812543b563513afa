import type { Problem } from '@/core/ApiResponse';
import { apiT } from '../texts';

/** Stands in where a slice keeps the body of a failure and there is none. */
export const unknownProblem = (): Problem => ({
  type: 'Unknown error',
  detail: apiT('errors.default'),
  title: apiT('errors.default'),
});
