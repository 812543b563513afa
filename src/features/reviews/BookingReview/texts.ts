import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('addBookingReviewScreen', {
  fr: {
    tenantReviewing: {
      screenTitle: 'Parlez-nous de votre séjour',
      starsRating: {
        title: 'Comment s’est passé votre séjour chez {name}\u00a0?',
      },
      reviewField: {
        title: 'Rédigez un avis public',
        placeholder: 'Dites-en plus sur les points forts de votre séjour.',
        helpText: '50 caractères minimum',
      },
      howToModal: {
        title: 'Comment bien rédiger un avis\u00a0?',
        do_1: 'Commencez par décrire les points forts de votre séjour que vous avez sélectionnés.',
        do_2: 'Plus vous donnez de détails plus vous aidez les autres propriétaires à se faire un avis sur le locataire.',
        dont_1:
          'Les avis ne sont pas destinés à résoudre les conflits. Pour cela, nous vous encourageons à nous contacter.',
        dont_2: 'Ne mentionnez pas d’informations privées comme votre adresse e-mail ou numéro de téléphone.',
      },
    },
    ownerReviewing: {
      screenTitle: 'Parlez-nous de votre locataire',
      starsRating: {
        title: 'Êtes-vous satisfait d’avoir loué votre logement à {name}\u00a0?',
      },
      infoCard: {
        title: 'Pourquoi ajouter une note\u00a0?',
        body: 'Cette notation nous permet seulement de suivre la qualité des échanges ayant lieu sur la plateforme. C’est pourquoi elle n’est pas affichée sur le profil du membre.',
      },
      reviewField: {
        title: 'Rédigez un avis public',
        placeholder: 'Dites-en plus sur les qualités de {name}.\nRacontez un détail amusant lors de vos échanges.',
        helpText: '50 caractères minimum',
      },
      howToModal: {
        title: 'Comment bien rédiger un avis\u00a0?',
        do_1: 'Commencez par décrire les qualités du locataire que vous avez sélectionnées.',
        do_2: 'Plus vous donnez des détails plus vous aiderez les autres propriétaires à accepter sa future demande de location pour ses prochaines vacances.',
        dont_1:
          'Les avis ne sont pas destinés à résoudre les conflits. Pour cela, nous vous encourageons à nous contacter.',
        dont_2: 'Ne mentionnez pas d’informations privées comme votre adresse e-mail ou numéro de téléphone.',
      },
    },
    submitButton: 'Suivant',
    howToLink: 'Comment bien rédiger un avis\u00a0?',
    error: {
      notYourBooking: 'Vous ne pouvez pas laisser d’avis sur ce séjour',
      cantLoadBooking: 'Impossible de charger les détails du séjour',
      tooLateToReview: 'Vous ne pouvez plus rédiger d’avis pour cette annonce car le délai est dépassé.',
    },
    successModal: {
      title: 'Merci de nous avoir partagé votre avis\u00a0!',
      body: {
        otherPartyPostedReview: '{firstName} a également rédigé un avis à votre sujet.',
        otherPartyDidNotPostReview:
          'Celui-ci sera publié lorsque {firstName} aura également rédigé un avis à votre sujet.',
      },
      sendMessageButton: 'Envoyer un message privé',
      showOwnReviewButton: 'Voir votre avis',
      showOtherPartyReviewButton: 'Lire l’avis de {firstName}',
    },
  },
  en: {
    tenantReviewing: {
      screenTitle: 'Tell us about your stay',
      starsRating: {
        title: 'How was your stay with {name}?',
      },
      reviewField: {
        title: 'Write a public review',
        placeholder: 'Tell us more about the highlights of your stay.',
        helpText: '50 characters minimum',
      },
      howToModal: {
        title: 'How do I write a good review?',
        do_1: 'Start by describing the highlights of your stay.',
        do_2: 'The more details you give, the more you help other hosts form an opinion about the guest.',
        dont_1: 'Reviews are not intended to resolve disputes. For this, we encourage you to contact us.',
        dont_2: "Don't mention private information such as your email address or telephone number.",
      },
    },
    ownerReviewing: {
      screenTitle: 'Tell us about your guest',
      starsRating: {
        title: 'Were you satisfied with renting your property to {name}?',
      },
      infoCard: {
        title: "What's the point of adding a review?",
        body: "The reviews allow us to monitor the quality of communication taking place on the platform. For this reason, they are not displayed on the member's profile.",
      },
      reviewField: {
        title: 'Write a public review',
        placeholder: "Tell us more about {name}'s qualities.\nTell us something amusing about your interactions.",
        helpText: '50 characters minimum',
      },
      howToModal: {
        title: 'How do I write a good review?',
        do_1: 'Start by describing the qualities of the guest.',
        do_2: 'The more details you provide, the more likely it is that other hosts will accept future booking requests for their next vacation.',
        dont_1: 'Reviews are not intended to resolve disputes. For this, we encourage you to contact us.',
        dont_2: "Don't include private information such as your email address or telephone number.",
      },
    },
    submitButton: 'Next',
    howToLink: 'How do I write a good review?',
    error: {
      notYourBooking: "You can't leave a review for this property",
      cantLoadBooking: 'Unable to load the vacation booking details',
      tooLateToReview: 'You can no longer write a review for this ad as the deadline has passed.',
    },
    successModal: {
      title: 'Thank you for sharing your review with us!',
      body: {
        otherPartyPostedReview: '{firstName} has also written a review about you.',
        otherPartyDidNotPostReview:
          'The review will be published when {firstName} has also written a review about you.',
      },
      sendMessageButton: 'Send a private message',
      showOwnReviewButton: 'See my review',
      showOtherPartyReviewButton: "Read {firstName}'s review",
    },
  },
});

export const questionT = ts18n.useTranslations('AddBookingReviewQuestions', {
  fr: {
    questions: {
      booking_as_tenant_housing_strength: 'Quels étaient les points forts du logement\u00a0?',
      booking_as_tenant_location: 'Qu’avez vous retenu de son emplacement\u00a0?',
      booking_as_tenant_owner_qualities: 'Quelles sont les qualités de {name} qui ont retenu votre attention\u00a0?',
      booking_as_owner_tenant_qualities: 'Quelles sont les qualités de {name} qui ont retenu votre attention\u00a0?',
    },
    answers: {
      other: 'Autre',
      textField: {
        placeholder: 'Saisissez votre réponse',
        helpText: '50 caractères maximum',
      },
      error: {
        required: 'Veuillez sélectionner au moins une réponse',
        minLength: 'Veuillez saisir au moins {minLength} caractères',
      },
    },
  },
  en: {
    questions: {
      booking_as_tenant_housing_strength: 'What were the strong points of the accommodation?',
      booking_as_tenant_location: 'What did you like about the property?',
      booking_as_tenant_owner_qualities: 'What qualities of {name} caught your attention?',
      booking_as_owner_tenant_qualities: 'What qualities of {name} caught your attention?',
    },
    answers: {
      other: 'Other',
      textField: {
        placeholder: 'Enter your response',
        helpText: '50 characters maximum',
      },
      error: {
        required: 'Please select at least one response',
        minLength: 'Please enter at least {minLength} characters.',
      },
    },
  },
});
