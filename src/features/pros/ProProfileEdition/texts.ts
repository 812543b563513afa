/*
 * Holds the French and English wording of the form where a member edits their Pro profile,
 * registered under one namespace and read through the `t` that comes back. Both languages carry
 * the same tree of keys, so a text added, renamed or removed in one needs the same change in the
 * other.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileEdition', {
  fr: {
    title: 'Modifier le Profil Pro',
    errorTitle: 'Une erreur est survenue',
    sections: {
      professional: 'Informations professionnelles',
      activity: 'Champ d’activité',
      company: 'Votre entreprise',
    },
    searchVisibility: {
      label: 'Je souhaite être visible dans l’annuaire des membres Pro QVL',
      title: 'Pourquoi apparaître dans l’annuaire des membres Pro\u00a0?',
      content:
        'Les membres consultent l’annuaire pour trouver un professionnel. Seuls les artisans et les indépendants (photographes, traiteurs, freelances…) peuvent y figurer. Y apparaître vous donne plus de visibilité et permet aux membres de vous contacter directement.',
    },
    searchVisibilityLightProfile: {
      label:
        'Je souhaite être visible dans l’annuaire des membres Pro QVL et pouvoir recevoir des avis sur mon profil.',
      title: 'Pourquoi apparaître dans l’annuaire des membres Pro et pouvoir recevoir des avis\u00a0?',
      reviews: 'Grâce aux avis, vous mettez en valeur vos compétences et construisez votre réputation.',
    },
    actions: {
      cancel: 'Annuler',
      save: 'Enregistrer',
      deactivate: 'Désactiver votre Profil Pro',
      reactivate: 'Réactiver votre Profil Pro',
    },
  },
  en: {
    title: 'Edit Pro Profile',
    errorTitle: 'An error has occurred',
    sections: { professional: 'Professional information', activity: 'Scope of business', company: 'Your business' },
    searchVisibility: {
      label: 'I would like to be visible in the QVL Pro Member Directory',
      title: 'Why should I appear in the Pro Member Directory?',
      content:
        'Members use the directory to look for a professional. Only craftsmen and independent professionals (photographers, caterers, freelancers…) may appear in it. Being listed gives you more visibility and lets members contact you directly.',
    },
    searchVisibilityLightProfile: {
      label: 'I would like to be visible in the QVL Pro Member Directory and be able to receive reviews on my profile.',
      title: 'Why should I appear in the Pro Member Directory and be able to receive reviews?',
      reviews: 'With reviews, you show your skills and build your reputation.',
    },
    actions: {
      cancel: 'Cancel',
      save: 'Save',
      deactivate: 'Disable your Pro Profile',
      reactivate: 'Reactivate your Pro Profile',
    },
  },
});
