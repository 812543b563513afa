import { violationsOf } from '@/domain/classified/model/violations/violationsOf';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { BRIEF_MS, type FailureToast } from '@/services/answers/askAndTell';
import { t } from '../../texts';

// They cover the buttons by which the member leads on, or tries again.
const briefToast = (toast: string, words: Omit<FailureToast, 'toast'>): FailureToast => ({
  toast,
  duration: BRIEF_MS,
  ...words,
});

export const CREATION_TOAST = briefToast('ad creation', {
  // Only the first screen can show this refusal at its field.
  text: (problem) => escapeMarkup(violationsOf(problem).title ?? '') || t('errors.creationError'),
});
export const SAVE_TOAST = briefToast('ad save', { field: 'detail' });
export const PUBLICATION_TOAST = briefToast('ad publication', {
  // No card says why the whole ad is refused. In the service's words: `violationsOf` has some of its own, for a value.
  text(problem) {
    const refusal = problem?.violations?.find(({ propertyPath }) => !propertyPath || propertyPath === 'global');
    return escapeMarkup(refusal?.title?.trim() ?? '') || t('errors.publishingError');
  },
});
export const DELETION_TOAST = briefToast('ad deletion', { field: 'detail' });
/** Told wherever the member has gone by then. */
export const RESTORATION_TOAST: FailureToast = { toast: 'ad restoration', field: 'detail' };
