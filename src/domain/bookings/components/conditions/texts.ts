/*
 * Holds the French and English sentences that explain the advance payment, and the wording of an
 * answer time in hours. BottomSheetDeposit builds a key from the side and a case, `tenant.` with
 * the result of depositCaseOf or `landlord.` with that of payoutCaseOf, and passes a date that is
 * already formatted. The case names are therefore a contract between these tables and the price
 * rules: a case that the rules return needs its sentence here, in both languages. Two helpers
 * spread one sentence over several statuses. PriceRow reads the sheet's title too, as the label of
 * its information button.
 */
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

/**
 * Once the host has been paid, the phase of the stay no longer changes the sentence, so the three
 * paid statuses share it. The landlord tables have no approved keys: payoutDue and payoutWaiting
 * stand beside these instead, which is why the tenant's helper can't be used for them.
 */
const paid = (text: string) => ({ paidUpcoming: text, paidInProgress: text, paidFinished: text });

/**
 * The caller passes a date for each key, but only the sentences with {date} show it: the tenant's
 * for a stay that has begun, and the landlord's payoutDue. For a tenant, approvedUpcoming takes
 * the first text of the helper, without a date, and paidInProgress the second, with the day of the
 * debit. A cancellation has three cases, since what becomes of the money depends on when it came
 * and whether the host had answered. The 30 days are written out in the sentences and not passed
 * in, so a change of that limit must be made in both languages by hand.
 */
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
      // The booking doesn't say who cancelled it.
      canceled: 'Ce montant n’est pas remboursé lorsque le voyageur annule moins de 30 jours avant le début du séjour.',
      canceledEarly:
        'Ce montant vous est remboursé car la réservation a été annulée plus de 30 jours avant le début du séjour.',
      canceledUnanswered:
        'Ce montant ne vous a pas été débité car votre demande a été annulée avant la réponse du propriétaire.',
      declined: 'Ce montant ne vous sera pas débité car le propriétaire a refusé votre demande de réservation.',
      expired: 'Ce montant ne vous sera pas débité car la demande de réservation a expirée.',
    },
    landlord: {
      draft: '',
      sent: '',
      payoutDue:
        'Le virement sera effectué vers votre compte le {date}. Les frais de service ont été réglés par le locataire.',
      payoutWaiting:
        'Ce montant n’a pas encore été viré sur votre compte bancaire. Vérifiez que vous avez renseigné votre IBAN.',
      ...paid('Ce montant a été transféré sur votre compte bancaire.'),
      canceled:
        'Le montant avancé n’est pas remboursé au locataire lorsqu’il annule moins de 30 jours avant la date d’arrivée.',
      canceledEarly:
        'Le montant avancé est remboursé au locataire car la réservation a été annulée plus de 30 jours avant la date d’arrivée.',
      canceledUnanswered:
        'Ce montant n’a pas été débité au locataire car la demande a été annulée avant votre réponse.',
      declined: 'Ce montant n’a pas été débité au locataire car vous avez refusé sa demande de réservation.',
      expired: 'Ce montant n’a pas été débité au locataire car la demande de réservation a expiré.',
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
        'This amount is not refunded when the guest cancels less than 30 days before the beginning of the trip.',
      canceledEarly:
        'This amount will be refunded to you because the booking was canceled more than 30 days before the beginning of the trip.',
      canceledUnanswered: 'This amount was not debited because your request was canceled before the host answered it.',
      declined: 'This amount will not be debited because the host has declined your booking request.',
      expired: 'This amount will not be debited because the booking request has expired.',
    },
    landlord: {
      draft: '',
      sent: '',
      payoutDue:
        'The bank transfer of the pre-paid amount will take place on {date}. The service fees have been paid by the tenant.',
      payoutWaiting:
        'This amount has not been transferred to your bank account yet. Please check that you have entered your IBAN.',
      ...paid('This amount has been transferred to your bank account.'),
      canceled: 'The pre-paid amount is not refunded to the guest when they cancel less than 30 days before check-in.',
      canceledEarly:
        'The pre-paid amount has been refunded to the tenant because the booking was canceled more than 30 days before the arrival date.',
      canceledUnanswered: 'The guest was not debited because the request was canceled before you answered it.',
      declined: 'The guest was not debited because you declined the booking request.',
      expired: 'The guest was not debited because the booking request has expired.',
    },
  },
});

/**
 * The # stands for the count, so 1 gives "1 hour" and 24 gives "24 hours". The plural rules are
 * those of each language: zero is singular in French, "0 heure", but plural in English, "0 hours".
 */
export const answerTimeT = ts18n.useTranslations('bookingAnswerTime', {
  fr: { hours: '{count, plural, one {# heure} other {# heures}}' },
  en: { hours: '{count, plural, one {# hour} other {# hours}}' },
});
