import { ts18n } from '@/i18n/ts18n';

export const errorNotificationT = ts18n.useTranslations('ErrorNotification', {
  fr: { title: 'Erreur', close: 'Ferme ce message' },
  en: { title: 'Error', close: 'Closes this message' },
});

export const progressBarT = ts18n.useTranslations('ProgressBar', {
  fr: { label: 'Progression' },
  en: { label: 'Progress' },
});

/** `count` is the number of days left. */
export const countdownProgressBarT = ts18n.useTranslations('CountdownProgressBar', {
  fr: { text: '{count, plural, one {# jour restant} other {# jours restants}}' },
  en: { text: '{count, plural, one {# day left} other {# days left}}' },
});
