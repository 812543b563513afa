import { addYears } from 'date-fns/addYears';
import { differenceInYears } from 'date-fns/differenceInYears';
import { startOfToday } from 'date-fns/startOfToday';
import { readDateParts, readDatePartsWithShortYear, type DateParts } from './DateParts';
import { t } from './texts';
import { invalid, VALID, type ValidationResult } from './ValidationResult';

const MIN_AGE = 15;
const MAX_AGE = 120;
const FIRST_YEAR = 1900;
const RENTAL_YEARS_AHEAD = 500;
const REVIEW_YEARS_BACK = 10;

type TypedDate = Partial<DateParts> | null;

const yearsFromNow = (years: number) => addYears(new Date(), years);

const invalidDate = (why: 'invalid' | 'tooYoung' | 'tooOld'): ValidationResult => ({
  valid: false,
  reason: t(`error.${why}`),
});

export function validateBirthdate(parts?: TypedDate) {
  const date = readDatePartsWithShortYear(parts ?? {});
  if (!date) return invalidDate('invalid');
  if (date >= yearsFromNow(-MIN_AGE)) return invalidDate('tooYoung');
  return differenceInYears(new Date(), date) < MAX_AGE ? VALID : invalidDate('tooOld');
}

export function validateEventDate(parts?: TypedDate) {
  if (!parts?.day && !parts?.month && !parts?.year) return VALID;
  const date = readDatePartsWithShortYear(parts);
  if (!date) return invalidDate('invalid');
  return date < startOfToday() ? invalid('errorDateEventPast') : VALID;
}

export function validateRentalAvailabilityDate(parts?: TypedDate) {
  if (!parts?.day || !parts.month || !parts.year) return invalid('errorMandatory');
  const date = readDateParts(parts);
  if (!date || date.getFullYear() === 0) return invalid('errorInvalid');
  const lastDate = yearsFromNow(RENTAL_YEARS_AHEAD);
  if (date > lastDate || date.getFullYear() < FIRST_YEAR)
    return invalid('errorYearNotValid', { year: lastDate.getFullYear() });
  return VALID;
}

/** The day of the experience that a review of a professional is about. */
export function validateProReviewDate(value?: Date | string | number | null) {
  const date = new Date(value ?? NaN);
  if (Number.isNaN(date.getTime())) return invalid('errorInvalid');
  if (date > new Date()) return invalid('errorIsInTheFuture');
  return date < yearsFromNow(-REVIEW_YEARS_BACK) ? invalid('errorTooLongAgo') : VALID;
}

export function validateYear(value?: string | number | null) {
  // A form holds an emptied number as 0; a typed "0" is a year, and a wrong one.
  if (!value) return VALID;
  const year = new Date().getFullYear();
  if (Number(value) > year) return invalid('errorYearFuture');
  return Number(value) >= FIRST_YEAR ? VALID : invalid('errorYearNotValid', { year });
}
