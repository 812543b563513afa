import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('tenantFeePayerSelectionScreen', {
  fr: {
    title: 'Dernière étape',
    infocard: {
      title: 'Nous avons bien reçu votre annonce',
      content: 'Nos modérateurs vont la valider. Nous vous préviendrons sur votre adresse <b>{email}</b>',
    },
    modality: {
      title: 'Nous nous rémunérons au succès\u00a0!',
      details:
        'Chez Quorvel, la parution de l’annonce est gratuite. Lorsque vous choisirez votre locataire, des frais* de <b>{amount}</b> seront appliqués. Choisissez qui paiera les frais une fois votre location confirmée\u00a0:',
      caption:
        '*Ces frais contribuent au bon fonctionnement de Quorvel et couvrent les coûts de nos services, tels que la modération et l’assistance personnalisée tout au long de la location.',
    },
    form: {
      options: {
        tenant: {
          title: 'Frais à la charge du locataire',
          details: 'Le locataire règlera les frais de service lors de la finalisation du dossier.',
        },
        landlord: {
          title: 'Frais à la charge du propriétaire',
          details: 'Augmentez vos chances de recevoir des demandes. Ces frais sont déductibles de vos impôts.',
        },
        shared: {
          title: 'Partage des frais à 50/50',
          details: 'Prenez à votre charge la moitié des frais et laissez le reste à votre futur locataire.',
        },
      },
      submit: 'Confirmer mon choix',
    },
  },
  en: {
    title: 'Quorvel fees',
    infocard: {
      title: 'We have received your classified',
      content: 'Our moderators will validate it. We will notify you by <b>{email}</b>',
    },
    modality: {
      title: "We're paid on success!",
      details:
        'At Quorvel, placing a classified ad is free. When you choose your tenant, a fee* of <b>{amount}</b> will be applied. Choose who will pay the fee once your rental has been confirmed:',
      caption:
        '*These fees contribute to the smooth running of Quorvel and cover the costs of our services, such as moderation and personalised assistance throughout the rental period.',
    },
    form: {
      options: {
        tenant: {
          title: 'Fees payable by the tenant',
          details: 'The tenant pays the Quorvel fees when you select them and remove your advert.',
        },
        landlord: {
          title: 'Fees payable by the landlord',
          details: 'Increase your chances of receiving applications. These costs are tax-deductible.',
        },
        shared: {
          title: '50/50 fee-splitting',
          details: 'Cover half the fees yourself and leave the rest to your future tenant.',
        },
      },
      submit: 'Confirm my choice',
    },
  },
});
