/*
 * Holds the messages about the outcome of a call, in French and English under the same keys.
 * `extractErrorMessage` falls back on two of them when a body offers no headline: `withCode` if it
 * has a status, `default` if not.
 */
import { ts18n } from '@/i18n/ts18n';

export const sagaTranslations = ts18n.useTranslations('sagaTranslations', {
  fr: {
    apiResponses: {
      success: {
        default: 'Votre demande a bien été prise en compte',
        sessionexpired: 'Votre session a expirée',
      },
      failure: {
        server: 'Une erreur serveur est survenue…',
        default: 'Une erreur inconnue est survenue…',
        defaultPicture: 'Une erreur inconnue est survenue… Veuillez réessayer.',
        pictureTooLarge: 'Le poids de l’image est trop volumineux, veuillez réessayer.',
        noconnection: 'Problème de connexion Internet. Veuillez réessayer ultérieurement.',
        timeout: 'Erreur de connexion. Veuillez réessayer ultérieurement.',
        withCode: 'Une erreur serveur est survenue\u00a0: code {code}',
      },
    },
  },
  en: {
    apiResponses: {
      success: {
        default: 'Your request has been taken into account',
        sessionexpired: 'Your session has expired',
      },
      failure: {
        server: 'A server error has occurred…',
        default: 'An unknown error has occurred…',
        defaultPicture: 'An unknown error has occurred. Please try again.',
        pictureTooLarge: 'Image weight is too large. Please try again.',
        noconnection: 'An Internet connection error has occurred. Could you please try again?',
        timeout: 'A technical error has occurred. Could you please try again?',
        withCode: 'A server error has occurred: code {code}',
      },
    },
  },
});
