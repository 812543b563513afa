import { ts18n } from '@/i18n/ts18n';

export const frictionT = ts18n.useTranslations('bottomSheetBookingDeclineStep1', {
  fr: {
    title: 'Êtes-vous sûr de refuser cette demande\u00a0?',
    content: {
      part1: 'Vous allez passer à côté de cette réservation de {travelerFullName}',
      part1_noTravelerName: 'Vous allez passer à côté de cette réservation',
      part2: 'd’une valeur de {potentialHostRevenue}.',
    },
    tip: {
      default: 'Plus vous acceptez de demandes, plus votre annonce sera mise en avant sur notre site.',
      isNotSuperhost: 'Vous pourriez même obtenir le badge Hôte\u00a0d’Exception\u00a0!',
      isSuperhost: 'Vous continuerez à bénéficier de votre badge Hôte\u00a0d’Exception\u00a0!',
    },
    action: {
      continue: 'Refuser la réservation',
      cancel: 'J’ai changé d’avis',
    },
  },
  en: {
    title: 'Are you sure you want to decline this booking request?',
    content: {
      part1: 'You are about to miss out on this booking from {travelerFullName}',
      part1_noTravelerName: 'You are about to miss out on this booking',
      part2: 'worth {potentialHostRevenue}',
    },
    tip: {
      default: 'The more requests you accept, the more your listing will be featured on our site.',
      isNotSuperhost: 'You might even earn the ”Exceptional Host” title!',
      isSuperhost: 'You will keep benefiting from your ”Exceptional Host” title!',
    },
    action: {
      continue: 'Decline the request',
      cancel: 'I have changed my mind',
    },
  },
});

export const reasonsT = ts18n.useTranslations('bottomSheetBookingDeclineStep2', {
  fr: {
    title: 'Souhaitez-vous vraiment refuser la réservation\u00a0?',
    reason: {
      calendar_not_up_to_date: 'La location n’est pas disponible à ces dates',
      booked_on_other_platform: 'La location est déjà réservée sur une autre plateforme',
      min_night_rule_error: 'La durée du séjour demandé est trop courte',
      only_saturday_to_saturday: 'La location n’est disponible que du samedi au samedi',
      price_error: 'Le tarif affiché pour ces dates n’est pas le bon',
      booking_outside_qvl: 'Le locataire et moi nous sommes arrangés en direct',
      other: 'Autre',
    },
    labels: {
      setAsUnavailable: 'Afficher automatiquement ces dates en indisponible dans votre calendrier',
      customReason: 'Motif personnalisé',
    },
    action: {
      submit: 'Refuser la réservation',
      cancel: 'J’ai changé d’avis',
    },
  },
  en: {
    title: 'Do you really want to decline the booking request?',
    reason: {
      calendar_not_up_to_date: 'The rental is not available on these dates',
      booked_on_other_platform: 'The rental has already been booked on another platform',
      min_night_rule_error: 'The requested length of stay is too short',
      only_saturday_to_saturday: 'The rental is only available from Saturday to Saturday',
      price_error: 'The rate displayed for these dates is not correct',
      booking_outside_qvl: 'The traveler and I have made arrangements directly',
      other: 'Other',
    },
    labels: {
      setAsUnavailable: 'Automatically display these dates as unavailable in your calendar',
      customReason: 'Custom reason',
    },
    action: {
      submit: 'Decline the request',
      cancel: 'I have changed my mind',
    },
  },
});
