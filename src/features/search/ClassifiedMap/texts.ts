import { ts18n } from '@/i18n/ts18n';

/** The count, the price of a stay and the save button are worded in `resultsT`. */
export const t = ts18n.useTranslations('classifiedMapScreen', {
  fr: {
    locationPlaceholder: 'Localisation',
    datesPlaceholder: 'Arrivée → Départ',
    noResults: 'Aucun résultat',
    noResultsMessage: 'Déplacez-vous sur la carte pour découvrir d’autres annonces ou modifiez vos filtres.',
    editFilters: 'Modifier les filtres',
    addDates: '<a><u>Ajoutez vos dates</u></a> pour obtenir le prix du séjour et accéder aux offres spéciales',
    otherNearbyRentals: 'Autres locations proches de votre <b>localisation</b>',
    discoverMoreRentals: 'Découvrir plus de locations',
    noResultsMoveMap:
      'Aucun résultat, déplacez-vous sur la carte pour découvrir d’autres annonces ou modifiez quelques filtres.',
  },
  en: {
    locationPlaceholder: 'Location',
    datesPlaceholder: 'Arrival → Departure',
    noResults: 'No results',
    noResultsMessage: 'Move around the map to discover other results, or adjust your filters.',
    editFilters: 'Edit filters',
    addDates: '<a>Add your dates</a> to get the price of your trip',
    otherNearbyRentals: 'Other rentals near your <b>location</b>',
    discoverMoreRentals: 'Discover more rentals',
    noResultsMoveMap: 'No results, move around the map to discover other ads or adjust some filters.',
  },
});

export const inputsT = ts18n.useTranslations('locationAndDatesInputs', {
  fr: {
    custom: 'Zone de la carte',
    everywhere: 'Partout',
    locationAccessibilityLabel: 'Lieu du séjour',
    datesAccessibilityLabel: 'Dates du séjour',
  },
  en: {
    custom: 'Map area',
    everywhere: 'Everywhere',
    locationAccessibilityLabel: 'Place of the stay',
    datesAccessibilityLabel: 'Dates of the stay',
  },
});

export const cardT = ts18n.useTranslations('classifiedMapCardView', {
  fr: {
    pricePerNight: 'Dès <b>{price}</b> / nuit',
    nbNights: '• {nbNights, plural, =1 {1 nuit} other {# nuits}}',
  },
  en: {
    pricePerNight: 'From <b>{price}</b> per night',
    nbNights: '• {nbNights, plural, =1 {1 night} other {# nights}}',
  },
});
