import { ts18n } from '@/i18n/ts18n';

export const minimumNightsT = ts18n.useTranslations('minimumNightsModal', {
  fr: {
    label: '{count, plural, =0 {# nuit minimum} one {# nuit minimum} other {# nuits minimum}}',
    tip: {
      title: 'Nos conseils',
      desc: 'Vous pourrez personnaliser votre nombre de nuits minimum selon la saisonnalité dans votre calendrier à la fin de la création d’annonce',
    },
  },
  en: {
    label: '{count, plural, =0 {# nights minimum} one {# night minimum} other {# nights minimum}}',
    tip: {
      title: 'Our tips',
      desc: 'You can customize the seasonal minimum number of nights in your calendar at the end of the ad creation process.',
    },
  },
});

export const equipmentsT = ts18n.useTranslations('EquipmentsMultipleInputModalComponent', {
  fr: { or: 'ou' },
  en: { or: 'or' },
});
