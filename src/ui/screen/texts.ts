import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('screenFrame', {
  fr: {
    loading: 'Chargement',
    failed: { title: 'Le chargement a échoué', text: 'Veuillez réessayer dans un instant.' },
    offline: { title: 'Vous êtes hors connexion', text: 'Vérifiez votre connexion Internet, puis réessayez.' },
    retry: 'Réessayer',
  },
  en: {
    loading: 'Loading',
    failed: { title: 'This could not be loaded', text: 'Please try again in a moment.' },
    offline: { title: 'You are offline', text: 'Check your Internet connection, then try again.' },
    retry: 'Try again',
  },
});
