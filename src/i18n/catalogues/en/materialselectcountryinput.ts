export const materialselectcountryinput = {
  cancel: 'Cancel',
  countryWithCode: '{countryName} ({countryCode})',
  searchPlaceholderCountry: 'Search for a country',
  searchPlaceholderPhone: 'Search for a country code',
};
