import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('UserCard', {
  fr: {
    sponsor: 'Parrainer',
    asksponsor: 'Demander',
    invitationSent: 'Envoyé',
    sponsorshipSent: 'Déjà parrainé',
    proProfile: 'Demander',
    commonfriends: '{count, plural, =0 {proche} one {proche} other {proches}} en commun',
    accessibility: { hide: 'Masquer {name}', profile: 'Voir le profil de {name}' },
  },
  en: {
    sponsor: 'Sponsor',
    asksponsor: 'Request',
    invitationSent: 'Sent',
    sponsorshipSent: 'Already sponsored',
    proProfile: 'Request',
    commonfriends: '{count, plural, =0 {friends} one {friend} other {friends}} in common',
    accessibility: { hide: 'Hide {name}', profile: 'See the profile of {name}' },
  },
});
