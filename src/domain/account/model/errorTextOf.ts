import { escapeMarkup } from '@/i18n/escapeMarkup';
import { NoDataError } from '@/services/answers/problemFormats';
import { Refusal } from './Refusal';
import { authT } from './texts';

/** A refusal has words that are meant for the member, save those that stand in for a missing body. */
const isMeantForMember = (error: unknown): error is Refusal =>
  error instanceof Refusal && error.message !== NoDataError.details;

/** What the member is told of whatever ended a flow, as markup. */
export const errorTextOf = (error: unknown) =>
  (isMeantForMember(error) && escapeMarkup(error.message)) || authT('errors.unknown');
