import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('listReviewsScreen', {
  fr: {
    title: '{count} avis',
    authenticReviewText: 'Avis authentiques',
  },
  en: {
    title: '{count} reviews',
    authenticReviewText: 'Genuine reviews',
  },
});
