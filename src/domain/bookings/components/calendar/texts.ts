/*
 * Holds the French and English wording of the calendar: stay rows, last update and loading
 * failure.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('modalCalendarV2', {
  fr: { startDate: 'Arrivée', endDate: 'Départ', totalPrice: 'Prix total du séjour' },
  en: { startDate: 'Arrival', endDate: 'Departure', totalPrice: 'Total price of stay' },
});

/**
 * The placeholder {lastUpdate} must keep the same name in both languages, as callers fill it by
 * name.
 */
export const lastUpdateT = ts18n.useTranslations('RLX/CalendarLastUpdate', {
  fr: { availabilitiesConfirmed: 'Disponibilités confirmées {lastUpdate}' },
  en: { availabilitiesConfirmed: 'Availability confirmed {lastUpdate}' },
});

export const daysT = ts18n.useTranslations('classifiedCalendar', {
  fr: { failed: 'Les disponibilités n’ont pas pu être chargées.' },
  en: { failed: 'The availability could not be loaded.' },
});
