/*
 * Holds the French and English wording of the directory's results and of the onboarding's way out.
 * Both sets use ICU plurals chosen by `count`.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The exact `=0` form wins over the plural categories; without it French would treat 0 as `one`
 * and print “Un parrain”.
 */
export const resultT = ts18n.useTranslations('directoryResultItem', {
  fr: {
    sponsors: '{count, plural, =0 {Aucun parrain} one {Un parrain} other {# parrains}}',
    maxSponsors: '{max}+ parrains',
    askForSponsorshipButton: 'Demander le parrainage',
  },
  en: {
    sponsors: '{count, plural, =0 {No Sponsors} one {# Sponsor} other {# Sponsors}}',
    maxSponsors: '{max}+ Sponsors',
    askForSponsorshipButton: 'Request Sponsorship',
  },
});

/**
 * `enabled` has no form for 0 because the section shows `disabled` when nobody has been asked.
 */
export const continueT = ts18n.useTranslations('continueSection', {
  fr: {
    continueButton: 'Continuer',
    details: {
      disabled: 'Faites des demandes de parrainage à vos proches pour profiter des avantages de notre communauté',
      enabled:
        '{count, plural, one {Félicitations pour votre première demande\u00a0!} other {Félicitations pour vos premières demandes\u00a0!}}',
    },
  },
  en: {
    continueButton: 'Continue',
    details: {
      disabled: 'Send Sponsorship requests to your friends and relatives to enjoy the benefits of our community',
      enabled:
        '{count, plural, one {Congratulations for sending your first Sponsorship request!} other {Congratulations for sending your first Sponsorship requests!}}',
    },
  },
});
