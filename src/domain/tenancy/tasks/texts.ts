import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('tenancyMessages', {
  fr: {
    getProfileError: 'Une erreur est survenue lors de la récupération du Dossier Locataire de l’utilisateur',
    changeRecommendationVisibilityError:
      'Une erreur est survenue lors du changement de visibilité de la recommandation',
    deleteRecommendationSuccess: 'La recommandation a bien été supprimée',
    deleteRecommendationError: 'Une erreur est survenue lors de la suppression de la recommandation',
    recommendationRequested: 'Demande de recommandation envoyée',
    add_tenant: {
      success: 'Le locataire a bien été ajouté',
      error: 'Une erreur est survenue lors de l’ajout du locataire',
    },
    remove_tenant: {
      success: 'Le locataire a bien été supprimé',
      error: 'Une erreur est survenue lors de la suppression du locataire',
    },
    update_tenant: {
      error: 'Une erreur est survenue lors de la mise à jour des informations du locataire',
    },
    add_guarantor: {
      success: 'Le garant a bien été ajouté',
      error: 'Une erreur est survenue lors de l’ajout du garant',
    },
    remove_guarantor: {
      success: 'Le garant a bien été supprimé',
      error: 'Une erreur est survenue lors de la suppression du garant',
    },
    update_guarantor: {
      error: 'Une erreur est survenue lors de la mise à jour des informations du garant',
    },
    update_tenant_profile_relationship: {
      error: 'Une erreur est survenue lors de la mise à jour de la relation des locataires',
    },
    errors: {
      contact: 'Une erreur est survenue lors de l’envoi de votre message. Veuillez réessayer plus tard.',
      request_contacts: 'Une erreur est survenue lors de la récupération des locataires. Veuillez réessayer plus tard.',
      put_classified_status:
        'Une erreur est survenue lors de la mise à jour de votre annonce. Veuillez réessayer plus tard.',
      noTenantFee: 'Une erreur est survenue lors de la récupération de la réservation. Veuillez réessayer plus tard.',
      save_payer: 'Votre choix n’a pas pu être enregistré. Veuillez réessayer.',
    },
  },
  en: {
    getProfileError: "An error occurred when retrieving the user's tenant file",
    changeRecommendationVisibilityError: "An error occurred when changing the recommendation's visibility",
    deleteRecommendationSuccess: 'The recommendation has been deleted',
    deleteRecommendationError: 'An error occurred when deleting the recommendation',
    recommendationRequested: 'Recommendation request sent',
    add_tenant: {
      success: 'The tenant has been added',
      error: 'An error has occurred while adding a tenant',
    },
    remove_tenant: {
      success: 'The tenant has been deleted',
      error: 'An error occurred while deleting the tenant',
    },
    update_tenant: {
      error: 'An error occurred while updating tenant information.',
    },
    add_guarantor: {
      success: 'The guarantor has been added',
      error: 'An error occurred while adding the guarantor',
    },
    remove_guarantor: {
      success: 'The guarantor has been removed',
      error: 'An error occurred while deleting the guarantor',
    },
    update_guarantor: {
      error: "An error occurred while updating the guarantor's information",
    },
    update_tenant_profile_relationship: {
      error: 'An error occurred while updating the tenant relationship',
    },
    errors: {
      contact: 'An error occurred while sending your message. Please try again later.',
      request_contacts: 'An error occurred while retrieving tenants. Please try again later.',
      put_classified_status: 'An error occurred while updating your ad. Please try again later.',
      noTenantFee: 'An error occurred while retrieving the reservation. Please try again later.',
      save_payer: 'Your choice could not be saved. Please try again.',
    },
  },
});
