export const galleryLimitedPermission = {
  title: 'Quorvel would like access to your photos.',
  message: 'By adding photos, you will considerably increase interest in your ad.',
  button1: 'Keep active selection',
  button2: 'Select more photos',
  button3: 'Grant access to all photos',
};
