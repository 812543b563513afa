import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileContainer', {
  fr: {
    rating: '{count, plural, =0 {# avis} one {# avis} other {# avis}}',
    rating1: 'Très mauvais',
    rating2: 'Mauvais',
    rating3: 'Du bon et du moins bon',
    rating4: 'Très bon',
    rating5: 'Excellent',
    noRating:
      'Ce pro n’a pas encore d’avis. Si vous avez déjà fait appel à lui, n’hésitez pas à lui donner un coup de pouce\u00a0!',
    noRatingCurrentUser:
      'Quel dommage de faire un travail de qualité sans que personne ne le sache\u00a0! Sentez-vous libre de <u>demander des avis à vos contacts</u>.',
  },
  en: {
    rating: '{count, plural, =0 {# reviews} one {# review} other {# reviews}}',
    rating1: 'Very bad',
    rating2: 'Bad',
    rating3: 'Mixed opinion',
    rating4: 'Good',
    rating5: 'Excellent',
    noRating:
      'This Pro has no reviews yet. If you’ve already used their services, please don’t hesitate to give them a review!',
    noRatingCurrentUser:
      'What a shame to do quality work without anyone knowing! Feel free to <u>ask for opinions from your contacts</u>.',
  },
});

export const ratingT = ts18n.useTranslations('rating', {
  fr: {
    outOfFive: '{rating, number} sur 5',
    profile: {
      rating1: 'Médiocre',
      rating2: 'Insuffisant',
      rating3: 'Convenable',
      rating4: 'Bien',
      rating5: 'Excellent',
    },
    booking: {
      oneStar: 'Déçus',
      twoStars: 'Insuffisant',
      threeStars: 'Convenable',
      fourStars: 'Agréable',
      fiveStars: 'Excellent',
    },
  },
  en: {
    outOfFive: '{rating, number} out of 5',
    profile: { rating1: 'Bad', rating2: 'Poor', rating3: 'Suitable', rating4: 'Good', rating5: 'Excellent' },
    booking: {
      oneStar: 'Disappointed',
      twoStars: 'Unsatisfactory',
      threeStars: 'Acceptable',
      fourStars: 'Pleasant',
      fiveStars: 'Excellent',
    },
  },
});
