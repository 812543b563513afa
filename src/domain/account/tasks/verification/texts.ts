import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('referralRequestScreen', {
  fr: {
    emailSentSubject: 'Email envoyé\u00a0!',
    emailSentText: 'Un email de vérification vous a été envoyé à <b>{email}</b>',
    emailVerifiedTitle: 'Adresse email vérifiée',
    emailVerifiedText: 'Votre adresse email <b>{email}</b> est maintenant vérifiée',
    emailVerifiedErrorTitle: 'Une erreur est survenue…',
    emailVerifiedErrorText: 'Merci de réessayer plus tard.',
  },
  en: {
    emailSentSubject: 'Email sent!',
    emailSentText: 'A verification email has been sent to you at <b>{email}</b>.',
    emailVerifiedTitle: 'Email verified',
    emailVerifiedText: 'Your email address <b>{email}</b> has been verified',
    emailVerifiedErrorTitle: 'An error has occurred…',
    emailVerifiedErrorText: 'Please try again later.',
  },
});
