import type { Problem } from '@/core/ApiResponse';
import { NoDataError } from '../answers/problemFormats';
import { extractErrorMessage } from '../microservices/extractErrorMessage';

/** What the client puts in the place of a missing body is written for developers, in English. */
const isStandIn = (problem?: Problem) => problem?.type === 'Unknown' || problem?.title === NoDataError.name;

/** The title and detail of a failed call to the vacation service, never blank. Plain text: escape it for a toast. */
export const vacationFailureText = (problem: Problem | undefined, status?: number) =>
  extractErrorMessage(isStandIn(problem) ? undefined : problem, status);
