import { ts18n } from '../ts18n';

export const t = ts18n.useTranslations('relativeTime', {
  fr: {
    past: 'il y a {time}',
    future: 'dans {time}',
    seconds: 'quelques secondes',
    minutes: '{count, plural, one {une minute} other {# minutes}}',
    hours: '{count, plural, one {une heure} other {# heures}}',
    days: '{count, plural, one {un jour} other {# jours}}',
    months: '{count, plural, one {un mois} other {# mois}}',
    years: '{count, plural, one {un an} other {# ans}}',
  },
  en: {
    past: '{time} ago',
    future: 'in {time}',
    seconds: 'a few seconds',
    minutes: '{count, plural, one {a minute} other {# minutes}}',
    hours: '{count, plural, one {an hour} other {# hours}}',
    days: '{count, plural, one {a day} other {# days}}',
    months: '{count, plural, one {a month} other {# months}}',
    years: '{count, plural, one {a year} other {# years}}',
  },
});
