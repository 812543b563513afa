import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('onboardingPotentialSponsorsScreen', {
  fr: {
    title: '{count, plural, =0 {# membres trouvés} one {# membre trouvé} other {# membres trouvés}} parmi vos contacts',
    noContactMessage: 'Essayez de les retrouver grâce l’annuaire.',
    goToDirectoryButton: 'Rechercher',
  },
  en: {
    title: '{count, plural, =0 {# members found} one {# member found} other {# members found}} among your contacts',
    noContactMessage: 'Try to find them through our Member Directory.',
    goToDirectoryButton: 'Search',
  },
});
