import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('GenericWebViewNavigation', {
  fr: {
    webviewTitles: {
      myaccount: 'Modifier votre compte',
      myemail: 'Modifier votre e-mail',
      questionsfrequentlyasked: 'Questions fréquentes',
      legalNotice: 'Mentions légales',
      privacyPolicy: 'Politique de confidentialité',
      invite: 'Inviter un proche',
      refferrers: 'Comment trouver ses parrains',
      guide: ' Guide locations saisonnières',
      vacationRentals: 'Comment louer sa location saisonnière',
      rentalSubscription: 'Votre abonnement',
    },
  },
  en: {
    webviewTitles: {
      myaccount: 'Edit your account',
      myemail: 'Edit your email',
      questionsfrequentlyasked: 'Frequently Asked Questions',
      legalNotice: 'Legal Notices',
      privacyPolicy: 'Privacy Policy',
      invite: 'Invite a friend or family member',
      refferrers: 'How to find your Sponsors',
      guide: 'Vacation Rental Guide',
      vacationRentals: 'How to rent your vacation property',
      rentalSubscription: 'My rental subscription',
    },
  },
});
