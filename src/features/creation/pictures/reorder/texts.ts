/*
 * Declares the French and English texts of the reorder page, the picture editor and the picture
 * options, each as a translation function for its own namespace. Callers name a text by its dotted
 * path, so the two languages must keep the same keys and placeholders.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The warning sheet builds its paths from erroredPictures or uploadingPictures, so both need the
 * same four keys. In each, "continue" labels the button that stays on the page and "cancel" the
 * one that leaves. The plural puts the number in place of #: a count of 1 gives "1 photo loading",
 * and 3 gives "3 photos loading".
 */
export const reorderT = ts18n.useTranslations('pictureReorder', {
  fr: {
    title: 'Modification de vos photos',
    validate: 'Valider',
    add: 'Ajouter',
    picture: 'Photo {position}',
    options: 'Options de la photo',
    bottomSheet: {
      erroredPictures: {
        title: 'Photos en erreur',
        description:
          'Certaines photos comportent des erreurs et ne seront pas affichées sur votre annonce. Avant de continuer, nous vous conseillons de les remplacer.',
        continue: 'Remplacer des photos',
        cancel: 'Continuer quand même',
      },
      uploadingPictures: {
        title: '{count, plural, one {# photo en cours de chargement} other {# photos en cours de chargement}}',
        description:
          'Attention en quittant cette fenêtre les photos en cours de chargement ne seront pas ajoutées à votre annonce.',
        continue: 'Attendre la fin du chargement',
        cancel: 'Fermer quand même',
      },
    },
  },
  en: {
    title: 'Edit your photos',
    validate: 'Confirm',
    add: 'Add',
    picture: 'Photo {position}',
    options: 'Photo options',
    bottomSheet: {
      erroredPictures: {
        title: 'Photo errors',
        description:
          'Some photos contain errors and will not be displayed on your ad. Before continuing, we advise you to replace them.',
        continue: 'Replace photos',
        cancel: 'Continue anyway',
      },
      uploadingPictures: {
        title: '{count, plural, one {# photo loading} other {# photos loading}}',
        description:
          'Warning: when you exit this window, photos currently being uploaded will not be added to your ad.',
        continue: 'Wait for loading to complete',
        cancel: 'Close anyway',
      },
    },
  },
});

export const editorT = ts18n.useTranslations('editPictureModal', {
  fr: {
    title: 'Modification de votre photo',
    actions: {
      rotate: 'Pivoter',
      replace: 'Remplacer',
      delete: 'Supprimer',
    },
    deleteModal: {
      title: 'Supprimer cette photo\u00a0?',
      description: 'Ceci supprimera définitivement la photo de votre annonce',
      confirm: 'Valider',
      cancel: 'Annuler',
    },
  },
  en: {
    title: 'Edit your photo',
    actions: {
      rotate: 'Rotate',
      replace: 'Replace',
      delete: 'Delete',
    },
    deleteModal: {
      title: 'Delete this photo?',
      description: 'This photo will permanently be removed from your ad',
      confirm: 'Confirm',
      cancel: 'Cancel',
    },
  },
});

/**
 * Shared by the options sheet, where these are visible entries, and by the tiles, where
 * editPicture and delete are the accessibility labels of icon buttons. A new wording has to suit
 * both.
 */
export const optionsT = ts18n.useTranslations('pictureOptionsModal', {
  fr: {
    setAsCover: 'Définir comme couverture',
    editPicture: 'Éditer la photo',
    delete: 'Supprimer',
  },
  en: {
    setAsCover: 'Set as cover photo',
    editPicture: 'Edit photo',
    delete: 'Delete',
  },
});
