import { ts18n } from '@/i18n/ts18n';

export const informationsT = ts18n.useTranslations('bookingInformations', {
  fr: {
    declineType: 'Motif de refus',
    declineTypes: {
      landlord: {
        calendar_not_up_to_date: 'La propriété n’est pas disponible à ces dates.',
        booked_on_other_platform: 'La location est déjà réservée sur une autre plateforme.',
        min_night_rule_error: 'La durée du séjour demandé est trop courte.',
        only_saturday_to_saturday: 'La location n’est disponible que du samedi au samedi',
        price_error: 'Le tarif affiché sur votre annonce n’était pas à jour.',
        booking_outside_qvl: 'Vous avez choisi de louer en dehors de Quorvel.',
        other: '{reason}',
        default: 'Vous avez refusé la demande de réservation.',
      },
      tenant: {
        calendar_not_up_to_date:
          'Votre demande de réservation a été refusée par le propriétaire car la location n’est plus disponible à ces dates.',
        booked_on_other_platform:
          'Votre demande de réservation a été refusée par le propriétaire car la location n’est plus disponible à ces dates.',
        min_night_rule_error:
          'Votre demande de réservation a été refusée par le propriétaire car la durée minimum de séjour n’était pas à jour.',
        only_saturday_to_saturday:
          'Votre demande de réservation a été refusée par le propriétaire car la location n’est disponible que du samedi au samedi.',
        price_error: 'Votre demande de réservation a été refusée par le propriétaire car son tarif n’était pas à jour.',
        booking_outside_qvl:
          'Votre demande de réservation a été refusée par le propriétaire car vous vous êtes arrangés en direct.',
        other: 'Votre demande de réservation a été refusée par le propriétaire.',
        default: 'Votre demande de réservation a été refusée par le propriétaire.',
      },
    },
    startedAt: 'Arrivée',
    endedAt: 'Départ',
    ibanCard: {
      title: '{payoutAmount} vous attendent',
      text: 'Les 30\u00a0% de la réservation sont disponibles.\nN’attendez plus pour recevoir votre versement.',
      button: 'Renseignez votre IBAN',
    },
  },
  en: {
    declineType: 'Reason for declining',
    declineTypes: {
      landlord: {
        calendar_not_up_to_date: 'The rental is not available on these dates.',
        booked_on_other_platform: 'The rental has already been booked on another platform.',
        min_night_rule_error: 'The requested stay duration is too short.',
        only_saturday_to_saturday: 'The rental is only available from Saturday to Saturday',
        price_error: 'The rate displayed on your listing was not up-to-date.',
        booking_outside_qvl: 'You have chosen to rent outside of Quorvel.',
        other: '{reason}',
        default: 'You have declined this booking request.',
      },
      tenant: {
        calendar_not_up_to_date:
          'Your booking request has been declined by the host because the rental is no longer available on these dates.',
        booked_on_other_platform:
          'Your booking request has been declined by the host because the rental is no longer available on these dates.',
        min_night_rule_error:
          'Your booking request has been declined by the host because the minimum stay duration was not up-to-date.',
        only_saturday_to_saturday:
          'Your booking request has been declined by the host because the rental is only available from Saturday to Saturday.',
        price_error: 'Your booking request has been declined by the host because the rate was not up-to-date.',
        booking_outside_qvl:
          'Your booking request was declined by the host because you have made arrangements directly.',
        other: 'Your booking request was declined by the host.',
        default: 'Your booking request was declined by the host.',
      },
    },
    startedAt: 'Check-in',
    endedAt: 'Check-out',
    ibanCard: {
      title: '{payoutAmount} is waiting for you',
      text: "30% of your bookings are available.\nDon't wait any longer to receive your payment.",
      button: 'Add your IBAN',
    },
  },
});

export const messageT = ts18n.useTranslations('bookingMessage', {
  fr: {
    title: 'Vos échanges',
    answerMessage: 'Répondre au message',
    sendMessage: 'Envoyer un message',
    contact: 'Contacter {firstName}',
  },
  en: {
    title: 'Get in touch',
    answerMessage: 'Reply to the message',
    sendMessage: 'Send a message',
    contact: 'Contact {firstName}',
  },
});
