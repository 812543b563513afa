/*
 * Holds the French and English wording of the monthly limit's card and of the dialog that explains
 * it. Title and content share four keys, `lower`, `equal`, `higher` and `exceeded`, so one choice
 * of state serves both. The `equal` content prints `limit` as the number already sponsored, since
 * the two figures are then the same. The dialog writes its number out as a word, so it doesn't
 * follow the `limit` passed to the card.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * The messages are in ICU syntax: `#` prints the number that chose the plural form, so a `rest` of
 * 1 gives “1 new subscriber” and 2 gives “2 new subscribers”. French puts 0 in its `one` form, “0
 * nouvel inscrit”, where English uses `other`. The names in braces and the `b` and `color` tags
 * are filled in by whoever renders the text, so they must stay the same in both languages. The
 * escaped non-breaking spaces keep French punctuation on the same line as the word before it.
 */
export const t = ts18n.useTranslations('inputCardPlaceHolder', {
  fr: {
    title: {
      lower:
        'Vous pouvez encore parrainer {rest, plural, one {# nouvel inscrit} other {# nouveaux inscrits}} ce mois-ci.',
      equal: 'Vous avez atteint la limite de parrainages de nouveaux inscrits.',
      higher: 'Vous avez dépassé la limite de parrainages de nouveaux inscrits.',
      exceeded: 'Vous avez parrainé trop de nouveaux inscrits\u00a0!',
    },
    content: {
      lower:
        'Pour garantir la qualité du réseau à grande échelle, nous limitons à présent les parrainages de<b> nouveaux inscrits à {limit} par mois</b> et par membre.',
      equal:
        'Vous avez déjà parrainé <b>{limit} nouveaux inscrits </b>ce mois-ci, le maximum possible. Vous pourrez de nouveau parrainer au début du mois prochain.',
      higher:
        'Vous avez parrainé <color>{count}</color> <b>nouveaux inscrits ce mois-ci.</b> Nous vous faisons confiance, veuillez ne plus parrainer de nouveaux inscrits.',
      exceeded:
        'Attention, vous avez parrainé <color>{count}</color> <b>nouveaux inscrits</b> ce mois-ci. Parrainer plus de {limit} nouveaux inscrits par mois vous expose à des sanctions.',
    },
    cta: 'Pourquoi limiter le parrainage de nouveaux inscrits\u00a0?',
    modal: {
      title: 'Pourquoi limiter le parrainage de nouveaux inscrits\u00a0?',
      content: {
        first:
          'La limite des parrainages des nouveaux inscrits est conçue pour <b>préserver la fiabilité du réseau</b> Quorvel.',
        second: 'Comment ça marche\u00a0?',
        list: {
          first: 'Vous pouvez parrainer <b>deux nouveaux inscrits par mois</b>',
          second: 'Ce décompte est remis à zéro au début de chaque mois',
          third: 'Vous pouvez toujours parrainer autant de membres déjà validés que vous voulez 🙂',
        },
      },
      cta: 'J’ai compris',
    },
  },
  en: {
    title: {
      lower: 'You may still sponsor {rest, plural, one {# new subscriber} other {# new subscribers}} this month.',
      equal: 'You have reached your limit of new subscriber sponsorships.',
      higher: 'You have exceeded the limit for sponsoring new subscribers.',
      exceeded: "You've sponsored too many new subscribers!",
    },
    content: {
      lower:
        'To guarantee the quality of the network on a grand scale, we are now limiting the sponsorship of<b> new subscribers to {limit} per month</b>, and per member.',
      equal:
        'You have already sponsored <b>{limit} new subscribers </b>this month, the maximum possible. You will be able to sponsor again at the beginning of next month.',
      higher:
        'You have sponsored <color>{count}</color> <b>new subscribers this month.</b> We trust you, and request you do not sponsor any more new members for now.',
      exceeded:
        'Attention! You have already sponsored <color>{count}</color> <b>new subscribers</b> this month. Sponsoring more than {limit} new subscribers per month may expose you to sanctions.',
    },
    cta: 'Why are we limiting the sponsorship of new subscribers?',
    modal: {
      title: 'Why are we limiting the sponsorship of new subscribers?',
      content: {
        first:
          'The sponsorship limit for new subscribers is designed to <b>preserve the reliability of the network</b> of Quorvel.',
        second: 'How does it work?',
        list: {
          first: 'You may sponsor <b>two new subscribers per month</b>',
          second: 'This count is reset to zero at the beginning of each month.',
          third: 'You may still sponsor as many currently validated members as you wish 🙂',
        },
      },
      cta: 'I understand',
    },
  },
});
