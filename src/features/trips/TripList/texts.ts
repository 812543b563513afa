import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('tripListScreen', {
  fr: {
    title: 'Vos voyages',
    status: {
      INVITE: 'Invitations',
      DRAFT: 'Brouillons',
      SENT: 'En attente',
      UPCOMING: 'À venir',
      IN_PROGRESS: 'En cours',
      FINISHED: 'Terminés',
      CANCELED: 'Annulés',
    },
    noBookingTitle: 'Pas encore de voyage',
    noBookingDescription: 'Vous pourrez visualiser vos voyages dans cet espace.',
    buttonLabel: 'Trouver votre futur voyage',
    bookingCreationNotFoundToastMessage: 'Nous n’avons pas retrouvé votre demande de réservation.',
  },
  en: {
    title: 'Your trips',
    status: {
      INVITE: 'Invitations',
      DRAFT: 'Drafts',
      SENT: 'Pending',
      UPCOMING: 'Upcoming',
      IN_PROGRESS: 'In progress',
      FINISHED: 'Completed',
      CANCELED: 'Canceled',
    },
    noBookingTitle: 'No trips yet',
    noBookingDescription: 'All of your future trips will be displayed here.',
    buttonLabel: 'Find your next trip',
    bookingCreationNotFoundToastMessage: "We couldn't find your booking request.",
  },
});
