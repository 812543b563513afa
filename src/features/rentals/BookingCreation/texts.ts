import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('bookingCreationFlow', {
  fr: {
    booking: 'Réservation',
    confirmation: 'Confirmation',
    yourBooking: 'Votre réservation',
    edit: 'Modifier',
    calendarLastUpdated: 'Disponibilités mises à jour {time} par le propriétaire',
    talkToOwner:
      'Échangez avec {gender, select, female {la propriétaire} male {le propriétaire} other {le propriétaire}}',
    textField: {
      title: 'Votre message',
      placeholder:
        'Vous pouvez vous présenter, préciser le motif de votre voyage, qui vous accompagne et poser toute autre question éventuelle.',
    },
    sendMessage: 'Ajoutez un message pour l’hôte',
    messagePlaceholder:
      'Vous pouvez, par exemple, vous présenter, préciser le motif de votre voyage, qui vous accompagne et ce qui vous a séduit à propos de cette location.',
    goToPayment: 'Finaliser la réservation',
    confirmationTitle: 'Votre demande de réservation est envoyée\u00a0!',
    confirmationDescription:
      'Le propriétaire a <b>jusqu’au {date}</b> pour répondre à votre demande de réservation. Aucun montant n’est débité tant que celui-ci ne l’a pas acceptée.',
    yourTrips: 'Vos voyages',
    notFound: {
      title: 'Cette réservation est introuvable',
      text: 'Elle n’existe plus, ou le lien que vous avez suivi est incomplet.',
      back: 'Retour',
    },
    expiredInvitation: {
      title: 'Cette invitation a expiré',
      text: 'L’hôte vous réservait ces dates jusqu’au {date}. Elles sont peut-être encore libres\u00a0: l’annonce vous le dira.',
      seeAd: 'Voir l’annonce',
    },
  },
  en: {
    booking: 'Booking',
    confirmation: 'Confirmation',
    yourBooking: 'Your booking',
    edit: 'Edit',
    calendarLastUpdated: 'Availability updated {time} by the host',
    talkToOwner: 'Contact {gender, select, female {the host} male {the host} other {the host}}.',
    textField: {
      title: 'My message',
      placeholder:
        'You can introduce yourself, explain why you are travelling, who is accompanying you, and ask any other questions you may have.',
    },
    sendMessage: 'Send a message to the owner',
    messagePlaceholder:
      "For example, introduce yourself, share why you're traveling, who is accompanying you, and what attracted you to this property.",
    goToPayment: 'Continue booking',
    confirmationTitle: 'Your booking request has been sent!',
    confirmationDescription:
      'The host has <b>until {date}</b> to respond to your booking request. No amount will be debited until the host accepts your booking request.',
    yourTrips: 'My trips',
    notFound: {
      title: 'This booking could not be found',
      text: 'It no longer exists, or the link that you followed is incomplete.',
      back: 'Back',
    },
    expiredInvitation: {
      title: 'This invitation has expired',
      text: 'The host was holding these dates for you until {date}. They may still be available: the ad will tell you.',
      seeAd: 'See the ad',
    },
  },
});

export const notAvailableT = ts18n.useTranslations('bottomSheetBookingNotAvailable', {
  fr: {
    title: 'La demande de réservation a échoué',
    description:
      'Les dates sélectionnées ne sont malheureusement plus disponibles. Nous vous invitons à réaliser une nouvelle recherche',
    search: 'Rechercher',
    back: 'Retour à l’annonce',
  },
  en: {
    title: 'The booking request has failed',
    description: 'Unfortunately, the dates you selected are no longer available. Please make a new search.',
    search: 'Search',
    back: 'Back to ad',
  },
});
