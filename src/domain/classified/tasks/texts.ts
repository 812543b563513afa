import { ts18n } from '@/i18n/ts18n';

export const bottomSheetPriceAlertT = ts18n.useTranslations('BottomSheetPriceAlert', {
  fr: {
    title: 'Alerte de prix',
    description: 'L’auteur de l’annonce sera averti de votre alerte et pourra vous contacter si ce prix lui convient.',
    create: 'Créer une alerte de prix',
    successMessage: 'Votre alerte de prix a été communiquée à l’auteur de l’annonce\u00a0!',
    errorNanValue: 'Votre alerte de prix doit être une valeur correcte',
    errorMinValue: 'Votre alerte de prix doit être supérieure à 0',
    errorMaxValue: 'Votre alerte de prix dépasse le prix de l’annonce',
  },
  en: {
    title: 'Price alert',
    description: 'The owner of the ad will be notified of your alert and will contact you if the price is accepted.',
    create: 'Create a price alert',
    successMessage: 'Your price alert has been sent to the owner!',
    errorNanValue: 'Your price alert must be a correct price',
    errorMinValue: 'Your price alert must be more than 0',
    errorMaxValue: 'Your price alert exceeds the price of the ad',
  },
});

export const unpublishT = ts18n.useTranslations('classifiedUnpublishScreen', {
  fr: {
    title: 'Mettre l’annonce hors ligne',
    options: {
      sellWithQVL: 'Vendu / réservé grâce à QVL',
      sellWithoutQVL: 'Vendu / réservé hors de QVL',
      pause: 'En pause pour le moment',
      other: 'Autre',
    },
    unpublishReason: 'Précisez votre raison',
    unpublish: 'Mettre l’annonce hors ligne',
    unpublished: 'Annonce archivée\u00a0!',
    validationText: 'Votre annonce a bien été archivée, retrouvez-la dans vos annonces, rubrique “Vos archives”.',
  },
  en: {
    title: 'Remove your ad',
    options: {
      sellWithQVL: 'Sold or reserved thanks to Quorvel',
      sellWithoutQVL: 'Sold or reserved outside Quorvel',
      pause: 'Paused for the moment',
      other: 'Other',
    },
    unpublishReason: 'Please specify your reason',
    unpublish: 'Remove the ad',
    unpublished: 'Ad removed!',
    validationText: 'Your ad has been removed! You can still edit or republish from the “Your ads” menu.',
  },
});

export const brochureRequestT = ts18n.useTranslations('brochureRequest', {
  fr: { failed: 'Votre demande de brochure n’a pas été envoyée' },
  en: { failed: 'Your brochure request has not been sent' },
});
