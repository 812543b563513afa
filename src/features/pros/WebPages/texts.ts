import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proWebPages', {
  fr: { landing: 'Nouveauté «\u00a0Profil Pro\u00a0»', plan: 'Abonnement', payment: 'Souscription' },
  en: { landing: 'New "Pro Profile"', plan: 'Subscription', payment: 'Subscription' },
});
