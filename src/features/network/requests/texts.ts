/*
 * Holds the French and English wording of a received request and its answers.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * French agrees with the reader's `gender`, `other` taking the masculine form; English ignores
 * that value.
 */
export const t = ts18n.useTranslations('sponsorshipToConfirmListItem', {
  fr: {
    sponsor: 'Parrainer',
    sponsorBack: 'Parrainer en retour',
    ignore: 'Ignorer',
    relationship:
      'vous a {gender, select, female {parrainée} male {parrainé} other {parrainé}} en indiquant “{relationship}”',
  },
  en: {
    sponsor: 'Sponsor',
    sponsorBack: 'Sponsor in return',
    ignore: 'Ignore',
    relationship: 'has sponsored you by indicating "{relationship}"',
  },
});
