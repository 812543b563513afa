import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfile', {
  fr: {
    totalReview: '{total} avis',
    totalReferee: '{total, plural, =0 {# Parrain} one {# Parrain} other {# Parrains}}',
    titleAsking: 'Demander un avis',
    reviewProfile: 'Laisser un avis',
    updateReviewProfile: 'Modifier votre avis',
    aboutPro: 'À propos de {name}',
    aboutCompanyName: 'À propos de l’entreprise {name}',
    siret: 'SIRET\u00a0:\u00a0',
    proLocation: 'Localisation\u00a0: ',
  },
  en: {
    totalReview: '{total, plural, =0 {# review} one {# review} other {# reviews}}',
    totalReferee: '{total, plural, =0 {# Sponsors} one {# Sponsor} other {# Sponsors}}',
    titleAsking: 'Ask for a review',
    reviewProfile: 'Leave a review',
    updateReviewProfile: 'Edit your review',
    aboutPro: 'About {name}',
    aboutCompanyName: 'About company {name}',
    siret: 'SIRET:\u00a0',
    proLocation: 'Location:',
  },
});
