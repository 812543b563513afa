import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('stripeAccountStatusScreen', {
  fr: {
    title: 'Paramètres',
    stripeAccount: {
      title: 'Compte Stripe',
      description:
        'Stripe (notre partenaire sécurisé de paiement) vous permet de recevoir les paiements liés aux réservations de votre location saisonnière.',
      activated: 'Activé',
      modifyButton: 'Modifier',
    },
    annualReports: {
      title: 'Rapports annuels',
      item: {
        title: 'Rapport annuel {year}',
        description: 'Revenus location saisonnière',
      },
      empty: 'Vous n’avez pas encore de rapports annuels.',
    },
    modifySupportMessage:
      'Cher modérateur,\n\nJe souhaite effectuer la modification suivante sur mon compte Stripe\u00a0:\n\n[préciser la modification souhaitée]\n\nBien cordialement,\n\n{userName}',
  },
  en: {
    title: 'Settings',
    stripeAccount: {
      title: 'Stripe Account',
      description: 'Stripe (our secure payment partner), allows you to receive payments related to your bookings.',
      activated: 'Enabled',
      modifyButton: 'Modify',
    },
    annualReports: {
      title: 'Annual reports',
      item: {
        title: 'Annual Report {year}',
        description: 'Vacation rental income',
      },
      empty: "You don't have any yearly reports.",
    },
    modifySupportMessage:
      'Dear Moderator,\n\nI would like to make the following modification to my stripe account:\n\n[specify the desired modification]\n\nKind regards,\n\n{userName}',
  },
});
