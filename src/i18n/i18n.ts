import { createInstance } from 'i18next';
import { isInternalFlavor } from '@/core/flavour';
import { buildSettings } from '@/platform/settings/buildSettings';
import { loadEnglishTranslations, loadFrenchTranslations } from './globalCatalogues';
import { icuFormat } from './icuFormat';
import { getLanguageFromLocale, PSEUDO_LOCALE } from './locales';
import { pseudoLocale } from './pseudoLocale';

/** The translation runtime, ready once this module has loaded. Its `language` is "fr", "en-GB", "en-US" or "fr-PSEUDO". */
export const i18n = createInstance().use(icuFormat);

if (isInternalFlavor()) i18n.use(pseudoLocale);

void i18n.init({
  lng: 'fr',
  resources: {
    // Every other language reads its base language, then French.
    fr: loadFrenchTranslations(),
    en: loadEnglishTranslations(),
    // The runtime lower-cases the code of a language that has no texts of its own.
    [PSEUDO_LOCALE]: loadFrenchTranslations(),
  },
  fallbackLng: 'fr',
  initAsync: false,
  postProcess: ['pseudo'],
  debug: buildSettings.I18N_DEBUG === 'true',
});

/** "fr" or "en". @public */
export const getCurrentLanguage = () => getLanguageFromLocale(i18n.language) as 'fr' | 'en';
