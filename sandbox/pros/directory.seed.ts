import { slugOf } from '@sandbox/kit/slugOf';
import { addMembers } from '@sandbox/members/members';
import { places } from '@sandbox/places/places';
import { addProfiles } from './profiles';
import { trades } from './trades';

// No name holds "mar", and these members sponsor one another: searches and networks of others keep their counts.
const FIRST_NAMES = 'Aurélie Bastien Céline Cédric Delphine Florian Fanny Grégoire Gaëlle Jérôme Noémie Loïc Océane Quentin Sabine Rémi Valérie Yann Zoé Tristan'; // prettier-ignore
const LAST_NAMES = 'Allard Besson Cordier Delattre Ferrand Guillot Hamon Imbert Jourdan Lacombe Monnier Navarro Ollivier Pasquier Renard Sauvage Thibault Vallet Weiss Bouvier Chauvin Devaux Gosselin'; // prettier-ignore

/** How many work in each town. The last few give no address. */
const TOWNS = [['paris', 75], ['lyon', 30], ['bordeaux', 18], ['nantes', 5], [undefined, 6]] as const; // prettier-ignore

const inTurn = <Item>(items: readonly Item[], index: number) => items[index % items.length];

// Both steps are prime to the lengths that they walk, so that neither names nor towns come in runs.
const towns = TOWNS.flatMap(([place, count]) => Array.from({ length: count }, () => place));
const people = towns.map((_, index) => {
  const firstName = inTurn(FIRST_NAMES.split(' '), index);
  const lastName = inTurn(LAST_NAMES.split(' '), index);
  const trade = inTurn(trades, 7 * index + Math.floor(index / trades.length));
  return { firstName, lastName, vanity: slugOf(`${firstName} ${lastName}`), trade, place: inTurn(towns, 37 * index) };
});

/** The vanities of the professionals who have no account. */
export const directoryOwners = people.map(({ vanity }) => vanity);

addMembers(() =>
  people.map(({ firstName, lastName, trade, place }, index) => ({
    firstName,
    lastName,
    gender: index % 2 ? 'male' : 'female',
    birthdate: `${1962 + ((index * 13) % 35)}-0${1 + (index % 9)}-15`,
    description: trade.services,
    category: 'PRO',
    ...(place && places[place]),
    badge: inTurn(['BEGINNER', 'PRINCE', 'CONFIRMED'] as const, index),
    signedUpAt: `${2015 + (index % 9)}-05-12T10:00:00+00:00`,
    sponsors: [1, 2, 3].map((ahead) => inTurn(directoryOwners, index + ahead)),
  })),
);

addProfiles(() =>
  people.map(({ vanity, lastName, trade, place }, index) => ({
    owner: vanity,
    jobIds: [trade.id],
    companyName: index % 3 ? undefined : `${lastName} & Cie`,
    place,
    radius: inTurn([10, 20, 0], index),
  })),
);
