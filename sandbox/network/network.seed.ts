/*
 * Seeds the sponsorship requests, the suggestions and the quotas that the network endpoints start
 * from. The table of requests becomes ties; neighbours are then picked as acquaintances, by their
 * status for one account and by their verification for the other. Last, two quotas are moved off
 * their defaults.
 */
import { addRows, amendSeed } from '@sandbox/kit/seeded';
import { memberOf, memberUuid, neighbours } from '@sandbox/members/members';
import { acquaintances } from './acquaintances';
import { MAX_MOTIVATED_REQUESTS, NEWCOMERS_A_MONTH, quotaOf } from './quotas';
import { statusOf, type Tie, ties } from './ties';

const SUGGESTIONS = 25;
const HOUR = 3_600_000;

const asking = (motivation?: string) => ({ isRequested: true, motivation });
/**
 * Adds no `isRequested`, so the row is a tie that the sponsee hasn't asked for.
 */
const IN_RETURN = {};

// Newest first. Accounts go by their name, other members by their vanity.
// prettier-ignore
const requests: [sponsor: string, sponsee: string, Partial<Tie>][] = [
  ['member', 'salome-weber', asking('Bonjour Camille ! Nous avons partagé un bureau à l’agence l’été dernier. Il ne me manque plus qu’un parrain.')],
  ['member', 'professional', IN_RETURN],
  ['member', 'theo-rolland', asking()],
  ['member', 'emma-barbier', asking('Je suis la nièce de votre voisine, j’ai gardé vos enfants en juin. Je cherche un studio à Paris.')],
  ['member', 'elise-fournier', asking('Nos filles sont dans la même classe, et nous nous croisons chaque matin devant l’école.')],
  ['member', 'english', IN_RETURN],
  ['member', 'adrien-lacroix', asking()],
  ['member', 'mehdi-amrani', asking('On a refait ensemble le site de l’association du quartier, tu te souviens ?')],
  ['member', 'pauline-masson', asking()],
  ['member', 'benoit-marais', asking('J’ai dessiné le jardin de votre chantier de Montreuil. Au plaisir de retravailler avec vous !')],
  ['member', 'lucie-marot', asking()],
  ['member', 'diego-martinez', asking()],
  ['member', 'martial-lemoine', { ...asking('Nous nous sommes parlé à la brocante de la place d’Aligre.'), isRefused: true }],
  ['professional', 'pending', asking('Bonjour Sophie, vous m’avez trouvé mon premier studio à Lyon. Accepteriez-vous de me parrainer ?')],
  ['host', 'emma-barbier', asking('Nous avons loué votre maison trois étés de suite avec mes parents.')],
  ['host', 'lucie-marot', asking()],
];

// The place in the table sets the age: the first row is 2 hours old, the second 21, the sixteenth
// 287, nearly twelve days. Inserting a row makes those below it older.
addRows(ties, () =>
  requests.map(([sponsor, sponsee, tie], index) => ({
    sponsorUuid: memberUuid(sponsor),
    sponseeUuid: memberUuid(sponsee),
    awaitedSince: Date.now() - (2 + index * 19) * HOUR,
    ...tie,
  })),
);

addRows(acquaintances, () => {
  const [member, pending] = [memberOf('member'), memberOf('pending')];
  // Anyone with another status towards `member`, such as a pending or refused one, is left out
  // before the cut to 25.
  const toSponsor = neighbours().filter((other) => statusOf(member, other) === 'OTHER');
  // Only verified members can be suggested as sponsors.
  const toAsk = neighbours().filter(({ verifiedAt }) => verifiedAt);
  // The last two are no possible sponsors any more: one has been asked, the other has agreed.
  const ofPending = [...toAsk.slice(0, SUGGESTIONS), memberOf('professional'), memberOf('host')];
  // Rows are read back in this order, so it is also the order of the suggestions.
  return [
    ...toSponsor.slice(0, SUGGESTIONS).map(({ uuid }) => ({ ownerUuid: member.uuid, uuid, source: 'social_graph' })),
    ...ofPending.map(({ uuid }) => ({ ownerUuid: pending.uuid, uuid, source: 'social_graph' })),
  ];
});

// The host starts with the month used up. `pending` has 4 requests left out of 5, which agrees
// with the one request it has in the table above.
amendSeed(() => {
  quotaOf(memberOf('host')).newcomersThisMonth = NEWCOMERS_A_MONTH;
  quotaOf(memberOf('pending')).requestsLeft = MAX_MOTIVATED_REQUESTS - 1;
});
