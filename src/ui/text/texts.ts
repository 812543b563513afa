import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ShowMoreText', {
  fr: { showMore: 'Voir plus', showLess: 'Voir moins' },
  en: { showMore: 'Show more', showLess: 'Show less' },
});
