import { ts18n } from '@/i18n/ts18n';

export const reviewsSectionT = ts18n.useTranslations('ClassifiedReviewsSection', {
  fr: { anonymousAuthor: 'ce membre' },
  en: { anonymousAuthor: 'this member' },
});
