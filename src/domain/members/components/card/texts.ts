import { ts18n } from '@/i18n/ts18n';

const texts = {
  fr: {
    anonymous: 'Identité protégée',
    answerDuration: 'Réponse moyenne\u00a0: {time}',
    commonFriends: '{count, plural, =0 {Aucun proche} one {Un proche} other {# proches}} en commun',
    itsyou: 'C’est vous',
    nbReferrers: '{count, plural, =0 {Aucun parrain} one {Un parrain} other {# parrains}}',
    nbReferees: '{count, plural, =0 {Aucun filleul} one {Un filleul} other {# filleuls}}',
    referred: 'Parrainé',
    alreadyReferred: 'Déjà parrainé',
    verified: 'Membre depuis {date}',
    pendingSponsorshipRequest: 'Parrainage en attente',
    noSponsor: 'En recherche de parrainages',
    proInfos: '{job}・{count, plural, =0 {avis} one {avis} other {# avis}}',
    accessibility: {
      contact: 'Contacter {name}',
      sponsor: 'Parrainer {name}',
      askSponsorship: 'Demander son parrainage à {name}',
      askReview: 'Demander un avis à {name}',
      reviewAsked: 'Avis demandé à {name}',
    },
  },
  en: {
    anonymous: 'Identity hidden',
    answerDuration: 'Average response time: {time}',
    commonFriends: '{count, plural, =0 {No friends} one {One friend} other {# friends}} in common',
    itsyou: "That's you",
    nbReferrers: '{count, plural, =0 {No Sponsors} one {One Sponsor} other {# Sponsors}}',
    nbReferees: '{count, plural, =0 {No Sponsored Members} one {One Sponsored Member} other {# Sponsored Members}}',
    referred: 'Sponsored',
    alreadyReferred: 'Already sponsored',
    verified: 'Member since {date}',
    pendingSponsorshipRequest: 'Sponsorship pending',
    noSponsor: 'Looking for Sponsors',
    proInfos: '{job}・{count, plural, =0 {reviews} one {review} other {# reviews}}',
    accessibility: {
      contact: 'Contact {name}',
      sponsor: 'Sponsor {name}',
      askSponsorship: 'Ask {name} to sponsor you',
      askReview: 'Ask {name} for a review',
      reviewAsked: 'Review requested from {name}',
    },
  },
};

export const t = ts18n.useTranslations('userCardView', texts);
export const commonFriendsT = ts18n.useTranslations('commonFriends', texts);
