import { ts18n } from '@/i18n/ts18n';

/** The list and the map word their count, their prices and their save button alike. */
export const resultsT = ts18n.useTranslations('searchClassifiedListScreen', {
  fr: {
    searchPlaceholder: 'Que recherchez-vous\u00a0?',
    result: '{count, plural, =0 {Aucun résultat} one {# résultat} other {#{prefix} résultats}}',
    emptySubtitle: 'Aucun résultat',
    emptyDescription: 'Vous pouvez essayer avec un autre mot clef ou modifiez quelques filtres',
    saveSearch: 'Sauvegarder la recherche',
    endList: 'J’ai vérifié, c’est bien la fin \n de la liste pour cette recherche\u00a0!',
    newSearch: 'Nouvelle recherche',
    displayMap: 'Afficher la carte',
    classifiedCard: {
      vacations_rental: {
        priceTotalNight: '<b>{price}</b> · {nights, plural, one {# nuit} other {# nuits}}',
        pricePerNight: 'Dès <b>{price}</b> / nuit',
      },
    },
  },
  en: {
    searchPlaceholder: 'What are you looking for?',
    result: '{count, plural, =0 {No results} one {# result} other {#{prefix} results}}',
    emptySubtitle: 'No results',
    emptyDescription: 'No ads match your search. To find better results, broaden your search.',
    saveSearch: 'Save search',
    endList: 'We checked, and this is the end \n of the list for this search!',
    newSearch: 'New search',
    displayMap: 'Display map',
    classifiedCard: {
      vacations_rental: {
        priceTotalNight: '<b>{price}</b> · {nights, plural, one {# night} other {# nights}}',
        pricePerNight: 'From <b>{price}</b> per night',
      },
    },
  },
});
