/*
 * Holds the French and English texts of the ad list, and those shared by its cards and options
 * sheet, each set behind its own lookup function. Other modules name these keys as plain strings,
 * in the sections of the rows and in the `i18nKey` of the options, so a renamed key has to change
 * there and in both languages.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The section titles take the number of ads as `count`: two drafts give 'Vos brouillons (2)'.
 */
export const t = ts18n.useTranslations('myClassifiedsScreen', {
  fr: {
    title: {
      mine: 'Vos annonces',
    },
    empty: 'Pas encore d’annonces',
    emptydesc: 'Vous pourrez gérer, modifier et visualiser vos futures annonces ici',
    createad: 'Créer une nouvelle annonce',
    sections: {
      yourClassified: 'Vos annonces ({count})',
      yourDraft: 'Vos brouillons ({count})',
      yourRemovedClassified: 'Vos archives ({count})',
    },
  },
  en: {
    title: {
      mine: 'Your ads',
    },
    empty: 'No ads yet',
    emptydesc: 'You can manage, modify, and view your ads here',
    createad: 'Create a new ad',
    sections: {
      yourClassified: 'Your ads ({count})',
      yourDraft: 'Your drafts ({count})',
      yourRemovedClassified: 'Your removed ads ({count})',
    },
  },
});

export const cardT = ts18n.useTranslations('horizontalClassifiedCardView', {
  fr: {
    savedDraftLabel: 'Brouillon enregistré',
    options: 'Options de l’annonce',
    nbVisits: 'Visites\u00a0: {total}',
    nbMessages: 'Messages\u00a0: {total}',
    modalTitle: 'Que souhaitez-vous faire\u00a0?',
    publishClassified: 'Publier l’annonce',
    updateClassified: 'Modifier l’annonce',
    updateCalendarClassified: 'Mettre à jour votre calendrier',
    deleteClassified: 'Supprimer l’annonce',
    archiveClassified: 'Mettre l’annonce hors ligne',
    republishClassified: 'Republier l’annonce',
    classifiedStatus: {
      denied: 'Refusé',
      requestPayment: 'Attente paiement',
      paused: 'En pause',
    },
  },
  en: {
    savedDraftLabel: 'Saved draft',
    options: 'Ad options',
    nbVisits: 'Visits: {total}',
    nbMessages: 'Messages: {total}',
    modalTitle: 'What do you want to do?',
    publishClassified: 'Publish the ad',
    updateClassified: 'Update the ad',
    updateCalendarClassified: 'Update my calendar',
    deleteClassified: 'Remove the ad',
    archiveClassified: 'Archive the ad',
    republishClassified: 'Republish the ad',
    classifiedStatus: {
      denied: 'Declined',
      requestPayment: 'Pending payment',
      paused: 'Paused',
    },
  },
});
