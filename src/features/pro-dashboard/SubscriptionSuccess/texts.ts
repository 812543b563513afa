import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('SubscriptionSuccessScreen', {
  fr: {
    header: 'Souscription',
    title: 'Mode\nde paiement',
    paragraph1:
      'Vos annonces professionnelles seront visibles après avoir souscrit à l’abonnement «\u00a0Immo\u00a0», à {price}€/mois HT',
    paragraph2:
      'L’abonnement sera automatiquement renouvelé après un an sauf si vous souhaitez le résilier avant la date anniversaire.',
    cardTitle: 'Nous avons bien reçu\nvotre mandat SEPA',
    cardText: 'Vos annonces professionnelles seront visibles dans quelques instants.',
    cardButton: 'Aller au profil Pro',
  },
  en: {
    header: 'Subscription',
    title: 'Payment method',
    paragraph1:
      'Your professional ads will be visible after subscribing to the "Real Estate" subscription, at €{price} per month, plus tax',
    paragraph2:
      'The subscription will be automatically renewed after one year unless you choose to cancel it before the renewal date.',
    cardTitle: 'We have received\nyour SEPA request',
    cardText: 'Your professional ads will be visible in a few moments.',
    cardButton: 'Go to Pro Profile',
  },
});
