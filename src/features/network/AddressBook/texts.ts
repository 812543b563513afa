import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('addressBookScreen', {
  fr: {
    title: 'Connectez votre carnet d’adresses',
    accounts: { gmail: 'Vos contacts Gmail', outlook: 'Vos contacts Outlook' },
    lastSync: 'Dernière recherche le {lastSyncDate}',
    neverSync: 'Jamais connecté',
  },
  en: {
    title: 'Connect your address book',
    accounts: { gmail: 'Your Gmail contacts', outlook: 'Your Outlook contacts' },
    lastSync: 'Last search on {lastSyncDate}',
    neverSync: 'Never logged on',
  },
});
