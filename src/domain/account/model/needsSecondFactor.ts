import type { ApiResponse } from '@/core/ApiResponse';

export const SECOND_FACTOR_REQUIRED = 'session_aal2_required';

export const needsSecondFactor = (answer: ApiResponse) =>
  !answer.ok && answer.data?.error?.id === SECOND_FACTOR_REQUIRED;
