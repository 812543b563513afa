import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ProfilDetailsConfirmPopUp', {
  fr: {
    title: 'Confirmation de la modification',
    description: 'Lorsque vous modifiez votre nom et/ou prénom, vous repassez automatiquement en validation.',
    confirm: 'Confirmer la modification',
    cancel: 'Annuler',
  },
  en: {
    title: 'Confirm the change',
    description: 'When you change your first or last name, your account automatically goes back to validation.',
    confirm: 'Confirm change',
    cancel: 'Cancel',
  },
});
