/*
 * Holds the header's words in French and English; `{step}` and `{total}` are filled in at the
 * call.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('screenHeader', {
  fr: { back: 'Retour', close: 'Fermer', options: 'Plus d’options', step: 'Étape {step} sur {total}' },
  en: { back: 'Back', close: 'Close', options: 'More options', step: 'Step {step} of {total}' },
});
