import { escapeMarkup } from '@/i18n/escapeMarkup';
import { Refusal } from './Refusal';
import { authT } from './texts';

/** What the member is told of whatever ended a flow, as markup. Only a refusal has words that are meant for them. */
export const errorTextOf = (error: unknown) =>
  (error instanceof Refusal && escapeMarkup(error.message)) || authT('errors.unknown');
