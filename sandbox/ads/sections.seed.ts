/*
 * Seeds a professional member with a profile, then ads that differ in what they carry: a tenant
 * pack, older fields, lots of a new programme, a precise address, questions without photos, an ad
 * blocked until its messages are answered. The member and the profile are declared ahead of the
 * ads that name the account. The tenant pack runs for three days from `daysAgo(1.25)`, which is
 * the 30 hours of the ad's `hoursAgo`, to `daysAgo(-1.75)`, 42 hours ahead.
 */
import { daysAgo } from '@sandbox/kit/daysAgo';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { amendSeed } from '@sandbox/kit/seeded';
import { addMembers } from '@sandbox/members/members';
import { places } from '@sandbox/places/places';
import { addProfiles } from '@sandbox/pros/profiles';
import { addAds, findAd } from './ads';

// The profile and two of the ads below refer to this member by a key made of the first and last
// names in lower case with a hyphen. Whoever renames the member has to change those references
// too. The place is spread in as fields here, whereas the profile and the ads give it by its key.
addMembers(() => [
  {
    firstName: 'Gaspard',
    lastName: 'Vasseur',
    gender: 'male',
    birthdate: '1974-02-09',
    category: 'PRO',
    ...places.bordeaux,
    badge: 'CONFIRMED',
    signedUpAt: '2018-09-03T10:00:00+00:00',
    sponsors: ['xavier-prevost'],
  },
]);

// Hidden from the search of professionals, while the same account still owns two ads: a new
// programme and an ordinary sale. That gives a professional seller whose profile has a company
// name and logo but sets its search visibility to `hidden`.
addProfiles(() => [
  {
    owner: 'gaspard-vasseur',
    type: 'company',
    title: 'Rénovation et programmes neufs',
    jobIds: ['agent-immobilier'],
    companyName: 'Pierres de Gironde',
    companyLogo: pictureUrl('logos/pierres-de-gironde'),
    visibilityProSearch: 'hidden',
    place: 'bordeaux',
  },
]);

/**
 * The price goes in as a number and comes out as text, so `lot('2 pièces', 42, 214000)` holds
 * '214000'. The ad around it keeps a numeric price. In both programmes that price is the one of
 * the cheapest lot, 214000 and 398000, so changing a lot may mean changing the ad.
 */
const lot = (typeLabel: string, squareMeter: number, price: number) => ({
  typeLabel,
  squareMeter,
  price: `${price}`,
  currency: 'EUR',
});

/**
 * What the two programmes have in common. It holds no account, so each ad must name its own, and
 * `as const` keeps the category and the place as literal types instead of plain strings.
 */
const programme = { category: 'realestate__sale__new', place: 'bordeaux', nbPhotos: 4 } as const;

// With the other seeds, these give each section of an ad's screen all of its looks.
addAds(() => [
  {
    account: 'linh-nguyen',
    category: 'realestate__rent',
    place: 'lyon',
    title: 'Trois-pièces sur jardin à la Croix-Rousse',
    description: [
      'Un ancien atelier de canut au deuxième étage, avec ses quatre mètres sous plafond et ses poutres à la française. Toutes les fenêtres donnent sur un jardin d’école, vide dès cinq heures.',
      'Le séjour fait trente mètres carrés, cuisine comprise. Les deux chambres ont leurs placards, et la salle de bains a été refaite l’an dernier.',
      'Le métro est à quatre minutes, le marché du boulevard à deux. Cave, local à vélos, chauffage individuel au gaz.',
      'Le plan et d’autres photos sont sur https://example.com/croix-rousse. Visites le samedi matin.',
    ].join('\n\n'),
    price: 1090,
    nbPhotos: 5,
    hoursAgo: 30,
    tenantPack: { startDate: daysAgo(1.25), endDate: daysAgo(-1.75) },
    attributes: {
      propertyType: 'apartment',
      furnished: false,
      nbPieces: 3,
      nbSquareMeters: 64,
      rentalCharge: 70,
      dpe: 'D',
      ges: 'D',
      dpeDate: '>30-06-2021',
      openToAgencyCalls: false,
    },
  },
  {
    account: 'linh-nguyen',
    category: 'realestate__share',
    place: 'lyon',
    title: 'Chambre d’amis à l’année, près des quais',
    description: 'Chez nous, avec sa salle d’eau. Cuisine et salon partagés.',
    price: 430,
    nbPhotos: 2,
    older: {
      adRentalProposal: { notEnoughReferrersMessage: 'Ce logement est proposé aux membres qui ont cinq parrains.' },
    },
  },
  {
    ...programme,
    account: 'xavier-prevost',
    title: 'Les Terrasses de la Garonne',
    description: 'Vingt-quatre appartements face au fleuve, tous avec terrasse. Livraison dans un an.',
    price: 214000,
    ownerType: 'pro',
    pro: true,
    advantage: 'priority',
    attributes: {
      isInvestorEligible: true,
      realEstateCompany: { name: 'Prévost Construction', logoUrl: pictureUrl('logos/prevost-construction') },
      listings: [lot('2 pièces', 42, 214000), lot('2 pièces', 47, 236000), lot('3 pièces', 65, 319000)],
    },
  },
  {
    ...programme,
    account: 'gaspard-vasseur',
    title: 'Le Clos des Chais',
    description: 'Huit maisons de ville autour d’une cour plantée, dans d’anciens chais.',
    price: 398000,
    attributes: { listings: [lot('4 pièces', 88, 398000), lot('5 pièces', 112, 489000)] },
  },
  {
    account: 'gaspard-vasseur',
    category: 'realestate__sale',
    place: 'bordeaux',
    title: 'Hôtel particulier à diviser',
    description: 'Trois niveaux en pierre de taille près du Jardin public, avec un permis pour quatre logements.',
    price: 1250000,
    nbPhotos: 5,
    attributes: { propertyType: 'home', nbPieces: 11, nbRooms: 6, nbSquareMeters: 340 },
  },
  {
    account: 'awa-diallo',
    category: 'service__childcare',
    place: 'paris',
    location: { address: '27 rue des Tilleuls, 75011 Paris', latitude: 48.8611, longitude: 2.3764, countryCode: 'FR' },
    title: 'Garde à mon domicile le mercredi',
    description: 'Trois enfants au plus, repas et goûter compris. Agrément en cours de validité.',
    price: 9,
    nbPhotos: 1,
    phoneNumber: undefined,
  },
  {
    account: 'samuel-cohen',
    category: 'hobbies__music',
    type: 'question',
    place: 'versailles',
    title: 'Un bon accordeur de piano dans l’Ouest parisien',
    description: 'Le nôtre vient de prendre sa retraite. À qui confiez-vous le vôtre ?',
    nbPhotos: 0,
  },
  {
    account: 'samuel-cohen',
    category: 'home__furniture',
    place: 'versailles',
    title: 'Secrétaire à abattant en acajou',
    description: 'Six tiroirs intérieurs, dont un secret.',
    price: 260,
    nbPhotos: 2,
    nbMessages: 14,
    isBlockedUntilMessagesAnswered: true,
  },
]);

amendSeed(() => {
  // This ad isn't declared above, so its slug has to exist among the other seeds by the time the
  // callback runs; otherwise the assignment throws. The count is set, not added to, whatever the
  // ad had before.
  findAd('table-de-ferme-en-chene-massif')!.nbMessages = 3;
});
