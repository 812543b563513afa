import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('networkMessages', {
  fr: { referralRequestFailed: 'Une erreur est survenue lors de l’envoi de votre demande de parrainage' },
  en: { referralRequestFailed: 'An error occurred when trying to send your Sponsorship request' },
});
