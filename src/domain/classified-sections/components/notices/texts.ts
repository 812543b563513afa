import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('bottomSheetFees', {
  fr: {
    title: 'Frais\u00a0Quorvel',
    description:
      'Ces frais, nécessaires à la pérennité de\u00a0Quorvel, nous permettent de vous offrir la possibilité d’annuler jusqu’à 30 jours avant la réservation, une protection en cas d’annulation propriétaire et une assistance privilégiée de notre équipe d’assistance en cas de besoin.',
  },
  en: {
    title: 'Service fee',
    description:
      'These fees, which are necessary for the continued existence of {siteName}, enable us to offer you free cancellation up to 30 days before departing, protection in the event of host cancellation, and privileged assistance from our support team in case of need.',
  },
});
