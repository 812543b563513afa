/*
 * Registers the French and English wording of the member badges, and the name shown for a former
 * member. Both languages must hold the same keys.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * ICU messages: `gender` picks the branch, so "female" gives "Postulante" for `applicant` in
 * French. `other` is mandatory in a select and catches each value that is neither "female" nor
 * "male", so an unknown gender still gets a text.
 */
export const t = ts18n.useTranslations('badge', {
  fr: {
    applicant: '{gender, select, female {Postulante} male {Postulant} other {Postulant}}',
    beginner: '{gender, select, female {Débutante} male {Débutant} other {Débutant}}',
    prince: '{gender, select, female {Princesse} male {Prince} other {Prince}}',
    confirmed: '{gender, select, female {Confirmée} male {Confirmé} other {Confirmé}}',
    captain: '{gender, select, female {Capitaine} male {Capitaine} other {Capitaine}}',
    ambassador: '{gender, select, female {Ambassadrice} male {Ambassadeur} other {Ambassadeur}}',
  },
  en: {
    applicant: '{gender, select, female {Applicant} male {Applicant} other {Applicant}}',
    beginner: '{gender, select, female {Beginner} male {Beginner} other {Beginner}}',
    prince: '{gender, select, female {Princess} male {Prince} other {Prince}}',
    confirmed: '{gender, select, female {Intermediate} male {Intermediate} other {Intermediate}}',
    captain: '{gender, select, female {Captain} male {Captain} other {Captain}}',
    ambassador: '{gender, select, female {Ambassador} male {Ambassador} other {Ambassador}}',
  },
});

export const nameT = ts18n.useTranslations('memberName', {
  fr: { former: 'Ancien membre' },
  en: { former: 'Former member' },
});
