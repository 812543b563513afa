/*
 * Holds the French and English wording of the confirmation shown after a message to an owner. The
 * screen picks between two button labels and adds the noTenantProfile texts when the tenant
 * profile is missing or a draft.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The placeholder is firstname, all lower case, and the screen passes a property spelled the same
 * way; change both together. It receives an empty string when no owner is known, so the sentence
 * must still read acceptably without a name.
 */
export const t = ts18n.useTranslations('classifiedTenantFeeContactSuccessScreen', {
  fr: {
    title: 'Votre message a été envoyé\u00a0!',
    notice:
      'Vous serez prévenu quand {firstname} aura répondu. Pensez à compléter votre Dossier Locataire pour augmenter vos chances d’être sélectionné.',
    tips: {
      title: 'N’oubliez pas votre Dossier Locataire',
      description: 'Augmentez vos chances d’être choisi par le propriétaire en complétant votre Dossier Locataire.',
    },
    noTenantProfile: {
      title: 'Votre Dossier Locataire est à compléter',
      description: 'Renseignez vos informations pour trouver rapidement votre logement.',
    },
    buttons: {
      back: 'Retour à l’accueil',
      fillTenantProfile: 'Compléter votre Dossier Locataire',
      goToTenantProfile: 'Voir mon Dossier Locataire',
    },
  },
  en: {
    title: 'Your message has been sent!',
    notice:
      'You will be notified when {firstname} has responded. Make sure you have completed your Tenant File to increase your chances of being selected.',
    tips: {
      title: "Don't forget your Tenant File",
      description: 'Increase your chances of being selected by the owner by completing your Tenant File.',
    },
    noTenantProfile: {
      title: 'Your Tenant File requires additional information',
      description: 'Fill in your details to find your accommodation quickly.',
    },
    buttons: {
      back: 'Back to home page',
      fillTenantProfile: 'Complete your Tenant File',
      goToTenantProfile: 'Go to my Tenant File',
    },
  },
});
