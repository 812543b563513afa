import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('classifiedDeleteScreen', {
  fr: {
    title: 'Souhaitez-vous vraiment supprimer votre annonce\u00a0?',
    subtitle: 'En cliquant sur confirmer et supprimer votre annonce sera définitivement perdue',
    delete: 'Confirmer et supprimer',
    deleted: 'Annonce supprimée\u00a0!',
    validationText: 'Votre annonce a bien été supprimée.',
  },
  en: {
    title: 'Do you really want to delete your ad?',
    subtitle: 'Once you confirm, your ad will be lost for good',
    delete: 'Confirm and delete',
    deleted: 'Ad deleted!',
    validationText: 'Your ad has been deleted.',
  },
});
