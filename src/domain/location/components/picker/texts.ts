import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ComponentMap', {
  fr: {
    title: 'Où cherchez-vous',
    searchPlaceholder: 'Ville, code postal, pays…',
    everywhere: 'Partout',
    recentLocation: 'Localisations récentes',
    suggestions: 'Suggestions',
    submit: 'Valider la localisation',
    emptyState: {
      title: 'Aucun résultat pour “{searchText}”',
      subtitle: 'Vous pouvez essayer avec une autre localisation.',
    },
    error: {
      default: 'Une erreur est survenue',
      permissionDenied:
        'Nous n’avons pas l’autorisation pour accéder à votre localisation. Veuillez vous rendre dans les paramètres de votre smartphone pour modifier ce choix.',
      positionUnavailable: 'Votre localisation n’existe pas. Veuillez réessayer.',
      timeout: 'La recherche de votre localisation prend trop de temps. Veuillez réessayer plus tard.',
    },
    helpWithPreciseLocation:
      'Aidez les futurs locataires à se projeter en indiquant une adresse la plus précise possible. L’adresse complète ne sera communiquée aux locataires qu’après la réservation.',
    preciseLocation: {
      infocard: {
        title: 'Nous n’afficherons qu’un emplacement approximatif de votre location.',
        text: 'L’adresse complète ne sera communiquée aux locataires qu’après la réservation.',
      },
    },
  },
  en: {
    title: 'Where do you want to search?',
    searchPlaceholder: 'City, zip/post code, country',
    everywhere: 'Everywhere',
    recentLocation: 'Recent locations',
    suggestions: 'Suggestions',
    submit: 'Validate location',
    emptyState: {
      title: 'No results for “{searchText}”',
      subtitle: 'You can try a different location.',
    },
    error: {
      default: 'An error has occurred',
      permissionDenied:
        'Your location is not authorized for access. Please go to the settings on your smartphone to edit this choice.',
      positionUnavailable: 'Your current location is not available.',
      timeout: 'It is taking too long to find your location. Please try again later.',
    },
    helpWithPreciseLocation:
      'Help future guests to plan ahead by providing as precise an address as possible. The complete address will only be communicated to guests after the reservation has been made.',
    preciseLocation: {
      infocard: {
        title: 'We will only display an approximate location of your rental.',
        text: 'The complete address will only be communicated to guests after booking.',
      },
    },
  },
});

export const mapModalT = ts18n.useTranslations('mapModal', {
  fr: {
    searchPlaceholder: 'Entrez un nom de rue',
    vacationsRentalSearchPlaceholder: 'Ex\u00a0: 27 rue des Tilleuls 69003 Lyon',
  },
  en: {
    searchPlaceholder: 'Enter street name',
    vacationsRentalSearchPlaceholder: 'Ex: 27 rue des Tilleuls 69003 Lyon',
  },
});

export const recentLocationT = ts18n.useTranslations('RecentLocationListItem', {
  fr: { km: '{value} km' },
  en: { km: '{value} km' },
});
