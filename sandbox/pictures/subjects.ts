/*
 * Maps the words of a picture's name to the subjects that it may show. Scenes and things from the
 * drawing modules are wrapped as `Views`, either a tour of several scenes or a single scene, and
 * the tables list them beside their words. Nothing is drawn here: a scene is a function that waits
 * for its look. The tours are built once, and the rows share them, so the arrays must not be
 * changed in place.
 */
import * as clothes from './drawing/clothes';
import * as furniture from './drawing/furniture';
import * as houses from './drawing/houses';
import { countryside, mountains, shore } from './drawing/landscapes';
import type { Scene, Thing } from './drawing/Look';
import * as objects from './drawing/objects';
import * as rooms from './drawing/rooms';
import { atSea, indoors, onTheRoad } from './drawing/settings';
import * as vehicles from './drawing/vehicles';

/** The photos of one ad, in their order. A single scene is shown from several angles. */
export type Views = Scene[];

/**
 * The order is the front, living room, bedroom, then the scenes `around`, and only then the
 * kitchen, dining room, bathroom and reading corner. An ad that shows few photos thus still gets a
 * mix of rooms and surroundings.
 */
function tourOf(front: Scene, outside: Scene, ...around: Scene[]): Views {
  const { livingRoom, bedroom, kitchen, diningRoom, bathroom, readingCorner } = rooms;
  // Each room is wrapped so that it takes a look alone, like any other scene, with `outside`
  // already bound as its second argument.
  const [first, second, ...others] = [livingRoom, bedroom, kitchen, diningRoom, bathroom, readingCorner].map(
    (room): Scene =>
      (look) =>
        room(look, outside),
  );
  return [front, first, second, ...around, ...others];
}

/**
 * Nine views: the house, living room, bedroom, beach, pool, then the four other rooms. `shore`
 * isn't a photo of its own here; it is only handed to the rooms.
 */
const seaside = tourOf(houses.seasideHouse, shore, houses.beach, houses.pool);
/**
 * `mountains` is given twice on purpose: first as what the rooms get for their outside, then as a
 * photo of its own.
 */
const chalet = tourOf(houses.mountainChalet, mountains, mountains);
const house = tourOf(houses.countryHouse, countryside, houses.pool);
/**
 * The names are matched by position, which holds because this tour has no scenes `around`. One
 * added here would land at the head of `otherRooms` and be taken for the kitchen below.
 */
const [facade, living, bedroom, ...otherRooms] = tourOf(houses.street, houses.street);
const [kitchen, dining, ...lastRooms] = otherRooms;
/**
 * Three orders of the same seven views, so that flats don't all open with the same photo: the
 * first begins in the living room, the second in the street, the third in the dining room.
 */
const flats = [
  [living, bedroom, ...otherRooms, facade],
  [facade, living, bedroom, ...otherRooms],
  [dining, living, bedroom, kitchen, facade, ...lastRooms],
];
/**
 * A let room opens with the bedroom, and the facade is left out.
 */
const spareRoom = [bedroom, living, ...otherRooms];

/**
 * Each thing becomes a subject of its own with a single view, so a row of four things offers four
 * choices, not one ad with four different photos.
 */
const one = (...things: Thing[]) => things.map((thing): Views => [indoors(thing)]);
const driven = (...things: Thing[]) => things.map((thing): Views => [onTheRoad(thing)]);
const seen = (...scenes: Scene[]) => scenes.map((scene): Views => [scene]);

/** Words of a picture's name, and the subjects among which the name then chooses. The first row that fits wins. */
type Table = [words: string, subjects: Views[]][];

/**
 * Order matters where a name fits several rows: one with both "maison" and "mer" gets the seaside
 * tour, because that row stands before the one for houses. The broad words "vacations" and
 * "realestate" come last, so that a more telling word beats them.
 */
export const PROPERTIES: Table = [
  ['appartement studio pieces loft duplex t2 t3 t4 flat', flats],
  ['chalet montagne pistes ski mountain', [chalet]],
  ['mer ocean plage port dunes ile bassin phare sea', [seaside]],
  ['residence programme new', [tourOf(houses.residence, countryside)]],
  ['maison mas ferme longere gite bastide house', [house]],
  ['villa', [seaside, house]],
  ['chambre colocation share rooms', [spareRoom]],
  ['vacations', [seaside, chalet, house]],
  ['realestate', flats],
];

// prettier-ignore
export const THINGS: Table = [
  ['canape sofa', one(furniture.sofa)],
  ['fauteuil', one(furniture.armchair)],
  ['table', one(furniture.table)],
  ['chaise chair', one(furniture.chair)],
  ['commode buffet armoire', one(furniture.dresser)],
  ['barreaux berceau', one(furniture.crib)],
  ['lit', one(furniture.bed)],
  ['bibliotheque etagere', one(furniture.bookcase)],
  ['lampe lampadaire', one(furniture.lamp)],
  ['bureau', one(furniture.desk)],
  ['piano', one(furniture.piano)],
  ['guitare', one(objects.guitar)],
  ['horloge pendule', one(objects.clock)],
  ['ecran television ordinateur', one(furniture.screen)],
  ['manteau veste', one(clothes.coat)],
  ['robe', one(clothes.dress)],
  ['pull mariniere chemise', one(clothes.jumper)],
  ['chaussures baskets', one(clothes.shoes)],
  ['sac', one(clothes.handbag)],
  ['valise', one(clothes.suitcase)],
  ['chat chaton', one(objects.cat)],
  ['chien chiot', one(objects.dog)],
  ['velo', driven(vehicles.bicycle)],
];

/** The words of the categories, sub-categories first, and those that name a scene outright. */
// prettier-ignore
export const KINDS: Table = [
  ['antiques collection', one(objects.clock, furniture.dresser)],
  ['furniture', one(furniture.sofa, furniture.armchair, furniture.table, furniture.dresser)],
  ['cooking', one(objects.pot)],
  ['electronics', one(objects.washer)],
  ['computer', one(furniture.screen)],
  ['audio', one(objects.radio)],
  ['school teaching books', one(objects.books)],
  ['diy accessories one', one(objects.toolbox)],
  ['gardening', one(objects.wateringCan)],
  ['wine', one(objects.wine)],
  ['beauty', one(objects.perfume)],
  ['medical', one(objects.firstAid)],
  ['childcare toys baby', one(objects.teddy)],
  ['classic', driven(vehicles.classicCar)],
  ['bikes', driven(vehicles.scooter)],
  ['bicycles', driven(vehicles.bicycle)],
  ['boats', seen(atSea(vehicles.sailboat))],
  ['car vehicles', driven(vehicles.car)],
  ['women', one(clothes.dress, clothes.coat, clothes.handbag)],
  ['jewellery', one(clothes.jewel)],
  ['luggage travel', one(clothes.suitcase)],
  ['clothing', one(clothes.jumper, clothes.coat, clothes.shoes)],
  ['animals', one(objects.cat, objects.dog)],
  ['sports', one(objects.racket)],
  ['music', one(objects.guitar, furniture.piano)],
  ['tickets', one(objects.tickets)],
  ['event profit hobbies', one(objects.gift)],
  ['job service office', seen(rooms.office)],
  ['home', one(furniture.armchair, furniture.lamp, objects.pot)],
  ['room', [[living, bedroom, ...otherRooms]]],
  ['house', [house]],
  ['sea coast', seen(houses.beach)],
  ['mountain', seen(mountains)],
  ['garden pool', seen(houses.pool)],
  ['street town', seen(houses.street)],
];

/**
 * Five subjects of one view each, in the same form as the second half of a table's row but tied to
 * no words.
 */
export const ANYTHING = seen(houses.beach, houses.countryHouse, houses.mountainChalet, houses.street, rooms.livingRoom);
