import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('internalVersion', {
  fr: { newUpdateAvailable: 'Une nouvelle version interne est disponible' },
  en: { newUpdateAvailable: 'A new internal version is available' },
});
