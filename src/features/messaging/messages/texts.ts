import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ConversationMessageItem', {
  fr: {
    messageStatus: { read: 'lu', sending: 'envoi…', sent: 'envoyé' },
    error: 'Échec d’envoi. Appuyez pour réessayer.',
    you: 'Vous',
    youDeleted: 'Vous avez supprimé ce message',
    theyDeleted: '{name} a supprimé ce message',
  },
  en: {
    messageStatus: { read: 'read', sending: 'sending…', sent: 'sent' },
    error: 'Failed to send. Click to try again.',
    you: 'You',
    youDeleted: 'You have deleted this message',
    theyDeleted: '{name} has deleted this message',
  },
});

export const replyRequestedT = ts18n.useTranslations('MessagingReplyRequestedTranslations', {
  fr: { text: 'Réponse demandée' },
  en: { text: 'Response requested' },
});
