import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('tenantFeePaymentFunnelScreen', {
  fr: {
    header: {
      start: 'Vous êtes sélectionné',
      yourHome: 'Votre\nlogement',
      payment: 'Frais de\nservice',
    },
    steps: {
      start: {
        title: 'Votre tout nouveau logement vous attend, préparez les cartons\u00a0!',
      },
      yourHome: {
        title: 'Votre tout nouveau\nlogement vous attend',
        classified: {
          title: 'Votre logement',
          landlord: 'Votre propriétaire',
          exclusivity: {
            title: 'Profitez de votre priorité pour louer votre logement\u00a0!',
            description:
              'Quorvel assure que le propriétaire ne fait qu’une seule offre à son candidat favori, qui dispose d’un temps limité pour l’accepter.',
          },
        },
      },
      success: {
        title: 'Félicitations, le logement\nest à vous\u00a0!',
        title_landlord: 'Félicitations, vous avez trouvé votre locataire Avora\u00a0!',
        contract: 'Préparez votre emménagement',
        contract_landlord: 'Échangez avec votre nouveau locataire',
        notice: 'Reprenez contact avec votre nouveau propriétaire pour organiser votre emménagement.',
        notice_landlord: 'Reprenez contact avec votre nouveau locataire pour organiser la suite des évènements',
      },
    },
    buttons: {
      valid: 'Confirmer et régler les frais de service',
      conversation: 'Accéder à la messagerie',
      home: 'Retour à l’accueil',
    },
    errors: {
      noClassified: 'Une erreur est survenue lors de la récupération de l’annonce. Veuillez réessayer plus tard.',
    },
  },
  en: {
    header: {
      start: 'You have been selected',
      yourHome: 'Your\naccommodation',
      payment: 'Service\nfees',
    },
    steps: {
      start: {
        title: 'Your new accommodation is waiting for you, so start packing!',
      },
      yourHome: {
        title: 'Your brand new\naccommodation awaits you',
        classified: {
          title: 'Your accommodation',
          landlord: 'Your landlord',
          exclusivity: {
            title: 'Take advantage of your priority status to reserve your accommodation!',
            description:
              'Quorvel ensures the owner makes only one offer to the preferred candidate, who has a limited time in which to accept.',
          },
        },
      },
      success: {
        title: 'Congratulations, the\naccommodation is yours!',
        title_landlord: "Congratulations! You've found a tenant you can trust!",
        contract: 'Prepare for your move',
        contract_landlord: 'Talk to your new tenant',
        notice: 'Get back in touch with your new landlord to organize your move.',
        notice_landlord: 'Get back in touch with your new tenant to organize what happens next.',
      },
    },
    buttons: {
      valid: 'Confirm and pay service fees',
      conversation: 'Go to messaging',
      home: 'Back to home page',
    },
    errors: {
      noClassified: 'An error occurred while retrieving the ad. Please try again later.',
    },
  },
});
