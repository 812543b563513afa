import { authT } from './texts';

/** What the member is told of whatever ended a flow. */
export const errorTextOf = (error: unknown) =>
  (error instanceof Error ? error.message : typeof error === 'string' && error) || authT('errors.unknown');
