import type { Problem, Violation } from '@/core/ApiResponse';
import { fieldErrors } from '@/core/fieldErrors';
import { translate, translationExists } from '@/i18n/translate';
import { computeError } from './computeError';

/** Texts ready to be shown, by field. That of "global" is about the whole ad. */
export type Violations = Partial<Record<string, string>>;

function textOf({ type, title }: Violation) {
  const key = `errorService:${computeError(type)}`;
  if (translationExists(key)) return translate(key);
  // A field without a text wouldn't count as refused.
  return title || translate('errorService:EXPRESSION_FAILED_ERROR');
}

/** "location.placeId" is filed under "placeId". */
const keyOf = (propertyPath?: string) => propertyPath?.split('.').pop() || propertyPath || 'global';

export const violationsOf = (problem?: Problem): Violations =>
  problem?.violations ? fieldErrors(problem, textOf, keyOf) : { global: problem?.detail };
