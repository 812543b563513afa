import { ts18n } from '@/i18n/ts18n';

export const bannerT = ts18n.useTranslations('bottomSheetNetwork', {
  fr: { title: 'Diantre\u00a0! Il semblerait que vous ayez perdu votre connexion Internet' },
  en: { title: 'Oh dear! It looks like you have lost your Internet connection' },
});

export const screenT = ts18n.useTranslations('splashScreen', {
  fr: {
    title: 'Oups',
    noInternet: 'Erreur réseau, veuillez vérifier votre connexion et réessayer.',
    retry: 'Réessayer',
  },
  en: {
    title: 'Oops',
    noInternet: 'A network error has occurred. Please check your connection and try again.',
    retry: 'Try again',
  },
});
