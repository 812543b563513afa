import { ts18n } from '@/i18n/ts18n';

export const secureBookingT = ts18n.useTranslations('SecureBookingCardInput', {
  fr: {
    enable: 'J’active le paiement en ligne',
    description: '90\u00a0% des locataires préfèrent payer en ligne\u00a0!',
    secureBookingOn: 'Activé',
    secureBookingOff: 'Désactivé',
    tip: {
      title: 'Les avantages d’activer le paiement en ligne',
      link: 'En savoir plus',
      listItem1: 'Augmenter le nombre de demandes de réservation que vous recevez',
      listItem2: 'Profiter de la Garantie «\u00a0100\u00a0%\u00a0succès\u00a0»',
      listItem3: 'Nouveau\u00a0: Bénéficier de la Protection Quorvel',
    },
  },
  en: {
    enable: 'Enable online booking',
    description: '90% of guests prefer to book online!',
    secureBookingOn: 'Activated',
    secureBookingOff: 'Deactivated',
    tip: {
      title: 'Advantages of enabling the online booking:',
      link: 'How does it work?',
      listItem1: 'Free service at no extra charge',
      listItem2: 'Take advantage of the "100% Success" guarantee',
      listItem3: 'Benefit with secure payments',
    },
  },
});

export const confirmationT = ts18n.useTranslations('confirmSecureBookingModel', {
  fr: {
    title: '90\u00a0% des locataires préfèrent payer en ligne\u00a0!',
    subtitle: 'Attention, en désactivant cette option\u00a0:',
    argument1:
      'Vous ne recevrez <b>pas 30\u00a0% du prix total de la location</b> qui sécurise la demande de réservation\u00a0;',
    argument2: 'Votre annonce <b>perdra en visibilité</b>\u00a0;',
    argument3: 'Vous <b>renoncerez</b> à la Garantie «\u00a0<b>100\u00a0% succès</b>\u00a0».',
    confirm: 'Conserver l’option gratuite',
    deactivate: 'Désactiver',
  },
  en: {
    title: '90% of tenants prefer to pay online',
    subtitle: 'Warning! By disabling this option:',
    argument1: 'You will not receive <b>not 30% of the total rental price</b> which secures the booking request;',
    argument2: 'Your ad will <b>lose visibility</b>',
    argument3: 'You will <b>waive</b> the "<b>100% Success</b>" guarantee.',
    confirm: 'Retain the free feature',
    deactivate: 'Disable',
  },
});
