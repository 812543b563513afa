import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ListComponent', {
  fr: { retry: 'Réessayer', loading: 'Chargement' },
  en: { retry: 'Try again', loading: 'Loading' },
});
