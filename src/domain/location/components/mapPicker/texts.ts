/*
 * Registers three groups of French and English texts and exports a lookup function for each. The
 * calls run once, when the module loads, not inside a component. Within a group both languages
 * have the same keys, so a key that is added, renamed or removed in one has to follow in the
 * other.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * Callers name these keys literally, so their spelling has to stay the same here and there.
 */
export const t = ts18n.useTranslations('MapModalDeprecated', {
  fr: {
    erase: 'Effacer la localisation',
    defaultaddressplaceholder: 'Valider cette localisation',
    googleplacesplacehodlerCrea: 'Adresse, ville, code postal…',
  },
  en: {
    erase: 'Clear the location',
    defaultaddressplaceholder: 'Use this location',
    googleplacesplacehodlerCrea: 'Address, city, postcode…',
  },
});

/**
 * The messages are nested under `error`: three named causes, and `default` beside them.
 */
export const suggestionViewT = ts18n.useTranslations('AutoCompleteSuggestionView', {
  fr: {
    error: {
      permissionDenied:
        'L’accès à votre localisation n’est pas autorisé. Nous vous invitons à aller dans les réglages de votre téléphone pour modifier ce choix.',
      positionUnavailable: 'Votre position actuelle n’est pas disponible.',
      timeout: 'Nous ne parvenons pas à accéder à votre géolocalisation, veuillez réessayer plus tard.',
      default: 'Une erreur est survenue',
    },
  },
  en: {
    error: {
      permissionDenied:
        'Your location is not authorized for access. Please go to the settings on your smartphone to edit this choice.',
      positionUnavailable: 'Your current location is not available.',
      timeout: 'It is taking too long to find your location. Please try again later.',
      default: 'An error has occurred',
    },
  },
});

/**
 * `geolocation` is the label of the row `GeolocationInfoItem`.
 */
export const autoCompleteSuggestionT = ts18n.useTranslations('AutoCompleteSuggestion', {
  fr: {
    recentSearch: 'Recherches récentes',
    suggestedSearch: 'Suggestions',
    nosuggestion: 'Aucune suggestion',
    yourHome: 'Votre domicile',
    geolocation: 'Utiliser ma localisation',
  },
  en: {
    recentSearch: 'Recent searches',
    suggestedSearch: 'Suggestions',
    nosuggestion: 'No suggestions',
    yourHome: 'Home',
    geolocation: 'Use my current location',
  },
});
