import { ts18n } from '@/i18n/ts18n';

/** All the sheets of the professional space. */
export const proModalT = ts18n.useTranslations('proProfileModal', {
  fr: {
    titleActive: 'Désactiver\nvotre Profil Pro\u00a0?',
    ifYouDelete: 'Si vous désactivez votre Profil Pro\u00a0:',
    sentence1: 'Vos annonces Pro ne seront plus visibles.',
    sentence2: 'Tous vos avis et commentaires ne seront plus visibles.',
    sentence3: 'Vos abonnements et options prendront fin à la fin du mois.',
    sentence4: 'Vous pourrez réactiver votre Profil Pro plus tard si vous le souhaitez.',
    areYouSure: 'Êtes-vous sûr de vouloir désactiver votre Profil Pro\u00a0?',
    delete: 'Désactiver',
    cancel: 'Annuler',
    titleDisabled: 'Profil Pro désactivé',
    disabledText:
      'Vos annonces et votre profil ne sont plus visibles par les membres de Quorvel. Vous pouvez réactiver votre Profil Pro à tout moment avec le bouton ci-dessous.',
    reactivate: 'Réactiver',
    backHome: 'Retour à l’accueil',
    errorTitle: 'Une erreur est survenue',
    answerToTitle: 'Répondre à l’avis de {userName}',
    answerTooltip: {
      label: 'Comment répondre à un avis',
      content:
        'Montrez votre personnalité et ce qui rend votre entreprise unique. Soyez précis, remerciez un client satisfait et personnalisez chacune de vos réponses.',
    },
    yourAnswer: 'Votre réponse',
    answerPlaceholder: 'Merci pour votre retour…',
    confirm: 'Valider',
    erase: 'Supprimer',
    titleAsking: 'Demander un avis\nà',
    defaultMessage:
      'Bonjour,\nSuite à la nouvelle fonctionnalité pour les pros sur Quorvel je vous invite, si vous le souhaitez, à laisser un avis sur mon Profil Professionnel.\n\nBien à vous,\n{userName}.',
    message: 'Message',
    send: 'Envoyer',
    creationSuccess: {
      title: 'Félicitations\nvotre page Pro\nest activée\u00a0!',
      paragraph1:
        'Vous n’avez pas d’annonce Pro existante, vous pouvez en créer une dès maintenant ou simplement compléter votre page Pro afin de proposer au mieux vos services.',
      paragraph2:
        '<b>Les annonces de vente immobilière</b> nécessitent un abonnement au pack immobilier ou un paiement à l’annonce.',
      cta1: 'Créer une annonce',
      cta2: 'Voir votre page Pro',
    },
    onBoarding: {
      title: 'Bienvenue dans votre espace PRO',
      introduction:
        'Cet espace est dédié à la gestion de vos annonces en relation avec votre activité professionnelle.\nIl vous permet de\u00a0:',
      tips1: 'C’est ici que vous pourrez communiquer sur votre activité professionnelle auprès des membres Quorvel',
      tips2: 'Suivre avec précision les performances de vos annonces',
      tips3: 'Gérer les remontées d’annonce avec vos crédits booster',
      button: 'Découvrir mon espace professionnel',
    },
  },
  en: {
    titleActive: 'Disable your Pro Profile?',
    ifYouDelete: 'If you deactivate your Pro Profile:',
    sentence1: 'Your Pro ads will no longer be visible.',
    sentence2: 'All your reviews and comments will no longer be visible.',
    sentence3: 'Your subscriptions and options will end at the end of the month.',
    sentence4: 'You will be able to reactivate your Pro Profile account later should you wish.',
    areYouSure: 'Are you sure you want to deactivate your Pro Profile account?',
    delete: 'Deactivate',
    cancel: 'Cancel',
    titleDisabled: 'Pro Profile disabled',
    disabledText:
      'Your ads and your profile are no longer visible to Quorvel members. You can reactivate your Pro Profile at any time with the button below.',
    reactivate: 'Reactivate',
    backHome: 'Return Home',
    errorTitle: 'An error has occurred',
    answerToTitle: "Respond to {userName}'s review",
    answerTooltip: {
      label: 'How to respond to a review',
      content:
        'Show your personality and what makes your company unique. Be precise, thank a satisfied customer, and personalise each of your answers.',
    },
    yourAnswer: 'Your answer',
    answerPlaceholder: 'Thank you for your feedback…',
    confirm: 'Confirm',
    erase: 'Delete',
    titleAsking: 'Ask for a review\nfrom',
    defaultMessage:
      'Hello,\nFollowing new feature additions for professionals on Quorvel, I would like to ask you to leave a review on my professional profile.\n\nSincerely,\n{userName}',
    message: 'Message',
    send: 'Send',
    creationSuccess: {
      title: 'Congratulations!\nYour Pro\u00a0page has been activated!',
      paragraph1:
        "If you don't have any existing Pro ads, you can create one now or simply complete your Pro page in order to offer your services.",
      paragraph2: '<b>Real estate sales ads</b> require a subscription to the real estate pack or a payment per ad.',
      cta1: 'Create an ad',
      cta2: 'See my Pro page',
    },
    onBoarding: {
      title: 'Welcome to your Pro Space',
      introduction: 'This space is dedicated to managing your pro ads.\nIt allows you to:',
      tips1: 'This is where you can tell Quorvel members about your business.',
      tips2: 'Accurately track the performance of your ads',
      tips3: 'Manage your ads with your Bump Up credits',
      button: 'Go to my Pro Space',
    },
  },
});
