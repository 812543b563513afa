import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ConversationDetailsScreen', {
  fr: {
    actions: {
      review: 'Rédiger un avis sur l’annonce',
      block: 'Bloquer {correspondant}',
      report: 'Signaler la conversation',
      delete: 'Supprimer la conversation',
    },
    deleteConversationAlert: {
      title: 'Confirmez-vous la suppression de cette conversation\u00a0?',
      cancel: 'Annuler',
      delete: 'Supprimer',
    },
    reportConversationTitle: 'Signaler la conversation',
    reportConversationReason: {
      canvassing: 'Démarchage pro',
      respect: 'Manque de respect',
      noAnswer: 'Pas reçu de réponse',
      fraud: 'Suspicion arnaque',
      other: 'Autre motif de signalement',
    },
    complaintComment: {
      canvasing: 'Mon interlocuteur fait du démarchage professionnel\u00a0: {link}',
      respect: 'Je trouve ce message irrespectueux\u00a0\n{link}',
    },
    defaultSupportMessage:
      'Cher modérateur,\n\nLa conversation suivante me paraît inconvenante parce que\u00a0:\n{motif}\n[expliquez nous la raison de votre signalement]\n\nBien cordialement,\n{fullName}\n\nLien de la conversation (ne pas supprimer)\u00a0:\n{conversationUrl}',
  },
  en: {
    actions: {
      review: 'Write a review about the ad',
      block: 'Block {correspondant}',
      report: 'Report the conversation',
      delete: 'Delete the conversation',
    },
    deleteConversationAlert: {
      title: 'Confirm deletion of conversation?',
      cancel: 'Cancel',
      delete: 'Delete',
    },
    reportConversationTitle: 'Report the conversation',
    reportConversationReason: {
      canvassing: 'Professional solicitation',
      respect: 'Lack of respect',
      noAnswer: 'No response received',
      fraud: 'Suspected spam',
      other: 'Other reason for reporting',
    },
    complaintComment: {
      canvasing: 'The person contacting me is doing professional solicitation: {link}',
      respect: 'I find this message to be disrespectful\n{link}',
    },
    defaultSupportMessage:
      'Dear Moderator,\n\nThe following conversation seems inappropriate to me because:\n{motif}\n→ specify the reason ←\n\nSincerely yours,\n{fullName}\n\nConversation link (do not delete):\n{conversationUrl}',
  },
});
