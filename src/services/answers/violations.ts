import type { Problem, Violation } from '@/core/ApiResponse';

/** The first violation of a field. Its text is in `title`. */
const findViolationByPropertyPath = <One extends Violation>(violations: One[] | undefined, propertyPath: string) =>
  violations?.find((violation) => violation.propertyPath === propertyPath);

/** The same for the professional service, whose text is in `message`. */
export const findProViolationByPropertyPath = findViolationByPropertyPath;

export const getAdvancedApiErrorTitle = (propertyPath: string, error?: Problem) =>
  findViolationByPropertyPath(error?.violations, propertyPath)?.title;
