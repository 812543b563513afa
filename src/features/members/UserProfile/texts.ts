import { ts18n } from '@/i18n/ts18n';

export const userProfileScreenT = ts18n.useTranslations('userprofilescreen', {
  fr: {
    referrers: {
      title: {
        mine: 'Vos parrains {count, plural, =0 {} other {(#)}}',
        his: '{count, plural, =0 {parrain} one {# parrain} other {# parrains}}',
      },
      seeAll: {
        mine: 'Voir tous vos parrains',
        his: 'Voir tous ses parrains',
      },
    },
    referees: {
      title: {
        mine: 'Vos filleuls {count, plural, =0 {} other {(#)}}',
      },
      seeAll: {
        mine: 'Voir tous vos filleuls',
      },
    },
    commonFriends: {
      have: 'Vous avez',
      and: 'et',
      common: 'en ami commun',
      commons: 'en amis communs',
      other: '{count, plural, one {# autre ami} other {# autres amis}} en commun',
    },
  },
  en: {
    referrers: {
      title: {
        mine: 'My Sponsors {count, plural, =0 {} other {(#)}}',
        his: '{count, plural, =0 {Sponsors} one {# Sponsor} other {# Sponsors}}',
      },
      seeAll: {
        mine: 'See all my Sponsors',
        his: 'See all Sponsors',
      },
    },
    referees: {
      title: {
        mine: 'My Sponsored Members {count, plural, =0 {} other {(#)}}',
      },
      seeAll: {
        mine: 'See all my Sponsored Members',
      },
    },
    commonFriends: {
      have: 'You have',
      and: 'and',
      common: 'as a common friend',
      commons: 'as common friends',
      other: '{count, plural, one {# other friend} other {# other friends}} in common',
    },
  },
});
