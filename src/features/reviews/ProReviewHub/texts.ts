import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proProfileManageReview', {
  fr: {
    reviewManagement: 'Avis',
    seeMoreRatings: 'Voir plus d’avis',
    directory: 'Demandez un avis à vos clients',
    directoryText: 'Retrouvez vos clients parmi les membres Quorvel et demandez leur avis.',
    lookFor: 'Rechercher un membre',
    yourRelatives: 'Demandez un avis\nà vos proches',
    seeMoreRelatives: 'Voir plus de proches',
    ask: 'Demander des avis',
  },
  en: {
    reviewManagement: 'Reviews',
    seeMoreRatings: 'See more reviews',
    directory: 'Ask your customers for a review',
    directoryText: 'Find your customers among the Quorvel members and ask for a review.',
    lookFor: 'Look for a member',
    yourRelatives: 'Ask your friends and family for a review',
    seeMoreRelatives: 'See more friends and family',
    ask: 'Request for reviews',
  },
});

export const sharingT = ts18n.useTranslations('proProfileSharing', {
  fr: {
    title: 'Lien de partage',
    text: 'Partager votre lien de partage pour demander des avis en dehors de Quorvel',
    askVia: 'Demander via…',
    modalTitle: 'Laissez-moi un avis sur Quorvel',
    subject: 'Laissez-moi un avis sur Quorvel',
    message:
      'Bonjour,\nSuite à la nouvelle fonctionnalité pour les pros sur Quorvel je vous invite, si vous le souhaitez, à laisser un avis sur mon Profil Professionnel.',
  },
  en: {
    title: 'Share Link',
    text: 'Share your share link to request reviews outside of Quorvel',
    askVia: 'Ask via…',
    modalTitle: 'Leave me a review on Quorvel',
    subject: 'Leave me a review on Quorvel',
    message:
      'Hello,\nFollowing new feature additions for professionals on Quorvel, I would like to ask you to leave a review on my professional profile.',
  },
});
