import { ts18n } from '@/i18n/ts18n';

/** The spoken names of the header's icons. */
export const t = ts18n.useTranslations('ClassifiedHeader', {
  fr: { edit: 'Modifier l’annonce', share: 'Partager l’annonce' },
  en: { edit: 'Edit the ad', share: 'Share the ad' },
});
