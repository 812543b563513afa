import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ConversationInputMessage', {
  fr: {
    input: { placeholder: 'Envoyer un message à {correspondantName}' },
    answerRequired: 'Demander une réponse',
    tooManyAttachments: 'Vous ne pouvez pas ajouter plus de {MAX_ATTACHMENTS} pièces jointes.',
    send: 'Envoyer',
  },
  en: {
    input: { placeholder: 'Send a message to {correspondantName}' },
    answerRequired: 'Request a response',
    tooManyAttachments: 'You cannot add more than {MAX_ATTACHMENTS} attachments.',
    send: 'Send',
  },
});

export const attachmentT = ts18n.useTranslations('attachment', {
  fr: {
    addAttachmentModal: {
      title: 'Ajouter une pièce jointe',
      cameraButton: 'Prendre une photo',
      galleryButton: 'Galerie photos',
      documentsButton: 'Documents',
    },
    maxAttachmentsReached: 'Vous ne pouvez pas ajouter plus de pièces jointes.',
    pickFailed: 'La pièce jointe n’a pas pu être ajoutée. Veuillez réessayer.',
    remove: 'Retirer la pièce jointe',
  },
  en: {
    addAttachmentModal: {
      title: 'Add an attachment',
      cameraButton: 'Take a photo',
      galleryButton: 'Photo gallery',
      documentsButton: 'Attachments',
    },
    maxAttachmentsReached: 'You cannot add more attachments.',
    pickFailed: 'The attachment could not be added. Please try again.',
    remove: 'Remove the attachment',
  },
});
