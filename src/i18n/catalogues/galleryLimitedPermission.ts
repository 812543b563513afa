export const galleryLimitedPermission = {
  fr: {
    title: 'Quorvel souhaite accéder à vos photos.',
    message: 'En ajoutant des photos, vous augmentez considérablement l’intérêt de votre annonce.',
    button1: 'Conserver la sélection active',
    button2: 'Sélectionner plus de photos',
    button3: 'Accorder l’accès à toutes vos photos',
  },
  en: {
    title: 'Quorvel would like access to your photos.',
    message: 'By adding photos, you will considerably increase interest in your ad.',
    button1: 'Keep active selection',
    button2: 'Select more photos',
    button3: 'Grant access to all photos',
  },
};
