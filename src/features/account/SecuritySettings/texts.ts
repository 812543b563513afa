import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('securitySettingsScreen', {
  fr: {
    title: 'Connexion & sécurité',
    emails: 'E-mails',
    password: 'Mot de passe',
    OIDCAccount: {
      fromProvider: 'Compte {provider}',
      linked: 'Connecté ✓',
      notLinked: 'Non connecté',
    },
    deleteQVLAccount: 'Supprimer votre compte',
  },
  en: {
    title: 'Login & Security',
    emails: 'Emails',
    password: 'Password',
    OIDCAccount: {
      fromProvider: '{provider} Account',
      linked: 'Linked ✓',
      notLinked: 'Not linked',
    },
    deleteQVLAccount: 'Delete my account',
  },
});
