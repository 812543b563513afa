import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('Chips', {
  fr: { remove: 'Supprimer {text}' },
  en: { remove: 'Remove {text}' },
});
