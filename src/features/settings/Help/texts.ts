/*
 * Holds the French and English wording of the help menu.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('helpScreen', {
  fr: {
    title: 'Aide et contact',
    contactus: 'Contacter Quorvel',
    howtToTenantPack: 'Comment devenir locataire prioritaire\u00a0?',
    howToRent: 'Comment louer sa location saisonnière\u00a0?',
    howToFind: 'Comment trouver ses parrains\u00a0?',
    rentingGuide: 'Guide locations saisonnières',
    discoverProProfile: 'Découvrez les Profils Pro',
    frequentlyaskedquestions: 'Autres questions fréquentes',
  },
  en: {
    title: 'Help / Contact Us',
    contactus: 'Contact Quorvel',
    howtToTenantPack: 'How to become a Priority Tenant?',
    howToRent: 'How to rent your vacation property?',
    howToFind: 'How to find your Sponsors',
    rentingGuide: 'Guide to vacation rentals',
    discoverProProfile: 'Discover the Pro Profiles',
    frequentlyaskedquestions: 'Frequently Asked Questions',
  },
});
