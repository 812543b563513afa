import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('SavedSearchTutorial', {
  fr: {
    searchbar_placeholder: 'Que recherchez-vous\u00a0?',
    indicator: 'Tout commence ici',
    explanations:
      'Lancez une recherche, puis touchez la cloche pour la sauvegarder\u00a0: vous recevrez une alerte à chaque nouvelle annonce.',
    understand: 'J’ai compris',
  },
  en: {
    searchbar_placeholder: 'What are you looking for?',
    indicator: 'It all starts here',
    explanations: 'Run a search, then tap the bell to save it: you will get an alert for every new ad.',
    understand: 'Got it',
  },
});
