import { ts18n } from '@/i18n/ts18n';

export const conversationListScreenT = ts18n.useTranslations('ConversationListScreen', {
  fr: {
    emptyScreen: {
      title: 'Vous n’avez pas encore de message',
      details:
        'Retrouvez ici vos futures discussions avec les membres de Quorvel pour des annonces, services et prestations professionnelles.',
      action: 'Explorer',
      refresh: 'Rafraîchir',
    },
    booking: { host: { action: 'Accepter ou Refuser' }, tenant: { action: 'Voir la demande' } },
    suggestBooking: { tenant: { action: 'Réserver' } },
  },
  en: {
    emptyScreen: {
      title: "You don't have any messages yet",
      details: 'Here you will find all of your messages with members of Quorvel: ads, services, professionals.',
      action: 'Browse',
      refresh: 'Refresh',
    },
    booking: { host: { action: 'Accept or Decline' }, tenant: { action: 'View the booking request' } },
    suggestBooking: { tenant: { action: 'Book online' } },
  },
});

export const itemT = ts18n.useTranslations('ConversationItem', {
  fr: {
    answerRequired: 'Réponse demandée',
    userIsTyping: '{name} est en train d’écrire…',
    inactive: 'Conversation désactivée',
  },
  en: {
    answerRequired: 'Response requested',
    userIsTyping: '{name} is writing…',
    inactive: 'Conversation deactivated',
  },
});
