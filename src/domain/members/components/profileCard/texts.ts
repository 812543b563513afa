/*
 * Registers the French and English wording of the profile cards under `ProfileCard` and exports
 * the result as `t`. Both languages hold the same keys, and the counted texts choose their form
 * from `count`.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ProfileCard', {
  fr: {
    commonFriends: '{count, plural, =0 {Aucun proche} one {<b>#</b> proche} other {<b>#</b> proches}} en commun',
    sponsors: 'Parrains',
    reviews: '{count, plural, =0 {Aucun avis} other {# avis}}',
    yearOfRegistration: 'Inscription',
    accessibility: {
      verified: 'Profil vérifié',
    },
  },
  en: {
    commonFriends: '{count, plural, =0 {No friends} one {<b>#</b> friend} other {<b>#</b> friends}} in common',
    sponsors: 'Sponsors',
    reviews: '{count, plural, =0 {No reviews} other {# reviews}}',
    yearOfRegistration: 'Sign up',
    accessibility: {
      verified: 'Verified profile',
    },
  },
});
