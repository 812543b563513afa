import { call } from 'typed-redux-saga';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { logger } from './logger';

/** Runs a step that the rest of a sequence can do without. When it throws, that is reported and it yields nothing. */
export function* attempt(step: () => unknown) {
  try {
    return (yield* call(step)) as unknown;
  } catch (error) {
    logger.error(`${step.name} failed`, error);
    errorReporting.captureException(error);
    return undefined;
  }
}
