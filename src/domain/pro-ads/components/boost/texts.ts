import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('BottomSheetBooster', {
  fr: {
    title: 'Boostez votre annonce',
    subtitle: 'Remonter votre annonce en haut de la liste des résultats',
    periods: {
      boost: '{value, plural, one {Remonter immédiatement} other {Remonter 1 fois par semaine}}',
      duration: 'Pendant {duration, plural, one {# semaine} other {# semaines}}',
    },
    boosters: {
      name: '{value, plural, one {Booster} other {Boosters}}',
      yours: 'Vos Boosters',
      use: 'Utiliser {value, plural, one {# Booster} other {# Boosters}}',
      buy: 'Acheter des Boosters',
    },
    cancel: 'Annuler',
    close: 'Fermer',
    success: {
      title: 'Votre annonce remonte\u00a0!',
      description: 'Les membres Quorvel trouveront votre annonce plus facilement',
    },
    warning: {
      recently_created: {
        title: 'Annonce créée il y a moins de 1h',
        description: 'Vous pourrez bientôt booster votre annonce',
      },
      recently_boosted: {
        title: 'Boostée il y a moins de 1h',
        description: 'Vous pourrez bientôt de nouveau booster votre annonce',
      },
      currently_boosted: {
        title: 'Boosters en cours',
        description: 'Vous pourrez à nouveau booster votre annonce quand il n’y aura plus de boosters planifiés',
      },
    },
  },
  en: {
    title: 'Bump up your ad',
    subtitle: 'Move your ad to the top of the results list',
    periods: {
      boost: '{value, plural, one {Bump up right away} other {Bump up once a week}}',
      duration: 'For {duration, plural, one {# week} other {# weeks}}',
    },
    boosters: {
      name: '{value, plural, one {Bump Up} other {Bump Ups}}',
      yours: 'Your Bump Ups',
      use: 'Use {value, plural, one {# Bump Up} other {# Bump Ups}}',
      buy: 'Buy Bump Ups',
    },
    cancel: 'Cancel',
    close: 'Close',
    success: {
      title: 'Your ad is moving up!',
      description: 'Quorvel members will find your ad more easily',
    },
    warning: {
      recently_created: {
        title: 'Ad created less than 1 hour ago',
        description: 'You’ll be able to bump up your ad soon',
      },
      recently_boosted: {
        title: 'Bumped up less than 1 hour ago',
        description: 'You’ll be able to bump up your ad again soon',
      },
      currently_boosted: {
        title: 'Bump Ups in progress',
        description: 'You’ll be able to bump up your ad again once no more Bump Ups are planned',
      },
    },
  },
});
