import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('invoiceListScreen', {
  fr: {
    title: 'Historique des paiements',
    empty: {
      title: '0 facture',
      content: 'Vous n’avez pas encore de facture puisque vous n’avez pas souscrit à un abonnement.',
      subscribed: 'Vous n’avez pas encore de facture.',
      button: 'Découvrir nos offres',
    },
  },
  en: {
    title: 'Payment History',
    empty: {
      title: '0 invoices',
      content: 'You do not have any invoices yet because you have not subscribed to a plan.',
      subscribed: 'You do not have any invoices yet.',
      button: 'Discover our offers',
    },
  },
});

export const paymentT = ts18n.useTranslations('proProfilePaymentHistory', {
  fr: {
    billDate: 'Prélèvement du {date}',
    creditNote: 'Remboursement du {date}',
    download: 'Télécharger le document du {date}',
    realEstatePlan: 'Abonnement Immo',
    unitAd: 'Paiement à l’annonce',
    bookingFees: 'Annonce de location saisonnière',
    donation: 'Participation libre aux frais du site',
    guestRoomAd: 'Annonce de location saisonnière',
    options: 'Options payantes',
    rentalAd: 'Annonce de location immobilière',
    ppSubscription: 'Abonnement Immo',
    proBooster: 'Pack Options Boosters',
  },
  en: {
    billDate: 'Collection on {date}',
    creditNote: 'Refund on {date}',
    download: 'Download the document of {date}',
    realEstatePlan: 'Real Estate Pro Subscription',
    unitAd: 'Ad payment history',
    bookingFees: 'Vacation rental ad',
    donation: 'Donate to the site (we love you! <3)',
    guestRoomAd: 'Vacation rental ad',
    options: 'Paid options',
    rentalAd: 'Real estate rental ad',
    ppSubscription: 'Real Estate Pro Subscription',
    proBooster: 'Bump Up Pack Options',
  },
});
