import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('classifiedCreationSuccessScreen', {
  fr: {
    tipTitle: 'Nous avons bien reçu votre annonce\u00a0!',
    tipDescription: 'Nos modérateurs vont la valider. Nous vous préviendrons sur votre adresse <b>{email}</b>.',
    title: 'Augmentez la visibilité de votre annonce\u00a0!',
    titleVacation: 'Ajoutez dès maintenant vos disponibilités et tarifs',
    list1: 'Remontez votre annonce',
    list2: 'Annonce urgente',
    list3: 'Pack photos',
    list4: 'Identité protégée',
    listVacation1: '<b>Gagnez en visibilité</b> dans les résultats de recherche',
    listVacation2: '<b>Recevez des demandes</b> de réservation qualifiées',
    listVacation3: '<b>Ajustez vos tarifs</b> en fonction de la saisonnalité',
    seeClassified: 'Voir l’annonce',
    addOptions: 'Mettre en avant',
    updateCalendar: 'Mettre à jour votre calendrier',
  },
  en: {
    tipTitle: 'We have received your ad!',
    tipDescription: 'Our moderators will review it. We will let you know at <b>{email}</b>.',
    title: 'Make your ad more visible!',
    titleVacation: 'Add your availability and rates now',
    list1: 'Move your ad back to the top',
    list2: 'Urgent ad',
    list3: 'Photo pack',
    list4: 'Protected identity',
    listVacation1: '<b>Gain visibility</b> in search results',
    listVacation2: '<b>Receive qualified</b> booking requests',
    listVacation3: '<b>Adjust your rates</b> to the season',
    seeClassified: 'See the ad',
    addOptions: 'Promote my ad',
    updateCalendar: 'Update your calendar',
  },
});

export const rentalT = ts18n.useTranslations('classifiedCreationSuccessScreen', {
  fr: {
    title: 'Nous avons bien reçu votre annonce\u00a0!',
    description:
      'Nos modérateurs vont la valider et nous vous préviendrons par mail lorsqu’elle sera visible de tous nos membres.',
    nextRenewalTitle: 'Prochain renouvellement',
    nextRenewalTooltip:
      'Votre abonnement est actif. Vous pouvez l’arrêter à tout moment en retirant votre annonce avant la fin de votre abonnement.',
    calendarIncentiveTitle: 'Et maintenant\u00a0?',
    calendarIncentiveDescription:
      'Recevez des demandes qualifiées dès la mise en ligne de votre annonce en indiquant dès maintenant les disponibilités dans votre calendrier.',
    updateCalendar: 'Configurer votre calendrier',
  },
  en: {
    title: 'We have received your ad!',
    description:
      "Our moderators will validate it and we'll let you know by email once it's visible to all our members.",
    nextRenewalTitle: 'Next renewal',
    nextRenewalTooltip:
      'Your subscription is active. You can stop it at any time by removing your ad before the end of your subscription.',
    calendarIncentiveTitle: "What's next?",
    calendarIncentiveDescription:
      'Receive qualified booking requests as soon as your ad goes online by indicating availability in your calendar.',
    updateCalendar: 'Configure my calendar',
  },
});
