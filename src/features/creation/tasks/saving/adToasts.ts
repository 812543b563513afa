import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { BRIEF_MS, type Telling } from '@/services/answers/askAndTell';
import { t } from '../../texts';

// They cover the buttons by which the member leads on, or tries again.
const brief = (toast: string, words: Omit<Telling, 'toast'>): Telling => ({ toast, duration: BRIEF_MS, ...words });

export const CREATION = brief('ad creation', {
  // Only the first screen can show this refusal at its field.
  text: (problem) => escapeMarkup(violationsOf(problem).title ?? '') || t('errors.creationError'),
});
export const SAVE = brief('ad save', { field: 'detail' });
export const PUBLICATION = brief('ad publication', { text: () => t('errors.publishingError') });
export const DELETION = brief('ad deletion', { field: 'detail' });
/** Told wherever the member has gone by then. */
export const RESTORATION: Telling = { toast: 'ad restoration', field: 'detail' };
