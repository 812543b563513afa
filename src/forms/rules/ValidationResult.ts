import type { PathsOf, TextValues } from '@/i18n/Catalogue';
import type { GlobalCatalogues } from '@/i18n/globalCatalogues';
import { translate } from '@/i18n/translate';
import type { Verdict } from './RuleSet';

export type ValidationResult = { valid: true; reason?: undefined } | { valid: false; reason: string };

export type ValidatorKey = PathsOf<GlobalCatalogues['textfieldvalidator']>;

export const validatorText = (key: ValidatorKey, values?: TextValues) => translate(`textfieldvalidator:${key}`, values);

export const VALID: ValidationResult = { valid: true };

export const invalid = (key: ValidatorKey, values?: TextValues): ValidationResult => ({
  valid: false,
  reason: validatorText(key, values),
});

/** Makes a named check of a rule set out of a check function. */
export const check =
  <Value>(validate: (value: Value) => ValidationResult) =>
  (value: Value): Verdict =>
    validate(value).reason ?? true;
