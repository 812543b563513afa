export const materialselectcountryinput = {
  fr: {
    cancel: 'Annuler',
    countryWithCode: '{countryName} ({countryCode})',
    searchPlaceholderCountry: 'Rechercher un pays',
    searchPlaceholderPhone: 'Rechercher un indicatif pays',
  },
  en: {
    cancel: 'Cancel',
    countryWithCode: '{countryName} ({countryCode})',
    searchPlaceholderCountry: 'Search for a country',
    searchPlaceholderPhone: 'Search for a country code',
  },
};
