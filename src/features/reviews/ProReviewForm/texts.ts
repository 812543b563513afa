import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileAddReviewScreen', {
  fr: {
    title: 'Comment avez-vous trouvé la prestation de {profileUsername}\u00a0?',
    namelessTitle: 'Comment avez-vous trouvé la prestation\u00a0?',
    rating: 'Votre avis (obligatoire)',
    comment: 'Votre commentaire (obligatoire)',
    placeholder: 'J’ai fait appel à {userName} pour…\nJ’ai été satisfait(e) de…',
    namelessPlaceholder: 'J’ai fait appel à ce professionnel pour…\nJ’ai été satisfait(e) de…',
    date: 'Date de la prestation (obligatoire)',
    confirm: 'Valider',
    delete: 'Supprimer',
  },
  en: {
    title: 'How would you rate the services of {profileUsername}?',
    namelessTitle: 'How would you rate the services?',
    rating: 'Your review (mandatory)',
    comment: 'Your comment (mandatory)',
    placeholder: 'I hired {userName} for…\nI was satisfied with…',
    namelessPlaceholder: 'I hired this professional for…\nI was satisfied with…',
    date: 'Date of service (required)',
    confirm: 'Confirm',
    delete: 'Delete',
  },
});

export const monthYearT = ts18n.useTranslations('bottomSheetBookingNotAvailable', {
  fr: {
    confirm: 'Valider',
    previousYear: 'Année précédente',
    nextYear: 'Année suivante',
  },
  en: {
    confirm: 'Confirm',
    previousYear: 'Previous year',
    nextYear: 'Next year',
  },
});
