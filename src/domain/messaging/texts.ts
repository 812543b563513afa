import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('Messaging', {
  fr: { sendFailed: 'Échec d’envoi' },
  en: { sendFailed: 'Failed to send' },
});
