import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileMenuScreen', {
  fr: {
    title: 'Espace Pro QVL',
    dashboard: 'Tableau de bord',
    ads: 'Annonces',
    profile: 'Informations',
    reviews: 'Avis',
    invoices: 'Factures',
    plan: 'Abonnement',
    publicProfile: 'Voir mon profil public',
  },
  en: {
    title: 'QVL Pro Space',
    dashboard: 'Dashboard',
    ads: 'Ads',
    profile: 'Information',
    reviews: 'Reviews',
    invoices: 'Invoices',
    plan: 'Plan',
    publicProfile: 'View my public profile',
  },
});
