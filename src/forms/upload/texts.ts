import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('fileUploadInput', {
  fr: { picture: 'Image choisie', remove: 'Supprimer l’image' },
  en: { picture: 'Chosen picture', remove: 'Remove the picture' },
});
