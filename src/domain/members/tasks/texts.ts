/*
 * French and English texts for the outcome of blocking a member and of deleting an account.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * `{user}` is a placeholder: both languages must keep it under the same name.
 */
export const blockT = ts18n.useTranslations('blockUserSaga', {
  fr: { feedbacks: { success: { text: '{user} a été bloqué avec succès.' } } },
  en: { feedbacks: { success: { text: '{user} has been successfully blocked' } } },
});

export const deletionT = ts18n.useTranslations('deleteAccountScreen', {
  fr: {
    toastMessage: {
      success: 'Votre compte a bien été supprimé',
      failure: 'Votre compte n’a pas pu être supprimé',
    },
  },
  en: {
    toastMessage: {
      success: 'Your account has been successfully deleted.',
      failure: 'Your account could not be deleted',
    },
  },
});
