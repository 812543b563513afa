import { ts18n } from '@/i18n/ts18n';

export const apiT = ts18n.useTranslations('Api', {
  fr: {
    errors: {
      500: 'Une erreur serveur est survenue…',
      noData: 'La réponse API ne contient pas de datas.',
      default: 'Une erreur inconnue est survenue…',
      defaultPicture: 'Une erreur inconnue est survenue… Veuillez réessayer.',
      pictureTooLarge: 'Le poids de l’image est trop volumineux, veuillez réessayer.',
      noconnection: 'Problème de connexion Internet. Veuillez réessayer ultérieurement.',
      timeout: 'Erreur de connexion. Veuillez réessayer ultérieurement.',
    },
    success: {
      default: 'Votre demande a bien été prise en compte',
      sessionexpired: 'Votre session a expirée',
    },
  },
  en: {
    errors: {
      500: 'A server error has occurred…',
      noData: 'The API response does not contain any data',
      default: 'An unknown error has occurred…',
      defaultPicture: 'An unknown error has occurred. Please try again.',
      pictureTooLarge: 'Image weight is too large. Please try again.',
      noconnection: 'Internet connection problem. Please try again later.',
      timeout: 'Connection error. Please try again later.',
    },
    success: {
      default: 'Your request has been taken into account',
      sessionexpired: 'Your session has expired',
    },
  },
});
