import type { Problem, Violation } from './ApiResponse';

/** The texts of a refused form by field; a later violation of the same field wins. */
export const fieldErrors = (
  problem: Problem | undefined,
  textOf = ({ title, message }: Violation) => message ?? title,
  fieldOf = (propertyPath: string) => propertyPath,
): Record<string, string | undefined> =>
  Object.fromEntries((problem?.violations ?? []).map((one) => [fieldOf(one.propertyPath), textOf(one)]));
