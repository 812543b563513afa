import { ts18n } from '@/i18n/ts18n';

export const cameraModalT = ts18n.useTranslations('cameraModal', {
  fr: {
    title: 'Ajouter des photos',
    library: 'À partir de la bibliothèque',
    camera: 'Prendre une photo',
    tipsCard: { title: 'Maximisez vos chances avec des photos de haute qualité.', link: 'Découvrez nos conseils' },
  },
  en: {
    title: 'Add photos',
    library: 'From the photo library',
    camera: 'Take a picture',
    tipsCard: { title: 'Maximize your chances with high-quality photos', link: 'Discover our tips' },
  },
});

export const cameraT = ts18n.useTranslations('camera', {
  fr: {
    maxPhotoTaken: 'Vous avez déjà ajouté vos {count, plural, =0 {# photos} one {# photo} other {# photos}}',
    leaveTitle: 'Quitter l’ajout de photos\u00a0?',
    leaveDescription: 'En confirmant, vous supprimez vos modifications de photos.',
    leaveConfirmButton: 'Confirmer',
    leaveCancelButton: 'Annuler',
    buttons: {
      close: 'Fermer',
      validate: 'Valider',
      library: 'Ouvrir la bibliothèque',
      shutter: 'Prendre la photo',
      swap: 'Changer d’appareil photo',
      remove: 'Retirer cette photo',
    },
  },
  en: {
    maxPhotoTaken: "You can't use more than {count, plural, =0 {# photos} one {# photo} other {# photos}}",
    leaveTitle: 'Quit adding photos?',
    leaveDescription: 'By confirming, your changes will be deleted.',
    leaveConfirmButton: 'Confirm',
    leaveCancelButton: 'Cancel',
    buttons: {
      close: 'Close',
      validate: 'Confirm',
      library: 'Open the library',
      shutter: 'Take the picture',
      swap: 'Switch camera',
      remove: 'Remove this photo',
    },
  },
});
