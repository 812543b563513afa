export const galleryLimitedPermission = {
  title: 'Quorvel souhaite accéder à vos photos.',
  message: 'En ajoutant des photos, vous augmentez considérablement l’intérêt de votre annonce.',
  button1: 'Conserver la sélection active',
  button2: 'Sélectionner plus de photos',
  button3: 'Accorder l’accès à toutes vos photos',
};
