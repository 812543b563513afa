import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('PendingMember', {
  fr: {
    title: 'Avancement',
    profile: {
      title: 'Votre profil',
      subtitle: {
        success: 'Toutes les informations ont bien été complétées',
        error: 'Des informations sont encore à renseigner',
      },
      action: 'Compléter votre profil',
    },
    sponsors: {
      title: 'Vos parrains',
      subtitle: {
        success: 'Vous avez trouvé tous vos parrains',
        error:
          'Encore un petit effort. Il vous manque {count, plural, =0 {# parrain} one {# parrain} other {# parrains}}',
      },
      action: 'Trouver vos parrains',
      placeholder: 'Parrain n°',
    },
    pendingSponsors: {
      title: 'Vos demandes en attente',
      emptystate: 'Aucune demande n’est en cours',
    },
  },
  en: {
    title: 'Progress',
    profile: {
      title: 'Your profile',
      subtitle: {
        success: 'All information has been completed',
        error: "There's still some information to be filled in",
      },
      action: 'Complete your profile',
    },
    sponsors: {
      title: 'Your Sponsors',
      subtitle: {
        success: 'You have found all your Sponsors',
        error:
          'Just a little more effort. You are missing {count, plural, =0 {# Sponsors} one {# Sponsor} other {# Sponsors}}',
      },
      action: 'Find your Sponsors',
      placeholder: 'Sponsor No.',
    },
    pendingSponsors: {
      title: 'Your pending requests',
      emptystate: 'No requests in progress',
    },
  },
});
