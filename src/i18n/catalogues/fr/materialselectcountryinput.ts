export const materialselectcountryinput = {
  cancel: 'Annuler',
  countryWithCode: '{countryName} ({countryCode})',
  searchPlaceholderCountry: 'Rechercher un pays',
  searchPlaceholderPhone: 'Rechercher un indicatif pays',
};
