import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('buyTenantPackScreenWebview', {
  fr: {
    title: 'Locataire prioritaire',
  },
  en: {
    title: 'Priority Tenant Pack',
  },
});

export const successT = ts18n.useTranslations('BuyTenantPackSuccessScreen', {
  fr: {
    title: 'Paiement réussi\u00a0!',
    bulletPoint1: 'Votre pack Locataire Prioritaire sera activé dans quelques minutes',
    bulletPoint2: 'Vous avez débloqué la possibilité de demander des recommandations à votre réseau',
    askRecommendationButton: 'Découvrir mon Dossier Locataire',
    goToAdsButton: 'Rechercher une location',
    title_v1: 'Paiement en cours',
    subtitle: 'Nous interrogeons votre banque',
  },
  en: {
    title: 'Payment successful!',
    bulletPoint1: 'Your Priority Tenant Pack will be activated in a few minutes.',
    bulletPoint2: "You've unlocked the ability to ask your network for recommendations",
    askRecommendationButton: 'Discover my Tenant File',
    goToAdsButton: 'Search for a rental',
    title_v1: 'Payment in progress',
    subtitle: 'We are querying your bank',
  },
});
