/*
 * Seeds the professional's ads and the audience around them. Compact rows grouped by state become
 * ad rows through `toAdRow`, and `STATES` is spread over them to set their status. The later
 * callbacks find those ads again by title to fill visit histories, push-up orders, display dates
 * and contacts, so the ads have to be added first. Titles therefore act as keys: changing one
 * means changing it wherever it is repeated as plain text.
 */
import type { AdRow } from '@sandbox/ads/adSeed';
import { addAds, displayDateOf, findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { idOf } from '@sandbox/kit/idOf';
import { addRows, amendSeed } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { memberUuid } from '@sandbox/members/members';
import { STATES } from '@sandbox/members/seller.seed';
import { seedConversation } from '@sandbox/messaging/seedConversation';
import { type Contact, contacts, visits } from './audience';
import { pushUpOrders } from './pushUps';

/** Titles of the professional's ads: one in each boost state, and one for each length of history. */
export const PRO_ADS = {
  boostable: 'Appartement traversant près du parc',
  justCreated: 'Loft dans un ancien atelier de soyeux',
  justBoosted: 'Canut avec mezzanine sur les pentes',
  planned: 'Dernier étage avec terrasse aux Brotteaux',
  twoDays: 'Deux-pièces rénové cours Vitton',
  twelveDays: 'Studio refait à neuf',
  selfManaged: 'Quatre-pièces familial à Montchat',
};

const SALE = 'realestate__sale';
const RENT = 'realestate__rent';
/**
 * Kept apart from `SALE` because it is not counted in the plan's ten: the five online rows of
 * `SALE` and `RENT` plus her first two make the seven mentioned below, without the three rows of
 * this category.
 */
const NEW = 'realestate__sale__new';
const SERVICE = 'service__one_time';

/**
 * A price of 0 means no price, and 0 square meters means the ad is not about a dwelling. `days` is
 * the age of the ad and may be a fraction.
 */
type Row = [category: string, title: string, price: number, squareMeters: number, days: number, description: string];

// Her plan keeps ten sales and rentals online: with her first two, these make seven.
// prettier-ignore
const byState: Partial<Record<keyof typeof STATES, Row[]>> = {
  online: [
    [SALE, PRO_ADS.justCreated, 540_000, 105, 0.01, 'Quatre mètres sous plafond, verrière plein sud.'],
    [SALE, PRO_ADS.justBoosted, 365_000, 62, 20, 'Poutres et pierres apparentes, vue sur Fourvière.'],
    [SALE, PRO_ADS.planned, 890_000, 124, 45, 'Trente mètres carrés de terrasse, garage double.'],
    [RENT, PRO_ADS.twoDays, 980, 48, 2, 'Cuisine équipée, chambre sur cour, métro au pied de l’immeuble.'],
    [RENT, PRO_ADS.selfManaged, 1450, 88, 26, 'Près des écoles, avec cave et stationnement.'],
    [NEW, 'Résidence neuve à la Confluence', 312_000, 45, 62, 'Du deux au quatre-pièces, tous avec loggia.'],
    [NEW, 'Six maisons neuves à Caluire', 655_000, 112, 34, 'Jardins privatifs, livraison au printemps.'],
    [NEW, 'Petit immeuble neuf à Monplaisir', 268_000, 41, 18, 'Douze logements autour d’une cour plantée.'],
    [SERVICE, 'Estimation écrite de votre logement', 0, 0, 80, 'Une visite d’une heure, un avis de valeur sous trois jours.'],
    [SERVICE, 'États des lieux pour bailleurs', 150, 0, 51, 'À l’entrée comme à la sortie, avec photographies.'],
    ['job__internship', 'Stage de négociation immobilière', 0, 0, 9, 'Six mois à l’agence, de la prospection à la signature.'],
  ],
  draft: [
    [SALE, 'Duplex sous les toits à Ainay', 475_000, 79, 3, 'Dans un immeuble de 1850, charpente apparente.'],
    [RENT, 'Meublé pour étudiant à la Guillotière', 590, 21, 14, 'Loué de septembre à juin.'],
    [SALE, 'Pied-à-terre place Sathonay', 249_000, 34, 29, 'Deux fenêtres sur la place, au deuxième étage.'],
  ],
  unpaid: [
    ['job__full_time', 'Gestionnaire de locations', 0, 0, 4, 'Cent vingt lots à suivre, dans une équipe de quatre.'],
    ['job__replacement', 'Accueil de l’agence pendant un congé', 0, 0, 16, 'Quatre mois, du mardi au samedi.'],
  ],
  refused: [[RENT, 'Chambre de service rue Duquesne', 390, 8, 6, 'Au sixième étage, douche sur le palier.']],
  archived: [
    [SALE, 'Maison de ville à la Croix-Rousse', 1_040_000, 148, 88, 'Trois niveaux et un jardin clos.'],
    [SALE, 'Trois-pièces quai de Serbie', 598_000, 84, 75, 'Balcon filant face au Rhône.'],
    [RENT, 'Deux-pièces avec balcon à Gerland', 840, 46, 68, 'Résidence récente, près du parc.'],
    [RENT, 'Grand studio à Saint-Just', 660, 33, 57, 'Au calme, à deux pas du funiculaire.'],
    [SALE, 'Rez-de-jardin à Écully', 420_000, 76, 41, 'Cent mètres carrés de jardin, piscine dans la résidence.'],
  ],
};

function toAdRow([category, title, price, nbSquareMeters, days, description]: Row): AdRow {
  // One room for every 24 square meters, and never less than one: 88 gives 3.67, so 4 rooms, while
  // 8 gives 0.33, which rounds to 0 and is raised to 1.
  const nbPieces = Math.max(1, Math.round(nbSquareMeters / 24));
  const propertyType = /maison/i.test(title) ? 'home' : 'apartment';
  // False for any other category, and spreading false adds no keys, so only rentals carry lease
  // attributes.
  const lease = category === RENT && { furnished: false, rentalContractType: 'unfurnished_lease', rentalCharge: 60 };
  const dwelling = { propertyType, nbSquareMeters, nbPieces, dpe: 'C', ges: 'B', dpeDate: '>30-06-2021', ...lease };
  // An age of 0.01 days becomes 0.24 hours, about 14 minutes. That keeps the just-created ad
  // inside the hour during which it cannot be boosted yet.
  return {
    account: 'professional',
    place: 'lyon',
    category,
    title,
    description,
    price: price || undefined,
    nbPhotos: nbSquareMeters ? 3 : 1,
    hoursAgo: days * 24,
    attributes: nbSquareMeters ? dwelling : {},
    ...(title === PRO_ADS.selfManaged && { handledBy: 'pro' }),
  };
}

// The agent without a plan has an ad online, and a sale that waits for one.
const byUnsubscribed = (row: Row): AdRow => ({ ...toAdRow(row), account: 'proUnsubscribed', place: 'bordeaux' });

// prettier-ignore
addAds(() => [
  ...Object.entries(byState).flatMap(([state, rows]) =>
    rows.map((row) => ({ ...toAdRow(row), nbVisits: 0, ...STATES[state as keyof typeof STATES] })),
  ),
  byUnsubscribed([SERVICE, 'Avis de valeur sur le bassin', 0, 0, 11, 'D’Arcachon au cap Ferret, sous une semaine.']),
  { ...byUnsubscribed([SALE, 'Maison en pierre à Nansouty', 585_000, 110, 1, 'Avec son jardin de ville.']), ...STATES.unpaid },
]);

/** Published as a professional, without a profile. Unlike a new ad, it can be boosted as soon as its owner has one. */
export const AD_BEFORE_PROFILE = 'Conseil avant une mise en vente';

// The overrides come after the spread because `toAdRow` always answers with the professional's
// account and Lyon.
addAds(() => [
  {
    ...toAdRow([
      SERVICE,
      AD_BEFORE_PROFILE,
      90,
      0,
      70,
      'Deux heures chez vous : le prix, les travaux utiles, les photos.',
    ]),
    account: 'futurePro',
    place: 'nantes',
    ownerType: 'pro',
    pro: true,
  },
]);

/**
 * Works only once the ads are in place, so it is called from inside the seeding callbacks. The
 * title has to match a seeded ad, otherwise the result is undefined despite the assertion.
 */
const adOf = (title: string) => findAd(slugOf(title))!;

/**
 * Online and archived ads get a history as long as their age in whole days. The just-created ad,
 * 0.01 days old, is floored to 0 and gets no visits. Drafts, unpaid and refused ads are left out.
 */
const histories: [title: string, days: number][] = [
  [PRO_ADS.boostable, 90],
  [PRO_ADS.twelveDays, 12],
  ['Assistant ou assistante d’agence', 5],
  ...[...byState.online!, ...byState.archived!].map((row): [string, number] => [row[1], Math.floor(row[4])]),
];

amendSeed(() => {
  for (const [title, days] of histories) {
    const ad = adOf(title);
    // An archived ad was last seen a month ago.
    const lastSeen = ad.status === 'published' ? 0 : 30;
    // Restarted from zero so that the total on the ad equals the sum of the daily counts pushed
    // below.
    ad.nbVisits = 0;
    // Counts down so that the days are pushed oldest first, as `visits` requires. Ninety days
    // online run from 89 to 0, which makes 90 entries; an archived ad of 88 days runs from 87 to
    // 30, which makes 58.
    for (let day = days - 1; day >= lastSeen; day--) {
      // The sine part swings between 2 and 8 over roughly 57 days, shifted by the ad's id so that
      // the curves do not all peak together. The remainder adds a small variation from one day to
      // the next.
      const count = Math.round(5 + 3 * Math.sin((day + ad.id) / 9)) + (idOf(`visits ${title} ${day}`) % 5);
      visits.push({ adUuid: ad.uuid, date: daysAgo(day), count });
      ad.nbVisits += count;
    }
  }

  // Each entry is a title, a number of boosters and how many days ago they were ordered. 0.005
  // days is about 7 minutes, still within the hour of waiting, whereas the single push-up from 6
  // days ago is over and leaves its ad free to be boosted.
  const orders = [
    [PRO_ADS.boostable, 1, 6],
    [PRO_ADS.justBoosted, 1, 0.005],
    [PRO_ADS.planned, 4, 10],
  ] as const;
  for (const [title, occurrences, days] of orders) {
    // Same pairing as the ordering route demands: one booster is manual, several are weekly.
    const periodicity = occurrences === 1 ? 'manual' : 'weekly';
    pushUpOrders.set(adOf(title).uuid, { periodicity, occurrences, at: Date.parse(daysAgo(days)) });
  }
  adOf(PRO_ADS.justBoosted).displayDate = displayDateOf(0.1);
  // Four weekly push-ups ordered 10 days ago have run twice, 10 and 3 days ago, so the ad was last
  // put forward 3 days ago, given here in hours. The date is set by hand because writing to
  // `pushUpOrders` does not touch the ad.
  adOf(PRO_ADS.planned).displayDate = displayDateOf(3 * 24);
});

const contactRows: [title: string, kind: Contact['kind'], member: string, days: number][] = [
  [PRO_ADS.boostable, 'phone', 'host', 0.1],
  [PRO_ADS.boostable, 'lead', 'marc-dubois', 2],
  [PRO_ADS.boostable, 'phone', 'english', 9],
  [PRO_ADS.boostable, 'lead', 'awa-diallo', 36],
  [PRO_ADS.boostable, 'phone', 'samuel-cohen', 72],
  [PRO_ADS.twelveDays, 'lead', 'linh-nguyen', 4],
  [PRO_ADS.planned, 'phone', 'julien-marty', 12],
  [PRO_ADS.planned, 'lead', 'charlotte-marquet', 19],
  ['Trois-pièces quai de Serbie', 'lead', 'arthur-garnier', 44],
];

// Built in a callback because the ad and member lookups need their own seeds to exist.
addRows(contacts, () =>
  contactRows.map(([title, kind, member, days]) => ({
    adUuid: adOf(title).uuid,
    kind,
    memberUuid: memberUuid(member),
    date: daysAgo(days),
  })),
);

// Seeds the one message contact together with a real conversation, so that the contact's
// `conversationId` leads somewhere. The date is the conversation's own, and the member is its
// first participant, the one who asks about the ad.
amendSeed(() => {
  const { slug, uuid } = adOf(PRO_ADS.boostable);
  const { id, between, createdAt } = seedConversation({
    between: ['julien-marty', 'professional'],
    ad: slug,
    lines: [
      [0, 0.4, 'Bonjour, l’appartement peut-il se visiter samedi ?'],
      [1, 0.3, 'Bonjour, oui. Onze heures vous conviendrait ?'],
    ],
  });
  contacts.push({ adUuid: uuid, kind: 'message', memberUuid: between[0], date: createdAt, conversationId: id });
});
