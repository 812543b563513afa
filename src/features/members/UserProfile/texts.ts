import { ts18n } from '@/i18n/ts18n';

export const userProfileScreenT = ts18n.useTranslations('userprofilescreen', {
  fr: {
    accessibility: { navigateBack: 'Retour' },
    settings: 'Modifier votre profil',
    actions: {
      sponsor: 'Parrainer',
      contact: 'Contacter',
      more: 'Plus d’actions',
      review: 'Ajouter un avis',
      block: 'Bloquer l’utilisateur',
      report: 'Signaler l’utilisateur',
    },
    impersonate: 'Impersonnifier',
    blockUserAction: {
      message:
        'Cher modérateur,\n\nLe profil suivant paraît inconvenant. [Expliquez nous la raison de votre signalement]\n\nBien cordialement,\n{fullName}\n\nLien du profil (ne pas supprimer)\u00a0:\n{userUrl}',
    },
    pendingCard: {
      his: {
        title: 'Accès restreint',
        text: 'Votre inscription doit être validée pour contacter ou accéder au profil complet de cette personne.',
        action: 'Avancement de votre inscription',
      },
      mine: {
        title: 'Votre profil n’est pas complet',
        text: 'Votre profil n’est complété qu’à {progress}\u00a0%. Un profil bien renseigné inspire confiance.',
        action: 'Compléter votre profil',
        profileCompleted: {
          title: 'En attente de validation',
          text: 'Pour accéder aux annonces réservées aux membres, vérifiez votre compte en complétant votre profil et en obtenant 3 parrainages.',
          action: 'Avancement de votre inscription',
        },
      },
    },
    classifieds: {
      title: {
        mine: 'Vos annonces',
        his: 'Ses annonces',
      },
      seeAll: 'Voir tout',
    },
    reviewsSection: {
      emptyState: 'Soyez le premier membre à recommander {firstName}',
      ownProfileEmptyState: {
        title: 'Vous n’avez pas encore de recommandation',
        body: 'Les membres avec qui vous échangez peuvent vous recommander en laissant un avis.',
      },
    },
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
    accessibility: { navigateBack: 'Return' },
    settings: 'Edit your profile',
    actions: {
      sponsor: 'Sponsor',
      contact: 'Contact',
      more: 'More actions',
      review: 'Add a review',
      block: 'Block user',
      report: 'Report user',
    },
    impersonate: 'Impersonate',
    blockUserAction: {
      message:
        'Dear Moderator,\n\nThe following profile seems inappropriate to me. → specify the reason ←\n\nSincerely yours,\n{fullName}\n\nUser profile link (do not delete)\u00a0:\n{userUrl}',
    },
    pendingCard: {
      his: {
        title: 'Limited access',
        text: 'Your registration must be validated in order to contact or access the complete profile of this person.',
        action: 'Registration progress',
      },
      mine: {
        title: 'Your profile is not yet complete',
        text: 'Your profile is only {progress}% complete. Having a complete profile inspires trust.',
        action: 'Complete your profile',
        profileCompleted: {
          title: 'Waiting for validation',
          text: 'To access members-only ads, check your account, complete your profile, and get three Sponsors.',
          action: 'Registration progress',
        },
      },
    },
    classifieds: {
      title: {
        mine: 'Your ads',
        his: "Member's ads",
      },
      seeAll: 'See all',
    },
    reviewsSection: {
      emptyState: 'Be the first to recommend {firstName}',
      ownProfileEmptyState: {
        title: "You don't have any recommendations yet",
        body: 'Members with whom you interact with can recommend you by leaving a review.',
      },
    },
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

export const powerUserT = ts18n.useTranslations('PowerUserBadge', {
  fr: { title: 'Membre depuis {year}' },
  en: { title: 'Member since {year}' },
});

export const donatorT = ts18n.useTranslations('DonatorBadge', {
  fr: { title: 'Gentil donateur' },
  en: { title: 'Gracious Donor' },
});

export const impersonateT = ts18n.useTranslations('bottomSheetImpersonate', {
  fr: {
    title: 'Impersonnifier',
    description: 'Vous allez être sur la session de {firstName}, attention à ce que vous faites\u00a0!',
    impersonate: 'Impersonnifier',
  },
  en: {
    title: 'Impersonate',
    description: 'You are about to be in {firstName}’s session: be careful what you do!',
    impersonate: 'Impersonate',
  },
});

export const sponsorSuccessT = ts18n.useTranslations('bottomSheetSponsorSuccess', {
  fr: {
    title: '<strong>{fullName}</strong> fait partie de vos filleuls\u00a0!',
    body: 'Vous êtes son garant dans la communauté. Souhaitez-lui la bienvenue\u00a0!',
    sendMessageButton: 'Envoyer un message à {firstName}',
    goToProfileButton: 'Consulter le profil de {firstName}',
  },
  en: {
    title: '<strong>{fullName}</strong> is now one of your Sponsored Members!',
    body: 'You are their Sponsor in the community. Welcome them!',
    sendMessageButton: 'Send a message to {firstName}',
    goToProfileButton: "View {firstName}'s profile",
  },
});
