import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('securitySettings', {
  fr: {
    oidc: {
      link: {
        success: 'Votre compte {provider} a bien été connecté',
        failure: 'Votre compte {provider} n’a pas pu être connecté',
      },
      unlink: {
        success: 'Votre compte {provider} a bien été déconnecté',
        failure: 'Votre compte {provider} n’a pas pu être déconnecté',
      },
    },
    email: {
      add: {
        success: 'Un e-mail de vérification vous a bien été envoyé à <b>{email}</b>',
        failure: 'L’adresse {email} n’a pu être ajoutée à votre compte',
      },
      delete: {
        success: 'L’adresse <b>{email}</b> a bien été supprimée de votre compte',
        failure: 'L’adresse {email} n’a pu être supprimée de votre compte',
      },
      sendVerification: {
        success: 'Un e-mail de vérification vous a été envoyé à <b>{email}</b>',
      },
    },
    passwordChange: {
      success: 'Votre mot de passe a bien été mis à jour',
      failure: 'Votre mot de passe n’a pas pu être mis à jour',
    },
  },
  en: {
    oidc: {
      link: {
        success: 'Your {provider} account has been successfully linked',
        failure: 'Your {provider} account could not be linked',
      },
      unlink: {
        success: 'Your {provider} account has been successfully unlinked',
        failure: 'Your {provider} account could not be unlinked',
      },
    },
    email: {
      add: {
        success: 'A verification email was sent to <b>{email}</b>.',
        failure: 'The email address {email} could not be added to your account',
      },
      delete: {
        success: 'The email address <b>{email}</b> has been successfully removed from your account',
        failure: 'The email address {email} could not be removed from your account',
      },
      sendVerification: {
        success: 'A verification email has been sent to <b>{email}</b>',
      },
    },
    passwordChange: {
      success: 'Your password has been updated successfully',
      failure: 'Your password could not be updated',
    },
  },
});
