/*
 * Seeds five long-term rentals of the host, a few messages about three of them, and the unpaid fee
 * of the one already let. The ads are registered first, because messages and fee both reach them
 * through `rentalOf`. Messages go through `addContact`, as those of the contacts route do, so each
 * also has its conversation.
 */
import { daysAgo } from '@sandbox/kit/daysAgo';
import { addRows, amendSeed } from '@sandbox/kit/seeded';
import type { AdRow } from '../ads/adSeed';
import { addAds, findAd } from '../ads/ads';
import { memberUuid } from '../members/members';
import { addContact, fees, newFee } from './rentals';

/**
 * Each key names the case that its ad stands for. The ad rows and `rentalOf` share these slugs, so
 * a changed slug can't part them.
 */
const SLUGS = {
  paidByTenant: 'trois-pieces-avec-balcon-aux-chartrons',
  paidByLandlord: 'maison-de-ville-avec-patio',
  shared: 'grande-chambre-en-colocation-a-wazemmes',
  withoutFee: 'studio-sous-les-toits-quartier-saint-louis',
  /** Offline: the member was chosen, and hasn't paid yet. */
  rentedToMember: 'deux-pieces-lumineux-pres-du-canal',
};

/** One of the seeded long-term rentals. All are the host's. */
export const rentalOf = (name: keyof typeof SLUGS) => findAd(SLUGS[name])!;

/**
 * Spread first in each row, so that a row can override it: the shared flat replaces `category`,
 * and the studio turns `tenantFeeApplicable` off.
 */
const rental = { account: 'host', category: 'realestate__rent', tenantFeeApplicable: true };

/**
 * Counts one room fewer than `nbPieces`, but at least one: 3 gives 2, and 1 stays 1. The lease
 * follows from `furnished`, and the negative day count puts the availability date ahead of today.
 */
const home = (nbPieces: number, nbSquareMeters: number, rentalCharge: number, furnished: boolean) => ({
  propertyType: 'apartment',
  nbPieces,
  nbRooms: Math.max(1, nbPieces - 1),
  nbSquareMeters,
  rentalCharge,
  furnished,
  rentalContractType: furnished ? 'furnished_lease' : 'unfurnished_lease',
  rentalAvailabilityDate: daysAgo(-30).slice(0, 10),
  dpe: 'C',
  ges: 'B',
  dpeDate: '>30-06-2021',
});

// The last row is written as the status route and `rentTo` would have left it: unpublished in both
// fields, with `tenantUuid` set. Its fee is added separately at the end.
addAds((): AdRow[] => [
  {
    ...rental,
    slug: SLUGS.paidByTenant,
    place: 'bordeaux',
    title: 'Trois-pièces avec balcon aux Chartrons',
    description: 'Au deuxième étage d’un immeuble en pierre, à cinq minutes des quais. Cave et local à vélos.',
    price: 1150,
    nbPhotos: 5,
    attributes: home(3, 68, 80, false),
    tenantFeePayableBy: 'tenant',
  },
  {
    ...rental,
    slug: SLUGS.paidByLandlord,
    place: 'nantes',
    title: 'Maison de ville avec patio',
    description: 'Trois chambres, une cuisine ouverte sur le patio, l’école et le marché au bout de la rue.',
    price: 1480,
    nbPhotos: 4,
    attributes: { ...home(4, 96, 40, false), propertyType: 'home' },
    tenantFeePayableBy: 'landlord',
  },
  {
    ...rental,
    slug: SLUGS.shared,
    category: 'realestate__share',
    place: 'lille',
    title: 'Grande chambre en colocation à Wazemmes',
    description: 'Seize mètres carrés sur cour, dans un appartement partagé avec deux jeunes actifs.',
    price: 520,
    nbPhotos: 3,
    attributes: home(4, 88, 55, true),
    tenantFeePayableBy: 'shared',
  },
  {
    ...rental,
    slug: SLUGS.withoutFee,
    place: 'versailles',
    title: 'Studio sous les toits, quartier Saint-Louis',
    description: 'Poutres apparentes et vue sur la cathédrale, à dix minutes de la gare.',
    price: 690,
    nbPhotos: 3,
    attributes: home(1, 22, 35, true),
    tenantFeeApplicable: false,
  },
  {
    ...rental,
    slug: SLUGS.rentedToMember,
    place: 'paris',
    title: 'Deux-pièces lumineux près du canal',
    description: 'Plein sud, au quatrième étage avec ascenseur. Parquet et cuisine équipée.',
    price: 1290,
    nbPhotos: 4,
    attributes: home(2, 41, 95, true),
    tenantFeePayableBy: 'tenant',
    status: 'unpublished',
    publicationStatus: { type: 'unpublished' },
    tenantUuid: memberUuid('member'),
  },
]);

/**
 * Rental, writer and text. `as const` keeps the first item a literal, which `rentalOf` needs to
 * accept it as a key. The last row makes the tenant of the ad already let one of its candidates
 * too.
 */
const messages = [
  ['paidByLandlord', 'english', 'Nous rentrons de Londres et cherchons une maison pour plusieurs années.'],
  ['paidByLandlord', 'priorityTenant', 'Je suis mutée à Nantes à la rentrée. Une visite est-elle possible samedi ?'],
  ['paidByLandlord', 'simon-marteau', 'La maison est-elle toujours disponible ?'],
  ['paidByTenant', 'english', 'Le balcon donne-t-il sur la rue ou sur la cour ?'],
  ['rentedToMember', 'member', 'Je travaille à deux rues de là, et je peux emménager dès le mois prochain.'],
] as const;

amendSeed(() => {
  // The index spaces the messages two days apart, from 1.5 days ago for the first to 9.5 for the
  // fifth, so the list runs from newest to oldest.
  for (const [index, [name, writer, content]] of messages.entries()) {
    const { uuid: adUuid, title } = rentalOf(name);
    const contact = { adUuid, memberUuid: memberUuid(writer), title, content, phoneNumber: '', replyExpected: true };
    addContact(contact, daysAgo(1.5 + index * 2));
  }
});

// Built by `newFee`, so its id is the one that `feeIdOf` computes for the same ad and member.
// Pushing the row directly sends no mail.
addRows(fees, () => [newFee(rentalOf('rentedToMember').uuid, memberUuid('member'))]);
