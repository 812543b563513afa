import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileSearchCard', {
  fr: { ratingNb: '{count, plural, one {# avis} other {# avis}}' },
  en: { ratingNb: '{count, plural, one {# review} other {# reviews}}' },
});
