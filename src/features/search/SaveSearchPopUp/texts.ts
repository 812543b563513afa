import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('saveSearchPopUp', {
  fr: {
    save: 'Sauvegarder la recherche',
    searchName: 'Nom de la recherche',
    hasTooManyResults:
      'Cette recherche est très populaire\u00a0! L’alerte sera désactivée par défaut pour limiter la réception d’un trop grand nombre d’alertes. Nous vous conseillons d’affiner votre recherche à l’aide de nos filtres.',
    validationTitle: 'Recherche sauvegardée\u00a0!',
    validationText: 'Vous recevrez une alerte pour les annonces correspondant à vos critères.',
  },
  en: {
    save: 'Save your search',
    searchName: 'Search name',
    hasTooManyResults:
      'This search is very popular! The alert will be deactivated by default to limit the number of alerts received. We advise you to refine your search using the filters.',
    validationTitle: 'Search saved!',
    validationText: 'You will receive an alert for related ads.',
  },
});

export const successT = ts18n.useTranslations('SaveSearchPopUpSuccess', {
  fr: {
    alertSaved: 'Votre alerte est créée\u00a0! Les nouvelles annonces vous seront envoyées à',
    alertSavedWithoutMail: 'Votre recherche est sauvegardée\u00a0! Elle est trop populaire pour une alerte par e-mail.',
    updateMail: 'Modifier mon adresse e-mail',
  },
  en: {
    alertSaved: 'Your alert is saved! New ads will be sent to',
    alertSavedWithoutMail: 'Your search is saved! It is too popular for an email alert.',
    updateMail: 'Change my email address',
  },
});
