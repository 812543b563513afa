import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('bookingListScreen', {
  fr: {
    title: 'Gérer vos réservations',
    payoutSettings: 'Paramètres de versement',
    status: {
      INVITE: 'Invitations',
      SENT: 'En attente',
      UPCOMING: 'À venir',
      IN_PROGRESS: 'En cours',
      FINISHED: 'Terminées',
      CANCELED: 'Annulées',
    },
    noBookingTitle: 'Pas encore de réservation',
    noBookingDescription: 'Vous pourrez visualiser les réservations dans cet espace.',
    calendarCard: {
      title: 'Maintenez votre calendrier à jour',
      body: 'Cela vous garantit des demandes qualifiées',
      button: 'Confirmez vos disponibilités',
    },
    calendarCardUpdatedTooLongAgo: {
      title: 'Mettez votre calendrier à jour',
      body: 'Déjà 30 jours depuis votre dernière modification',
      button: 'Confirmez vos disponibilités',
    },
    ibanCard: {
      title: 'Recevez vos paiements',
      body: 'Gagnez du temps et sécurisez vos versements',
      button: 'Renseignez votre IBAN',
    },
    ibanPayoutAvailableCard: {
      title: '{payoutAmount} vous attendent',
      body: 'Les 30\u00a0% de la réservation sont disponibles',
    },
  },
  en: {
    title: 'Your bookings',
    payoutSettings: 'Payout settings',
    status: {
      INVITE: 'Invitations',
      SENT: 'Pending',
      UPCOMING: 'Upcoming',
      IN_PROGRESS: 'In progress',
      FINISHED: 'Completed',
      CANCELED: 'Canceled',
    },
    noBookingTitle: 'No bookings yet',
    noBookingDescription: 'All future bookings will be displayed here.',
    calendarCard: {
      title: 'Keep your calendar up to date',
      body: 'This guarantees you the most reliable requests',
      button: 'Confirm your availabilities',
    },
    calendarCardUpdatedTooLongAgo: {
      title: 'Update your calendar',
      body: 'It has been over 30 days since your last modification',
      button: 'Confirm your availabilities',
    },
    ibanCard: {
      title: 'Receive your payments',
      body: 'Save time and secure your payments',
      button: 'Enter your IBAN',
    },
    ibanPayoutAvailableCard: {
      title: '{payoutAmount} is waiting for you',
      body: '30% of the booking is available',
    },
  },
});
