/*
 * Holds the French and English toast words for a sending: success text and failure title.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('sendSupportMessage', {
  fr: {
    success: 'Votre message a bien été envoyé',
    errortitle: 'Erreur - Message non envoyé',
  },
  en: {
    success: 'Your message has been sent',
    errortitle: 'Error - message not sent',
  },
});
