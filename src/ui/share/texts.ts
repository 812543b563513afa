import { ts18n } from '@/i18n/ts18n';

export const BottomSheetShareT = ts18n.useTranslations('BottomSheetShareTranslations', {
  fr: {
    title: 'Partager l’annonce',
    emailObject: 'Je pense que cette annonce te plaira\u00a0!',
    emailRefereeObject: 'Rejoins moi sur Quorvel\u00a0!',
    socialItemEmail: 'Partager par email',
    socialItemFacebook: 'Partager sur Facebook',
    socialItemMessenger: 'Partager sur Messenger',
    socialItemWhatsapp: 'Partager sur WhatsApp',
    socialItemTwitter: 'Partager sur Twitter',
    socialItemAutres: 'Plus d’options',
    copied: 'Lien copié',
  },
  en: {
    title: 'Share the ad',
    emailObject: 'I think you will like this ad!',
    emailRefereeObject: 'Join me on Quorvel!',
    socialItemEmail: 'Share via email',
    socialItemFacebook: 'Share via Facebook',
    socialItemMessenger: 'Share via Messenger',
    socialItemWhatsapp: 'Share via WhatsApp',
    socialItemTwitter: 'Share via Twitter',
    socialItemAutres: 'More options',
    copied: 'Link copied',
  },
});
