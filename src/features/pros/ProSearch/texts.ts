import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proSearchScreen', {
  fr: {
    titlePro: 'Recherche Services & Pros',
    searchbar_placeholderPro: 'Quel Pro recherchez-vous\u00a0?',
    location: 'Localisation',
  },
  en: {
    titlePro: 'Search Services & Pros',
    searchbar_placeholderPro: 'Which Pro are you looking for?',
    location: 'Location',
  },
});

export const resultT = ts18n.useTranslations('ProProfileSearchResult', {
  fr: {
    emptyTitle: 'Aucun Profil Pro ne correspond à votre recherche',
    resultTitle: '{nbItems, plural, =0 {# Professionnel} one {# Professionnel} other {# Professionnels}}',
  },
  en: {
    emptyTitle: 'No Pro Profiles match your search',
    resultTitle: '{nbItems, plural, =0 {# Professionals} one {# Professional} other {# Professionals}}',
  },
});
