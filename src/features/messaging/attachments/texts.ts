import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('MessagePdfAttachment', {
  fr: { sendFailed: 'Échec de l’envoi de la pièce jointe', picture: 'Photo', other: 'Pièce jointe' },
  en: { sendFailed: 'Attachment failed to send', picture: 'Photo', other: 'Attachment' },
});
