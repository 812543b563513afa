import { ts18n } from '@/i18n/ts18n';

// The text of a refusal lies with the worker that saves the profile.
export const t = ts18n.useTranslations('classifiedCreateProProfileScreen', {
  fr: {
    title: 'Démarrez par l’essentiel',
    describeYourActivity: 'Décrivez votre activité',
    fields: {
      companyName: {
        label: 'Nom de la structure',
      },
      activitySector: {
        label: 'Secteur d’activité',
      },
      title: {
        label: 'Votre rôle',
      },
    },
    next: 'Suivant',
  },
  en: {
    title: 'Let’s start with the basics',
    describeYourActivity: 'Describe your business',
    fields: {
      companyName: {
        label: 'Company name',
      },
      activitySector: {
        label: 'Business sector',
      },
      title: {
        label: 'Your role / title',
      },
    },
    next: 'Next',
  },
});
