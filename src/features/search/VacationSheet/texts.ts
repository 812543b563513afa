import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('VacationClassifiedSearchBottomSheet', {
  fr: {
    pages: {
      location: {
        title: 'Où souhaitez-vous partir\u00a0?',
      },
      calendar: {
        title: 'Quand souhaitez-vous partir\u00a0?',
      },
      travelers: {
        title: 'Combien êtes-vous\u00a0?',
        countLabel: '{count, plural, =0 {voyageurs} one {voyageur} other {voyageurs}}',
      },
      next: 'Suivant',
      bypass: 'Passer',
      validate: 'Valider',
    },
  },
  en: {
    pages: {
      location: {
        title: 'Where do you want to go?',
      },
      calendar: {
        title: 'When do you want to leave?',
      },
      travelers: {
        title: 'How many people?',
        countLabel: '{count, plural, =0 {guests} one {guest} other {guests}}',
      },
      next: 'Next',
      bypass: 'Skip',
      validate: 'Confirm',
    },
  },
});
