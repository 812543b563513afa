import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('Toast', {
  fr: { close: 'Fermer le message' },
  en: { close: 'Close the message' },
});
