/*
 * Holds the French and English texts of the ad performance sheet, its graph and the link to the
 * ad, next to the components that show them. Each translator is created once, when the module
 * loads, so plain functions such as graphOf can call it as well as components. A text is looked up
 * by its dotted path, and values fill the names in braces, so both languages need the same keys
 * and the same placeholders.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The plural texts use ICU syntax, where `#` stands for the number given as `value`. The language
 * decides which form applies: zero takes `one` in French but `other` in English.
 */
export const t = ts18n.useTranslations('BottomSheetProAdStatsDetail', {
  fr: {
    title: 'Performance de l’annonce',
    views: 'Visiteurs uniques',
    contacts: {
      title: 'Contacts ({total})',
      emptyTitle: 'Contacts',
      emptyState: {
        title: 'Pas encore de contact',
        description: 'Retrouvez les messages directs et les intentions d’appel ici',
      },
      anonymous: 'Membre Anonyme',
      tooltips: {
        phone: 'Membre ayant exprimé leur intention de vous contacter en révélant votre numéro de téléphone',
        email:
          'Le message est envoyé sur la boite mail que vous avez configuré lors de la synchronisation avec votre logiciel métier',
      },
    },
    boosterBanner: {
      title: 'Augmentez la visibilité de votre annonce',
      lastBoostDate: 'Dernier booster le {date} à {time}',
      lessThanOneHour: {
        title: 'Annonce boostée il y a moins de 1h',
        description: 'Vous pourrez bientôt de nouveau booster votre annonce',
      },
      remainingOccurences: {
        title: '{value, plural, one {# booster planifié} other {# boosters planifiés}}',
        description: {
          days: 'Prochain booster dans {diff} jours',
          hours: 'Prochain booster dans {diff} heures',
          soon: 'Prochain booster imminent',
        },
      },
      button: 'Booster',
    },
  },
  en: {
    title: 'Ad performance',
    views: 'Unique Views',
    contacts: {
      title: 'Contacts ({total})',
      emptyTitle: 'Contacts',
      emptyState: {
        title: 'No contacts yet',
        description: 'Find direct messages and sales leads here',
      },
      anonymous: 'Anonymous Member',
      tooltips: {
        phone: 'Members who have expressed their intention to contact you by revealing your telephone number',
        email: 'The message will be sent to the mailbox you set up when synchronizing to your business software.',
      },
    },
    boosterBanner: {
      title: "Increase your ad's visibility",
      lastBoostDate: 'Last Bump Up on {date} at {time}',
      lessThanOneHour: {
        title: 'Ad bumped up less than 1 hour ago',
        description: "You'll be able to bump up your ad again soon",
      },
      remainingOccurences: {
        title: '{value, plural, one {# Bump Up planned} other {# Bump Ups planned}}',
        description: {
          days: 'Next Bump Up in {diff} days',
          hours: 'Next Bump Up in {diff} hours',
          soon: 'The next Bump Up will be soon',
        },
      },
      button: 'Bump Up',
    },
  },
});

/**
 * The line break in `weekDateLabel` puts the date on a second line, under the axis and in the
 * tooltip alike, since graphOf uses it for both labels. `tooltip.views` ends in a colon because
 * the count follows it, on screen and in the value read out by a screen reader; the French
 * no-break space keeps that colon on the line of its word.
 */
export const graphT = ts18n.useTranslations('BottomSheetProAdStatsDetailStatsGraph', {
  fr: {
    statsGraph: {
      title: 'Visiteurs uniques des 30 derniers jours',
      weekDateLabel: 'Sem. du\n{date}',
      tooltip: {
        views: 'Visiteurs uniques\u00a0:',
      },
      emptyState: {
        title: 'Bientôt,\nl’évolution de vos visiteurs uniques ici',
        description: 'Un diagramme s’affichera ici pour comparer le nombre de visiteurs uniques dans le temps',
      },
    },
  },
  en: {
    statsGraph: {
      title: 'Views over the past 30 days',
      weekDateLabel: 'Week of\n{date}',
      tooltip: {
        views: 'Unique Views:',
      },
      emptyState: {
        title: 'Coming soon…\nthe progress of your unique views here',
        description: 'A chart will be displayed here to compare your views over time',
      },
    },
  },
});

/**
 * Kept apart from the others because it belongs to another namespace, `proProfile`.
 */
export const previewT = ts18n.useTranslations('proProfile', {
  fr: { link: 'Voir l’annonce' },
  en: { link: 'See the ad' },
});
