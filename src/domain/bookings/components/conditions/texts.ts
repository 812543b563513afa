import { ts18n } from '@/i18n/ts18n';

/** An accepted stay reads one way until the arrival, and another from then on. */
const accepted = (upcoming: string, begun: string) => ({
  approvedUpcoming: upcoming,
  paidUpcoming: upcoming,
  approvedInProgress: begun,
  approvedFinished: begun,
  paidInProgress: begun,
  paidFinished: begun,
});

export const depositT = ts18n.useTranslations('bottomSheetDeposit', {
  fr: {
    title: 'Précisions',
    tenant: {
      draft: 'Aucun montant ne sera prélevé avant l’acceptation de la demande de réservation par le propriétaire.',
      sent: 'Ce montant ne vous sera débité que lorsque le propriétaire aura accepté votre demande de réservation.',
      ...accepted(
        'Ce montant vous a été débité suite à l’acceptation de votre demande de réservation par le propriétaire.',
        'Ce montant a été débité le {date}, suite à l’acceptation de votre demande par le propriétaire.',
      ),
      canceled: 'Ce montant ne vous est pas remboursé car vous avez annulé moins de 30 jours avant le début du séjour.',
      canceledEarly: 'Ce montant vous est remboursé car vous avez annulé plus de 30 jours avant le début du séjour.',
      declined: 'Ce montant ne vous sera pas débité car le propriétaire a refusé votre demande de réservation.',
      expired: 'Ce montant ne vous sera pas débité car la demande de réservation a expirée.',
    },
    landlord: {
      draft: '',
      sent: '',
      ...accepted(
        'Le virement sera effectué vers votre compte le {date}. Les frais de service ont été réglés par le locataire.',
        'Ce montant a été transféré sur votre compte bancaire.',
      ),
      canceled:
        'Le montant avancé n’est pas remboursé au locataire car il a annulé moins de 30 jours avant la date d’arrivée.',
      canceledEarly:
        'Le montant avancé est remboursé au locataire car la réservation a été annulée plus de 30 jours avant la date d’arrivée.',
      declined: 'Ce montant est remboursé au locataire car vous avez annulé la réservation.',
      expired: 'Ce montant est remboursé au locataire car la demande de réservation a expirée.',
    },
  },
  en: {
    title: 'Details',
    tenant: {
      draft: 'No amount will be deducted until the booking request has been accepted by the host.',
      sent: 'This amount will only be debited if the host accepts your booking request.',
      ...accepted(
        'This amount has been debited following the approval of your booking request by the host.',
        'This amount was debited on {date} following the approval of your booking request by the host.',
      ),
      canceled:
        'This amount will not be refunded to you because you canceled less than 30 days before the beginning of the trip.',
      canceledEarly:
        'This amount will be refunded to you because you canceled more than 30 days before the beginning of the trip.',
      declined: 'This amount will not be debited because the host has declined your booking request.',
      expired: 'This amount will be refunded to you because the booking request has expired.',
    },
    landlord: {
      draft: '',
      sent: '',
      ...accepted(
        'The bank transfer of the pre-paid amount will take place on {date}. The service fees have been paid by the tenant.',
        'This amount has been transferred to your bank account.',
      ),
      canceled:
        'The pre-paid amount has not been refunded to the guest because the booking was canceled less than 30 days before check-in.',
      canceledEarly:
        'The pre-paid amount has been refunded to the tenant because the booking was canceled more than 30 days before the arrival date.',
      declined: 'This amount has been refunded to the tenant because you canceled the booking.',
      expired: 'This amount has been refunded to the tenant because the booking request has expired.',
    },
  },
});

export const answerTimeT = ts18n.useTranslations('bookingAnswerTime', {
  fr: { hours: '{count, plural, one {# heure} other {# heures}}' },
  en: { hours: '{count, plural, one {# hour} other {# hours}}' },
});
