/*
 * Supplies the French and English toast texts that confirm a recovery mail was sent; the sagas
 * call `t` with a key such as `method.code.successMessage` and the `email` to insert.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('passwordRecoveryScreen', {
  fr: {
    method: {
      link: { successMessage: 'Le lien pour réinitialiser votre mot de passe a été envoyé à <b>{email}</b>' },
      code: { successMessage: 'Le code de vérification a été envoyé à <b>{email}</b>' },
    },
  },
  en: {
    method: {
      link: { successMessage: 'The link to reset your password has been sent to <b>{email}</b>.' },
      code: { successMessage: 'The verification code has been sent to <b>{email}</b>.' },
    },
  },
});
