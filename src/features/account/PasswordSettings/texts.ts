/*
 * French and English words of the password screen; the hint's six characters must agree with the
 * password rule that the form applies.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('passwordScreen', {
  fr: {
    title: 'Modifiez votre mot de passe',
    passwordField: {
      hint: '6 caractères minimum',
      placeholder: 'Nouveau mot de passe',
    },
    submitButton: 'Modifier',
  },
  en: {
    title: 'Change your password',
    passwordField: {
      hint: 'Minimum 6 characters',
      placeholder: 'New password',
    },
    submitButton: 'Edit',
  },
});
