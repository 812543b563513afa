import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('ClassifiedLargeCard', {
  fr: {
    more: 'Options de l’annonce',
    paused: 'En pause',
    rejected: 'Refusé',
    stats: {
      views: 'Vues',
      contacts: 'Contacts',
      boosted: {
        title: 'Boostée',
        recentlyCreated: 'Créée',
        time: 'il y a moins d’une heure',
        next: {
          days: 'Prochain dans {time}j',
          hours: 'Prochain dans {time}h',
          soon: 'Prochain imminent',
        },
        remaining:
          '{count} {count, plural, one {Booster} other {Boosters}} {count, plural, one {restant} other {restants}}',
      },
    },
    actions: {
      see_details: 'Voir le détail',
      update: 'Modifier',
      archive: 'Archiver',
      publish: 'Publier',
      republish: 'Republier',
      boost: 'Booster',
      statsDetail: 'Voir les performances',
    },
  },
  en: {
    more: 'Ad options',
    paused: 'Paused',
    rejected: 'Declined',
    stats: {
      views: 'Views',
      contacts: 'Contacts',
      boosted: {
        title: 'Bumped up',
        recentlyCreated: 'Created',
        time: 'Less than an hour ago',
        next: {
          days: 'Next in {time}d',
          hours: 'Next in {time}h',
          soon: 'Next is imminent',
        },
        remaining:
          '{count} {count, plural, one {Bump Up} other {Bump Ups}} {count, plural, one {remaining} other {remaining}}',
      },
    },
    actions: {
      see_details: 'See details',
      update: 'Update',
      archive: 'Archive',
      publish: 'Publish',
      republish: 'Republish',
      boost: 'Bump Up',
      statsDetail: 'See performance',
    },
  },
});
