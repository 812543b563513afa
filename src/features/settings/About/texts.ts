/*
 * Gives the About screen its French and English texts; both languages hold the same four keys.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('aboutScreen', {
  fr: {
    title: 'À propos',
    legalNotice: 'Mentions légales',
    cgu: 'Conditions générales d’utilisation',
    policy: 'Politique de confidentialité',
  },
  en: {
    title: 'About',
    legalNotice: 'Legal notices',
    cgu: 'Terms of use',
    policy: 'Privacy policy',
  },
});
