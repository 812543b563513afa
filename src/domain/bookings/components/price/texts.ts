/*
 * Holds the words of the price section, its rows and the special offers sheet, in French and
 * English. Small helpers spread one text over many statuses, so that a row can look up its key
 * directly, such as `tenant.balance.sent`, without handling the statuses itself. Titles and
 * balances are keyed by the booking's status, but the two deposit rows by the case that the price
 * rules work out from the booking. A new status therefore needs an entry in the helpers, and a new
 * case one in the deposit tables of both sides and languages.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * These are the statuses of a booking that the host has accepted, whether or not the payout has
 * been made. The landlord's deposit titles can't use it, because they tell the paid statuses apart
 * from payoutDue and payoutWaiting.
 */
const accepted = (text: string) => ({
  approvedUpcoming: text,
  approvedInProgress: text,
  approvedFinished: text,
  paidUpcoming: text,
  paidInProgress: text,
  paidFinished: text,
});

/**
 * Gives the same text to each status. A key written after the spread replaces its text: the
 * tenant's title is "Rental price" throughout, except for a draft, where it is "Price details".
 */
const always = (text: string) => ({
  ...accepted(text),
  draft: text,
  sent: text,
  canceled: text,
  declined: text,
  expired: text,
});

/** The asterisk refers to the note, which a stay that fell through doesn't have. */
const starredWhileDue = (text: string) => ({ ...always(`${text}*`), canceled: text, declined: text, expired: text });

/**
 * canceledUnanswered is a case from the price rules and not a status, so this belongs in the
 * deposit tables only. It has no plain canceled key, as there the amount was debited.
 */
const neverApproved = (text: string) => ({ canceledUnanswered: text, declined: text, expired: text });
const NOT_DEBITED = { fr: neverApproved('Montant non débité'), en: neverApproved('Amount not debited') };

/**
 * Begins with the asterisk that starredWhileDue appends to the balance titles. For a sent request
 * the title ends in an asterisk and BalanceNote shows this text below; for a declined one both are
 * absent. Change the mark in both places.
 */
const NOTE = {
  fr: '*Transaction à effectuer en dehors de Quorvel. Ce montant ne comprend pas la caution ni les éventuels frais mentionnés dans l’annonce (ménage, linge…).',
  en: '*Transaction managed directly with the host, outside of the Quorvel platform. This total does not include the deposit or other fees which may be mentioned in the classified.',
};

/** By side, then by row, then by the booking's status where the words depend on it. */
export const bookingPriceT = ts18n.useTranslations('bookingPrice', {
  fr: {
    fees: { title: 'Frais de service' },
    discount: { title: 'Offre spéciale' },
    landlord: {
      title: always('Prix de la location'),
      totalPriceLandlord: 'Montant total',
      deposit: {
        draft: 'Avance si acceptation',
        sent: 'Avance si acceptation',
        payoutDue: 'Versement prévu le {date}',
        payoutWaiting: 'En attente de versement',
        paidUpcoming: 'Versé le {date}',
        paidInProgress: 'Versé le {date}',
        paidFinished: 'Transféré le {date}',
        canceled: 'Montant avancé',
        canceledEarly: 'Remboursé le {date}',
        ...NOT_DEBITED.fr,
      },
      balance: starredWhileDue('Solde restant à récupérer'),
      balanceInformations: NOTE.fr,
    },
    tenant: {
      title: { ...always('Prix de la location'), draft: 'Détail du prix' },
      totalPrice: 'Montant total',
      depositTotal: {
        ...accepted('Montant déjà réglé'),
        draft: 'Empreinte CB',
        sent: 'Empreinte CB',
        canceled: 'Montant déjà réglé',
        canceledEarly: 'Montant remboursé',
        ...NOT_DEBITED.fr,
      },
      balance: starredWhileDue('Solde restant à régler'),
      balanceInformations: NOTE.fr,
      receipt: 'Afficher le reçu',
    },
  },
  en: {
    fees: { title: 'Service fees' },
    discount: { title: 'Special Offer' },
    landlord: {
      title: { ...always('Rental price'), sent: 'Price of vacation rental' },
      totalPriceLandlord: 'Total amount',
      deposit: {
        draft: 'Amount if accepted',
        sent: 'Amount if approved',
        payoutDue: 'Transfer due on {date}',
        payoutWaiting: 'Awaiting transfer',
        paidUpcoming: 'Transferred on {date}',
        paidInProgress: 'Transferred on {date}',
        paidFinished: 'Transferred on {date}',
        canceled: 'Pre-paid amount',
        canceledEarly: 'Refunded on {date}',
        ...NOT_DEBITED.en,
      },
      balance: starredWhileDue('Balance due to be paid on arrival'),
      balanceInformations: NOTE.en,
    },
    tenant: {
      title: { ...always('Rental price'), draft: 'Price details' },
      totalPrice: 'Total amount',
      depositTotal: {
        ...accepted('Amount already paid'),
        draft: 'Card authorization',
        sent: 'Card authorization',
        canceled: 'Amount already paid',
        canceledEarly: 'Amount refunded',
        ...NOT_DEBITED.en,
      },
      balance: starredWhileDue('Balance due to be paid on arrival'),
      balanceInformations: NOTE.en,
      receipt: 'View receipt',
    },
  },
});

/**
 * Follows the price in a line of the stay's detail, as in "80 x 3 nights". The French singular
 * also covers zero.
 */
export const priceRowT = ts18n.useTranslations('bookingPriceRow', {
  fr: { day: '{count, plural, one {# nuit} other {# nuits}}' },
  en: { day: '{count, plural, one {# night} other {# nights}}' },
});

/**
 * The percentage is a whole number of percent, not a fraction: 20 reads "20%", and 0.2 would read
 * "0.2%". In French a non-breaking space keeps the sign on the same line as its number.
 */
export const discountT = ts18n.useTranslations('DiscountDetailsModal', {
  fr: {
    title: 'Décompte des offres spéciales',
    discountLabel: 'Offre spéciale {percentage, number}\u00a0%',
    totalLabel: 'Total des offres spéciales',
  },
  en: {
    title: 'Countdown to special offers',
    discountLabel: 'Special offer {percentage, number}%',
    totalLabel: 'Total special offers',
  },
});
