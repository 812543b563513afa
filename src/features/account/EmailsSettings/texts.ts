import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('emailsSettingsScreen', {
  fr: {
    title: 'E-mails',
    addButton: 'Ajouter une adresse e-mail',
    info: 'Ajoutez vos autres adresses e-mail pour multiplier les chances d’apparaître dans les suggestions de parrains de vos proches.',
    moreInformation: 'Plus d’informations',
    options: {
      open: 'Options pour {email}',
      resendVerification: 'Renvoyer le lien de vérification',
      deleteEmail: 'Supprimer l’e-mail',
    },
  },
  en: {
    title: 'Emails',
    addButton: 'Add an email address',
    info: "Add your other email addresses to increase your chances of appearing in your friends' Sponsorship suggestions.",
    moreInformation: 'More information',
    options: {
      open: 'Options for {email}',
      resendVerification: 'Resend verification link',
      deleteEmail: 'Delete email',
    },
  },
});
