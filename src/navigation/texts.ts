import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('navigator', {
  fr: {
    devConfig: 'Configuration développeur',
    loadFailed: 'Cet écran n’a pas pu s’ouvrir',
    retry: 'Réessayer',
    back: 'Retour',
    classifiedOverview: 'Récapitulatif',
  },
  en: {
    devConfig: 'Developer configuration',
    loadFailed: 'This screen could not be opened',
    retry: 'Try again',
    back: 'Back',
    classifiedOverview: 'Summary',
  },
});
