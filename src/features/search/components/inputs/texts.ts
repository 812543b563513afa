/*
 * Holds the French and English wording of the calendar sheet and the number sheet.
 */
import { ts18n } from '@/i18n/ts18n';

export const calendarT = ts18n.useTranslations('CalendarV2Input', {
  fr: { reset: 'Réinitialiser', startDate: 'Arrivée', endDate: 'Départ', validate: 'Valider' },
  en: { reset: 'Reset', startDate: 'Arrival', endDate: 'Departure', validate: 'Confirm' },
});

/**
 * Separate from the calendar's, as the English confirm button differs: "Validate" here, "Confirm"
 * there.
 */
export const numberT = ts18n.useTranslations('', {
  fr: { validate: 'Valider', reset: 'Effacer', defaultLabel: 'Choisir' },
  en: { validate: 'Validate', reset: 'Reset', defaultLabel: 'Select' },
});
