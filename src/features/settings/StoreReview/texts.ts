import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('storeReviewModalView', {
  fr: {
    title: 'Vous aimez QVL\u00a0? Merci de nous laisser une note et un petit commentaire',
    later: 'Plus tard',
    review: 'Notez l’app\u00a0!',
  },
  en: {
    title: 'Do you like QVL? Let us know with your feedback!',
    later: 'Later',
    review: 'Review now!',
  },
});
