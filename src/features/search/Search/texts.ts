/*
 * Holds the French and English wording of the search screen in four dictionaries, each under its
 * own namespace and exported as its own translate function. Within a dictionary both languages
 * carry the same keys, so a new text belongs in both.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The no-break space in the French placeholder keeps the question mark from wrapping onto a line
 * by itself.
 */
export const t = ts18n.useTranslations('searchScreen', {
  fr: {
    allCategories: 'Toutes catégories',
    emptyDescription: 'Trouvez les annonces qui vous correspondent et démarrez votre recherche',
    emptyTitle: 'Immobilier, location de vacances, babysitting, mobilier & déco, services… ',
    recentSearch: 'Recherches récentes',
    savedSearch: 'Recherches sauvegardées',
    searchButton: 'Rechercher',
    searchPlaceholder: 'Que recherchez-vous\u00a0?',
    suggestedSearch: 'Suggestions',
  },
  en: {
    allCategories: 'All categories',
    emptyDescription: 'Find ads which match your needs and start searching',
    emptyTitle: 'Real estate, vacation rentals, babysitting, furniture & decoration, services',
    recentSearch: 'Recent Searches',
    savedSearch: 'Saved Searches',
    searchButton: 'Search',
    searchPlaceholder: 'What are you looking for?',
    suggestedSearch: 'Suggestions',
  },
});

/**
 * The name slot is filled at the call: with Lyon, the options text reads “Options for Lyon”.
 */
export const savedT = ts18n.useTranslations('savedSearchListItem', {
  fr: {
    allCategories: 'Toutes catégories',
    custom: 'Zone de la carte',
    anywhere: 'Partout',
    options: 'Options de {name}',
  },
  en: { allCategories: 'All categories', custom: 'Map area', anywhere: 'Anywhere', options: 'Options for {name}' },
});

export const recentT = ts18n.useTranslations('recentSearchListItem', {
  fr: { allCategories: 'Toutes catégories', anywhere: 'Partout', delete: 'Supprimer {name}' },
  en: { allCategories: 'All categories', anywhere: 'Anywhere', delete: 'Delete {name}' },
});

/**
 * The b and a pairs mark off the query and the category in both languages, so each translation
 * must keep them and both slots.
 */
export const suggestedT = ts18n.useTranslations('suggestedSearchListItem', {
  fr: { title: '<b>{searchQuery}</b> dans <a>{category}</a>' },
  en: { title: '<b>{searchQuery}</b> in <a>{category}</a>' },
});
