import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('classifiedCreateProProfileScreen', {
  fr: {
    errors: {
      create: 'Une erreur est survenue lors de la création de votre espace recrutement. Veuillez réessayer plus tard.',
    },
  },
  en: { errors: { create: 'An error occurred while creating your recruiting space. Please try again later.' } },
});
