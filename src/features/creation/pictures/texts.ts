/*
 * Declares the French and English texts about the number and formats of pictures, and those of the
 * picture preview.
 */
import { ts18n } from '@/i18n/ts18n';

export const picturesCardT = ts18n.useTranslations('picturesCardInput', {
  fr: {
    picturesAvailableCount: 'Vous disposez de {count} photos gratuites',
    uploadErrorTitle: 'Le type d’une des photos n’est pas supporté.',
    uploadErrorMessage: 'Assurez-vous de sélectionner des photos au format JPEG, PNG ou HEIC.',
  },
  en: {
    picturesAvailableCount: 'You have {count} free photos at your disposal',
    uploadErrorTitle: 'One of the photo types is not supported.',
    uploadErrorMessage: 'Be sure to select photos in JPEG, PNG or HEIC format.',
  },
});

/**
 * The exact case =0 wins over the plural categories: 0 gives "+0 photos" in English but "+0 photo"
 * in French. The mainPicture text also labels the cover's star in the reorder grid.
 */
export const previewT = ts18n.useTranslations('picturesPreview', {
  fr: {
    emptyListLabel: 'Ajouter',
    showMorePicture: '+{count, plural, =0 {# photo} one {# photo} other {# photos}}',
    mainPicture: 'Photo principale',
  },
  en: {
    emptyListLabel: 'Add',
    showMorePicture: '+{count, plural, =0 {# photos} one {# photo} other {# photos}}',
    mainPicture: 'Main photo',
  },
});
