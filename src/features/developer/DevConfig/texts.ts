/*
 * Supplies the page's French and English texts, which its sections read by dotted key, such as
 * `header.save`. Some entries serve twice: `analyticsId.title` and `pseudo.title` are both the
 * section's heading and the label of the control in it.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * A key must be renamed in both languages and where it is used, `featueFlag` included. The page's
 * tests find controls by the French wording, so a change there has to be made in them too.
 */
export const t = ts18n.useTranslations('devConfigScreen', {
  fr: {
    header: {
      cancel: 'Annuler',
      title: 'Options',
      save: 'Valider',
    },
    platform: {
      title: 'Plateforme',
      platformUrl: 'Url de votre platforme',
    },
    alertNoCredentials: {
      title: 'Vous ne pouvez pas sélectionner cette plateforme sans entrer d’identifiants',
    },
    user: {
      title: 'Identifiants (facultatif)',
      user: 'Utilisateur',
      password: 'Mot de passe',
    },
    featueFlag: {
      title: 'Feature Flags',
    },
    analyticsId: {
      title: 'AnalyticsId',
    },
    pseudo: {
      title: 'Pseudo locale',
      description: 'Activer/désactiver la pseudo locale fr',
    },
  },
  en: {
    header: {
      cancel: 'Cancel',
      title: 'Options',
      save: 'Confirm',
    },
    platform: {
      title: 'Platform',
      platformUrl: "Your platform's URL",
    },
    alertNoCredentials: {
      title: 'You are attempting to switch platforms but have not entered your login details yet',
    },
    user: {
      title: 'Login (optional)',
      user: 'User',
      password: 'Password',
    },
    featueFlag: {
      title: 'Feature Flags',
    },
    analyticsId: {
      title: 'Analytics ID',
    },
    pseudo: {
      title: 'Local username',
      description: 'Enable/disable local username',
    },
  },
});
