/*
 * Gives the `seller` account four ads of its own, then adds that account to the bookmarks of other
 * people's ads. The bare import makes `bookmarks.seed` run before the code here, which matters
 * because the last step reads the bookmarks already set on the ads.
 */
import { amendSeed } from '@sandbox/kit/seeded';
import { memberUuid } from '../members/members';
import { addAds, ads } from './ads';
import type { AdRow } from './adSeed';
import './bookmarks.seed';

/**
 * Spread first in each row, so a row's own field wins: the question sets `nbPhotos: 0` over the 2
 * given here.
 */
const seller = { account: 'seller', place: 'versailles', nbPhotos: 2 } as const;

addAds((): AdRow[] => [
  {
    ...seller,
    category: 'hobbies__collection',
    title: 'Album de timbres d’avant-guerre',
    description: 'Trois cents pièces, classées par année. À voir sur rendez-vous.',
    price: 900,
    anonymous: true,
    phoneNumberHidden: true,
  },
  {
    ...seller,
    category: 'home__antiques',
    title: 'Secrétaire Empire à abattant',
    description: 'Confié à un antiquaire du quartier, qui s’occupe des visites.',
    price: 1400,
    handledBy: 'pro',
  },
  {
    ...seller,
    category: 'home__antiques',
    type: 'question',
    title: 'Qui sait estimer une tapisserie ancienne',
    description: 'Elle dormait au grenier, et nous n’avons aucune idée de sa valeur.',
    nbPhotos: 0,
  },
  {
    ...seller,
    category: 'realestate__rent',
    title: 'Deux-pièces sur jardin près du château',
    description: 'Au rez-de-chaussée d’une maison calme, à dix minutes de la gare.',
    price: 890,
    nbMessages: 3,
    attributes: {
      propertyType: 'apartment',
      nbPieces: 2,
      nbRooms: 1,
      nbSquareMeters: 41,
      rentalCharge: 60,
      furnished: false,
      rentalContractType: 'unfurnished_lease',
      dpe: 'D',
      ges: 'C',
      dpeDate: '>30-06-2021',
    },
  },
]);

// He has an eye on twelve of the member's favourites.
amendSeed(() => {
  const uuid = memberUuid('seller');
  // His own ads are left out, so he doesn't end up bookmarking himself.
  const hers = ads.filter((ad) => ad.bookmarkedBy.includes(memberUuid('member')) && ad.owner.uuid !== uuid);
  // Takes the first twelve in the order of `ads`, or fewer if fewer match.
  for (const ad of hers.slice(0, 12)) ad.bookmarkedBy.push(uuid);
});
