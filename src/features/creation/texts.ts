import { ts18n } from '@/i18n/ts18n';

// The summary's title comes with its destination.
export const t = ts18n.useTranslations('classifiedCreationFlow', {
  fr: {
    classifiedDetails: 'Décrivez votre annonce',
    classifiedComplementaryMore: 'Dites-nous en plus',
    classifiedComplementaryVisibility: 'Gérez la visibilité',
    classifiedContactDetails: 'Précisez vos coordonnées',
    classifiedPreview: 'Aperçu de l’annonce',
    classifiedPreviewButton: 'Aperçu',
    classifiedFinalize: 'Finaliser',
    submit: 'Publier l’annonce',
    update: 'Mettre à jour',
    next: 'Suivant',
    skip: 'Suivant',
    classifiedPayment: 'Paiement',
    conditionsDescription:
      'En publiant votre annonce, vous acceptez les <u id="conditions">conditions particulières</u> de Quorvel et les <u id="obligations">obligations légales</u>, et déclarez sur l’honneur les respecter.',
    errors: {
      savingError: 'Vos dernières modifications n’ont peut-être pas été enregistrées',
      undoingError: 'Vos modifications n’ont peut-être pas été annulées',
      creationError: 'Une erreur est survenue lors de la création de votre annonce',
      publishingError: 'Une erreur est survenue durant la publication de votre annonce. Veuillez réessayer.',
      publishingErrorField:
        '{count, plural, one {Le champ {field} n’est pas valide.} other {Les champs {field} ne sont pas valides.}} Veuillez corriger pour publier l’annonce.',
    },
  },
  en: {
    classifiedDetails: 'Describe your ad',
    classifiedComplementaryMore: 'Tell us more',
    classifiedComplementaryVisibility: 'Manage visibility',
    classifiedContactDetails: 'Specify your contact details',
    classifiedPreview: 'Preview ad',
    classifiedPreviewButton: 'Preview',
    classifiedFinalize: 'Finalize',
    submit: 'Publish ad',
    update: 'Update',
    next: 'Next',
    skip: 'Next',
    classifiedPayment: 'Payment',
    conditionsDescription:
      'By publishing your ad you accept the <u id="conditions">vacation rental terms and conditions</u> of Quorvel, the <u id="obligations">legal obligations</u>, and declare on your honor to comply with them.',
    errors: {
      savingError: 'Your last changes may not have been saved',
      undoingError: 'Your changes may not have been undone',
      creationError: 'An error occurred during the creation of your ad.',
      publishingError: 'An error occurred during the publication of your ad. Please try again.',
      publishingErrorField:
        '{count, plural, one {The field {field} is not valid.} other {The fields {field} are not valid.}} Please fix them to publish your classified.',
    },
  },
});
