import { addRows } from '@sandbox/kit/seeded';
import { addMembers, memberUuid } from '@sandbox/members/members';
import { ties } from '@sandbox/network/ties';
import { places } from '@sandbox/places/places';
import { addAds } from './ads';

// What years of members, imports and newer versions leave behind, and every screen has to bear.
addMembers(() => [
  {
    firstName: 'Maryvonne',
    lastName: '',
    gender: 'female',
    birthdate: '1951-06-17',
    ...places.lille,
    badge: 'CONFIRMED',
    signedUpAt: '2016-02-08T10:00:00+00:00',
    sponsors: ['member', 'host'],
  },
]);

addAds(() => [
  {
    account: 'maryvonne',
    category: 'home__antiques',
    place: 'lille',
    title: 'Armoire de mariage à deux portes',
    description: 'En châtaignier, sculptée d’épis et de raisins. Elle se démonte entièrement.',
    price: 320,
    nbPhotos: 2,
  },
  {
    account: 'seller',
    // Of a newer site than the application.
    category: 'vehicles__caravans',
    place: 'versailles',
    title: 'Caravane pliante de 1978',
    description: 'Quatre couchages, auvent d’origine, toujours remisée à l’abri.',
    price: 1900,
    nbPhotos: 2,
  },
]);

// A request whose author has left: the service lists it without them.
addRows(ties, () => [
  {
    sponsorUuid: memberUuid('member'),
    sponseeUuid: memberUuid('someone who has left'),
    awaitedSince: Date.now() - 60 * 24 * 3_600_000,
    isRequested: true,
  },
]);
