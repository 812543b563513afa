import { ts18n } from '@/i18n/ts18n';

const FR = {
  delay: 'Vous disposez de {approvalTime} pour répondre',
  refunds:
    'Pour connaître nos modalités de remboursement, nous vous invitons à consulter nos <a id="conditions">conditions particulières</a>.',
  payoutDue: 'Le montant réglé à la réservation sera versé sur votre compte bancaire le {date}.',
  payoutWaiting: 'Le montant réglé à la réservation n’a pas encore été versé sur votre compte bancaire.',
  paid: 'Le montant réglé à la réservation a été versé sur votre compte bancaire le {date}.',
  noCharge: 'Aucun montant ne vous sera débité tant que le propriétaire n’aura pas accepté votre demande.',
  cancel:
    'vous pouvez annuler jusqu’à 30 jours avant votre arrivée\u00a0: votre acompte vous sera remboursé, hors frais de service.',
  details: 'Pour en savoir plus, consultez nos <a id="conditions">conditions particulières</a>.',
};

const EN = {
  delay: 'You have {approvalTime} to respond to',
  lapse: 'After this time, the request will be declined automatically and the member will not be charged.',
  refunds: 'For more details on our refund conditions please consult our <a id="conditions">specific conditions</a>.',
  payoutDue: 'The amount paid at booking will be transferred to your bank account on {date}.',
  payoutWaiting: 'The amount paid at booking has not been transferred to your bank account yet.',
  paid: 'The amount paid at booking was transferred to your bank account on {date}.',
  noCharge: 'No amount will be charged until the host has accepted your request.',
  cancel:
    'you can cancel up to 30 days before your arrival and your deposit will be refunded, except the service fees.',
  details: 'For more details please consult our <a id="conditions">specific conditions</a>.',
};

const paragraphs = (...texts: string[]) => texts.join('\n\n');

/** An accepted stay reads the same until it is over. Then, as after a refusal, there is nothing to say. */
const onceAnswered = (text: string) => ({
  approvedUpcoming: text,
  approvedInProgress: text,
  paidUpcoming: text,
  paidInProgress: text,
  approvedFinished: '',
  paidFinished: '',
  declined: '',
});

/** A host reads besides where the deposit is. No money moved for a request that they never approved. */
const forHost = ({ payoutDue, payoutWaiting, paid, refunds }: typeof FR | typeof EN) => ({
  payoutDue: paragraphs(payoutDue, refunds),
  payoutWaiting: paragraphs(payoutWaiting, refunds),
  paidUpcoming: paragraphs(paid, refunds),
  paidInProgress: paragraphs(paid, refunds),
  canceled: refunds,
  canceledEarly: refunds,
  canceledUnanswered: '',
  declined: '',
  expired: '',
  paidFinished: '',
  draft: '',
});

const paidOnline = paragraphs(`En payant en ligne, ${FR.cancel}`, FR.details);
const bookedOnline = paragraphs(`By booking online, ${EN.cancel}`, EN.details);

/** By side, then by what became of the deposit; `unknown` is for an ad, where no booking is at hand. */
export const cancellationConditionsT = ts18n.useTranslations('bookingCancellationConditions', {
  fr: {
    title: 'Conditions de réservation',
    cancel: 'Annuler la réservation',
    cancelWithoutFees: 'Annuler la réservation sans frais',
    landlordDescription: {
      ...forHost(FR),
      sent: paragraphs(
        `${FR.delay} à cette demande.`,
        FR.refunds,
        'En appuyant sur “Accepter la demande”, vous acceptez nos <a id="conditions">conditions particulières</a>.',
      ),
      unknown: paragraphs(`${FR.delay} à la demande d’un membre.`, FR.refunds),
    },
    tenantDescription: {
      ...onceAnswered(paidOnline),
      draft: paragraphs(
        `Le propriétaire dispose de {approvalTime} pour vous répondre. <b>${FR.noCharge}</b>`,
        `En réservant en ligne, ${FR.cancel} Vous trouverez plus de détails dans nos conditions particulières.`,
        'En appuyant sur «\u00a0Continuer la réservation\u00a0», vous acceptez nos <a id="conditions">conditions particulières</a> et certifiez que vos nom et prénom correspondent à votre identité officielle.',
      ),
      sent: paragraphs(FR.noCharge, `Une fois la demande acceptée, ${FR.cancel}`, FR.details),
      canceled: paidOnline,
      canceledEarly: paidOnline,
      canceledUnanswered:
        'Votre demande de réservation a été annulée avant la réponse du propriétaire. Aucun montant ne vous a été débité.',
      expired:
        'Votre demande de réservation a expiré, car le propriétaire n’a pas répondu dans les temps. Aucun montant ne vous a été débité.',
      unknown: paragraphs(
        `Réservez en ligne en toute sérénité. ${FR.noCharge}`,
        `Une fois la demande acceptée, ${FR.cancel}`,
        FR.details,
      ),
    },
  },
  en: {
    title: 'Quorvel online booking conditions',
    cancel: 'Cancel the reservation',
    cancelWithoutFees: 'Cancel the reservation without charge',
    landlordDescription: {
      ...forHost(EN),
      sent: paragraphs(
        `${EN.delay} this request. ${EN.lapse}`,
        EN.refunds,
        'By pressing “Accept the request”, you accept our <a id="conditions">specific conditions</a>.',
      ),
      unknown: paragraphs(
        `${EN.delay} a member's booking request. ${EN.lapse}`,
        'Service fees are not refunded once you have accepted a request.',
        EN.refunds,
      ),
    },
    tenantDescription: {
      ...onceAnswered(bookedOnline),
      draft: paragraphs(
        `The host has {approvalTime} to respond. <b>${EN.noCharge}</b>`,
        `By booking online, ${EN.cancel} You will find more details in our specific conditions.`,
        'By pressing “Proceed to payment”, you accept our <a id="conditions">specific conditions</a> and certify that your first and last names match your official identity.',
      ),
      sent: paragraphs(EN.noCharge, `Once it is accepted, ${EN.cancel}`, EN.details),
      canceled: bookedOnline,
      canceledEarly: bookedOnline,
      canceledUnanswered:
        'Your booking request was canceled before the host answered it. No amount for the rental has been debited.',
      expired:
        'Your booking request has expired because the host did not respond in time. No amount for the rental has been debited.',
      unknown: paragraphs(
        `Book online for complete peace of mind. ${EN.noCharge}`,
        `Once it is accepted, ${EN.cancel}`,
        EN.details,
      ),
    },
  },
});
