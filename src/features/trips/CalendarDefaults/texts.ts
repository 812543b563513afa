import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ChangeCalendarDefaultScreen', {
  fr: {
    title: 'Paramètres par défaut du calendrier',
    explanation:
      'Modifiez dès maintenant vos paramètres par défaut pour vous garantir des demandes de réservation qualifiées',
    fields: {
      defaultPricePerNight: {
        hint: 'Renseignez le prix par défaut de votre calendrier de location',
        errors: {
          too_small: 'Le prix par nuit minimum autorisé est de {amount}{currency}',
          too_high: 'Le prix par nuit maximum autorisé est de {amount}{currency}',
        },
      },
      defaultMinimumNights: {
        hint: 'Renseignez le nombre de nuits minimum réservables par les locataires',
        errors: {
          too_small: 'Le nombre minimum de nuit autorisé est de {count}',
          too_high: 'Le nombre maximum de nuit autorisé est de {count}',
        },
      },
    },
    notANumber: 'Saisissez un nombre',
    cta: {
      submit: 'Appliquer',
      seeCalendar: 'Voir votre calendrier',
    },
    updateCalendarProposal: 'Vous souhaitez modifier votre calendrier\u00a0?',
  },
  en: {
    title: 'Default calendar settings',
    explanation: 'Change your default settings now to guarantee qualified booking requests',
    fields: {
      defaultPricePerNight: {
        hint: 'Enter the default price for your rental calendar',
        errors: {
          too_small: 'The minimum price per night authorized is {currency}{amount}',
          too_high: 'The maximum price per night authorized is {currency}{amount}',
        },
      },
      defaultMinimumNights: {
        hint: 'Enter the minimum number of nights that can be booked by travelers',
        errors: {
          too_small: 'The minimum number of nights authorized is {count}',
          too_high: 'The maximum number of nights authorized is {count}',
        },
      },
    },
    notANumber: 'Enter a number',
    cta: {
      submit: 'Confirm',
      seeCalendar: 'View my calendar',
    },
    updateCalendarProposal: 'Would you like to change your calendar?',
  },
});
