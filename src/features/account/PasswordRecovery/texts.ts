/*
 * Holds the French and English words of the recovery form, in one variant for a mailed link and
 * one for a mailed code.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The keys "link" and "code" must equal the values of the request's method, since the form builds
 * its keys from them: the method "code" reads "method.code.body" and "method.code.submitButton".
 * Renaming one here without the other would leave the form without its text.
 */
export const t = ts18n.useTranslations('passwordRecoveryScreen', {
  fr: {
    title: 'Mot de passe oublié\u00a0?',
    method: {
      link: {
        body: 'Saisissez l’adresse e-mail associée à votre compte pour que nous vous envoyons un lien de réinitialisation.',
        submitButton: 'Envoyer le lien de réinitialisation',
      },
      code: {
        body: 'Saisissez l’adresse e-mail associée à votre compte. Nous vous enverrons un code de vérification pour nous assurer qu’il s’agit bien de vous.',
        submitButton: 'Envoyer le code de vérification',
      },
    },
    inputTitle: 'E-mail',
    lostAccessLink: 'Vous n’avez plus accès à votre e-mail\u00a0?',
  },
  en: {
    title: 'Have you forgotten your password?',
    method: {
      link: {
        body: 'Please enter the email address associated with your account so we can send you a reset link.',
        submitButton: 'Send the reset link',
      },
      code: {
        body: "Please enter the email address associated with your account. We'll send you a verification code to make sure it's you.",
        submitButton: 'Send verification code',
      },
    },
    inputTitle: 'Email',
    lostAccessLink: 'Do you no longer have access to your email address?',
  },
});
