import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileAllReviewList', {
  fr: {
    reviewTitle: 'Avis',
    askReview: 'Demander un avis',
  },
  en: {
    reviewTitle: 'Reviews',
    askReview: 'Ask for a review',
  },
});
