import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('CustomWebview', {
  fr: {
    loading: 'Chargement de la page',
  },
  en: {
    loading: 'Loading the page',
  },
});

export const menuT = ts18n.useTranslations('WebScreenMoreMenu', {
  fr: { more: 'Plus d’options', openInBrowser: 'Ouvrir dans votre navigateur internet' },
  en: { more: 'More options', openInBrowser: 'Open in your browser' },
});
