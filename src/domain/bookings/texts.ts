import { ts18n } from '@/i18n/ts18n';

export const bookingDetailT = ts18n.useTranslations('bookingDetailScreen', {
  fr: {
    accept: 'Accepter la demande',
    arrival: 'Arrivée',
    departure: 'Départ',
    decline: 'Refuser',
    help: 'Besoin d’aide\u00a0?',
    legalsTitle: 'Obligations légales et sociales',
    legalsDescription:
      'Conformément à la loi du 31/12/2018 sur les locations de vacances, nous vous invitons à prendre connaissance des informations suivantes.\nPour vos obligations légales\u00a0: <a id="impotsgouv">impots.gouv.fr</a>\nPour vos obligations sociales\u00a0: <a id="urssaf">URSSAF</a>',
    cancelBookingAction:
      'Cher modérateur,\n\nJe souhaiterai annuler ma réservation. [Expliquez nous la raison de votre annulation]\n\nBien cordialement,\n{fullName}\n\nLien de l’annonce (ne pas supprimer)\u00a0:\n{classifiedUrl}',
    potentialIncomes: 'Prix de la location',
    reference: 'Référence\u00a0: {reference}',
    remainingTime: 'Vous avez jusqu’au {date} pour répondre',
    seeClassified: 'Voir l’annonce',
    successApprove: 'Réservation acceptée\u00a0! 🎉',
    timeRemainingCard: {
      title: 'Faites vite\u00a0! Il ne vous reste que {time} pour accepter la demande\u00a0!',
      body: 'Cela vous permettra de sécuriser la réservation et recevoir 30\u00a0% du prix total de la location.',
    },
    title: 'Réservation de {fullName}',
    titleNoName: 'Réservation',
    titleTenant: 'Votre voyage',
    dates: {
      landlord: {
        acceptedAt: 'Acceptée\u00a0: {date}',
        canceledAt: 'Annulée\u00a0: {date}',
        createdAt: 'Envoyée\u00a0: {date}',
        declinedAt: 'Refusée\u00a0: {date}',
        expiredAt: 'Il reste {time} pour répondre',
      },
      tenant: {
        acceptedAt: 'Accepté\u00a0: {date}',
        canceledAt: 'Annulé\u00a0: {date}',
        createdAt: 'Envoyé\u00a0: {date}',
        declinedAt: 'Refusé\u00a0: {date}',
        expiredAt: 'Le propriétaire a {time} pour répondre',
      },
    },
  },
  en: {
    accept: 'Approve the request',
    arrival: 'Arrival',
    departure: 'Check-out',
    decline: 'Decline',
    help: 'Need help?',
    legalsTitle: 'Legal and social obligations',
    legalsDescription:
      'Under the French law of 31/12/2018 on vacation rentals, please be aware of the following information.\nFor your legal obligations: <a id="impotsgouv">impots.gouv.fr</a>\nFor your social obligations: <a id="urssaf">URSSAF</a>',
    cancelBookingAction:
      'Dear Moderator,\n\nI would like to cancel my booking. (Please explain the reason for cancelling.)\n\nBest regards,\n{fullName}\n\nAd link (do not remove):\n{classifiedUrl}',
    potentialIncomes: 'Price of vacation rental',
    reference: 'Reference: {reference}',
    remainingTime: 'You have until {date} to respond',
    seeClassified: 'See the ad',
    successApprove: 'Booking accepted! 🎉',
    timeRemainingCard: {
      title: 'Be quick! You only have {time} left to accept the offer!',
      body: 'This will allow you to secure the booking and receive 30% of the total rental price',
    },
    title: 'Booking of {fullName}',
    titleNoName: 'Booking',
    titleTenant: 'Your trip',
    dates: {
      landlord: {
        acceptedAt: 'Approved: {date}',
        canceledAt: 'Canceled: {date}',
        createdAt: 'Sent: {date}',
        declinedAt: 'Declined: {date}',
        expiredAt: 'Only {time} remaining to respond',
      },
      tenant: {
        acceptedAt: 'Approved: {date}',
        canceledAt: 'Canceled: {date}',
        createdAt: 'Sent: {date}',
        declinedAt: 'Declined: {date}',
        expiredAt: 'The host has {time} remaining to respond',
      },
    },
  },
});

export const bookingCancelT = ts18n.useTranslations('bottomSheetBookingCancel', {
  fr: {
    landlord: {
      title: 'Souhaitez-vous vraiment annuler la réservation\u00a0?',
      description:
        'Les membres qui reçoivent une annulation sont moins enclins à réserver de nouveau votre location saisonnière.',
      cancel: 'J’ai changé d’avis',
      validate: 'Annuler la réservation',
    },
    tenant: {
      title: 'Souhaitez-vous vraiment annuler la réservation\u00a0?',
      description:
        'Les propriétaires qui reçoivent une annulation sont moins enclins à accepter à nouveau vos futures demandes de réservation.',
      information:
        'En confirmant l’annulation, les frais de service ne seront pas remboursés. Si vous annulez moins de 30 jours avant le début du séjour, vous perdrez la totalité du montant déjà réglé.',
      cancel: 'Retour',
      validate: 'Annuler la réservation',
    },
    successTitle: 'Réservation annulée',
    successMessage: 'La réservation a bien été annulée',
  },
  en: {
    landlord: {
      title: 'Do you really want to cancel the booking request?',
      description: 'Members are less likely to rebook your vacation rental property again if you cancel their booking.',
      cancel: 'I’ve changed my mind',
      validate: 'Cancel the booking',
    },
    tenant: {
      title: 'Do you really want to cancel the booking?',
      description: 'Hosts who receive a cancellation are less likely to approve your future booking requests.',
      information:
        'By confirming the cancellation, the service fee will not be refunded. If you cancel less than 30 days before the beginning of the stay, you will lose the total amount already paid.',
      cancel: 'Back',
      validate: 'Cancel the booking',
    },
    successTitle: 'Booking canceled',
    successMessage: 'The booking has been canceled',
  },
});

export const bookingDeclineT = ts18n.useTranslations('decline', {
  fr: {
    toast: {
      success: {
        title: 'Réservation refusée',
        message: 'La réservation a bien été refusée',
      },
    },
  },
  en: {
    toast: {
      success: {
        title: 'Booking declined',
        message: 'The booking has been declined',
      },
    },
  },
});

export const calendarModalT = ts18n.useTranslations('calendarModal', {
  fr: {
    select: 'Sélectionnez les dates',
    buttons: {
      clear: 'Effacer',
      book: 'Réserver {nbNights, plural, =0 {} one {# nuit} other {# nuits}}',
      invite: 'Envoyer l’invitation',
      confirm: 'Valider',
      contact: 'Contacter l’hôte',
    },
    tooltips: {
      arrivalOnly: 'Arrivée uniquement',
      departureOnly: 'Départ uniquement',
      minNights: '{count, plural, =0 {# nuit} one {# nuit} other {# nuits}} minimum',
    },
    invalidPeriod: {
      title: 'Erreur',
      text: 'Les dates choisies ne sont pas valides.',
    },
    inviteBookingModal: {
      title: 'Inviter {tenantName} à réserver',
      text: 'Sélectionnez une date ou une période et invitez le membre à réserver votre logement. Les dates lui seront réservées pendant 48h.',
      inviteSuccess: 'Invitation envoyée',
    },
  },
  en: {
    select: 'Select the dates',
    buttons: {
      clear: 'Clear',
      book: 'Book {nbNights, plural, =0 {} one {# night} other {# nights}}',
      invite: 'Send an invitation',
      confirm: 'Confirm',
      contact: 'Contact the host',
    },
    tooltips: {
      arrivalOnly: 'Arrival only',
      departureOnly: 'Departure only',
      minNights: '{count, plural, =0 {# night} one {# night} other {# night}} minimum',
    },
    invalidPeriod: {
      title: 'Error',
      text: 'The selected dates are not valid.',
    },
    inviteBookingModal: {
      title: 'Invite {tenantName} to make a booking',
      text: 'Select a date or period and invite the member to book your property. The dates will be reserved for them for 48 hours.',
      inviteSuccess: 'Invitation sent',
    },
  },
});

/** The labels of the guest's fields. @public */
export const bookingFieldT = ts18n.useTranslations('booking', {
  fr: { tenantEmail: 'Adresse mail', tenantFirstname: 'Prénom', tenantLastname: 'Nom', tenantPhoneNumber: 'Téléphone' },
  en: {
    tenantEmail: 'Email',
    tenantFirstname: 'First name',
    tenantLastname: 'Last name',
    tenantPhoneNumber: 'Phone number',
  },
});
