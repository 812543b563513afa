/*
 * Draws the same subjects in up to three manners, from path strings that the manners share. `chip`
 * gives a thin grey line, `choice` a black line on a tile, and `shortcut` a black line over
 * patches of colour. Changing one of the shared paths therefore changes an icon in several places
 * of the app. The dog is composed by hand in both of its entries, because its face is filled while
 * the rest is stroked.
 */
import type { FixedPaint } from '@/theme/icons/shapes';
import { fill, gridded, lined, stroke, tile } from '../compose';
import { circle, rect } from '../figures';
import { move } from '../geometry';
import * as S from '../symbols';
import { outline } from '../tabler';

const CHARITY = outline('heart-handshake');
const CAR = outline('car');
const SHIRT = outline('shirt');
const BALL = outline('ball-basketball');
const ARMCHAIR = outline('armchair');
const BUILDINGS = outline('building-community');
const BRIEFCASE = outline('briefcase');
/**
 * Adds three dashes of length 2 down x = 15, from 5.5, 11 and 16.5. Their capital `M` makes them
 * independent of where the ticket's own path ends.
 */
const TICKET = `${S.TICKET}M15 5.5v2M15 11v2M15 16.5v2`;

const GREY = '#444444';
const chip = (d: string) => gridded([stroke(d, 1, GREY)]);
/**
 * `length` is passed on to `tile` for the drawing; subjects that look small at 20 ask for more,
 * such as 22 for `CAR` and 25 for the handshake.
 */
const choice = (d: string, length = 20) => tile('PAPER_3', [stroke(d, 1.4, 'BLACK')], length);

/**
 * A palette name, while the three colours below are literal hex values; `FixedPaint` accepts both
 * forms.
 */
const GREEN = 'BRAND_LIGHT';
const SUN = '#F7D47A';
const CORAL = '#FFAB80';
const SKY = '#B5D0E4';

/** A line drawing over patches of colour that miss it a little, as in the illustrations. */
const shortcut = (d: string, ...patches: [string, FixedPaint][]) =>
  gridded([...patches.map(([patch, paint]) => fill(move(patch, { x: 0.8, y: 0.8 }), paint)), stroke(d, 1.5, 'BLACK')], {
    size: 40,
    box: 40,
    zoom: 0.88,
  });

/**
 * Drawn lying flat, then turned and shifted. The hole in its bow is added in
 * `CategoryRealestateRent` with the same angle, x and y, so the two transforms have to change
 * together or the hole leaves the bow.
 */
const KEY = move('M8.8 10.3H22.5v6.2h-2.8v-2.8h-1.8v2h-2.8v-2H8.8a5 5 0 1 1 0-3.4z', { angle: -45, x: -4, y: 11 });
/**
 * Body and hood are separate closed paths so that they can take different patches. They meet along
 * y = 10.5, and the handle starts at the body's right end, 3.5 + 15 = 18.5.
 */
const PRAM = 'M3.5 10.5h15v.5a5.5 5.5 0 0 1-5.5 5.5H9A5.5 5.5 0 0 1 3.5 11z';
const HOOD = 'M3.5 10.5A7.5 7.5 0 0 1 11 3v7.5z';
const PAW =
  'M12 11.5c2.8 0 3.2 2.5 5 4.2 2 2 .9 5-1.8 5-1.2 0-2-.6-3.2-.6s-2 .6-3.2.6c-2.7 0-3.8-3-1.8-5 1.8-1.7 2.2-4.2 5-4.2z';
/**
 * Placed in mirrored pairs about x = 12: 4 with 20, and 8.8 with 15.2.
 */
const TOES = circle(4, 11, 2.1) + circle(8.8, 5.7, 2.3) + circle(15.2, 5.7, 2.3) + circle(20, 11, 2.1);

/** The categories of ads: small on filter chips, on tiles when an ad is written, in colour on the home feed. */
export const CATEGORIES = {
  AssoLight: chip(CHARITY),
  CarLight: chip(CAR),
  ClothLight: chip(SHIRT),
  EventLight: chip(TICKET),
  HobbiesLight: chip(BALL),
  HouseLight: chip(ARMCHAIR),
  ImmoLight: chip(BUILDINGS),
  JobLight: chip(BRIEFCASE),
  PetLight: gridded([stroke(S.DOG, 1, GREY), fill(S.DOG_FACE, GREY), stroke(S.DOG_CHIN, 1)]),
  RealestateRentLight: lined(`M2 11l10-8.5L22 11${circle(12, 11.7, 2.8)}M6.5 21.5a5.5 4.3 0 0 1 11 0`),
  ServicesLight: lined(S.HANDSHAKE),

  Asso: choice(CHARITY),
  Car: choice(CAR, 22),
  CategoryHouse: choice(ARMCHAIR),
  CategoryTicket: choice(TICKET, 22),
  Cloth: choice(SHIRT),
  Entertainment: choice(BALL),
  Job: choice(BRIEFCASE),
  Pet: tile('PAPER_3', [stroke(S.DOG + S.DOG_CHIN, 1.4, 'BLACK'), fill(S.DOG_FACE, 'BLACK')], 22),
  Realestate: choice(BUILDINGS),
  Service: choice(S.HANDSHAKE, 25),
  Vacation: choice(S.PALM, 22),

  CategoryAnimals: shortcut(PAW + TOES, [PAW + TOES, CORAL]),
  CategoryClothing: shortcut(SHIRT, [`${SHIRT}z`, SKY]),
  CategoryHomeFurnitures: shortcut(ARMCHAIR, [rect(5, 3, 14, 12, 3), SUN], [rect(3, 11, 18, 8, 2), SUN]),
  CategoryJobs: shortcut(BRIEFCASE, [rect(3, 7, 18, 13, 2), 'PAPER_2']),
  CategoryRealestateBuy: shortcut(S.HOUSE, ['M5 9.3 12 3l7 6.3V21h-4.5v-6.5h-5V21H5z', GREEN]),
  CategoryRealestateRent: shortcut(KEY + move(circle(3.3, 12, 1.2), { angle: -45, x: -4, y: 11 }), [KEY, SUN]),
  CategoryServiceBabysitting: shortcut(
    `${PRAM}${HOOD}M18.5 10.5V8a2 2 0 0 1 2-2h1M8.5 16.5 7.7 18.4M13.5 16.5l.8 1.9${circle(7, 20, 1.7)}${circle(15, 20, 1.7)}`,
    [PRAM, SKY],
    [HOOD, CORAL],
  ),
  CategoryServiceOnetime: shortcut(outline('tool'), [outline('tool'), GREEN]),
  CategoryVacations: shortcut(S.PALM, [S.ISLAND, SUN], [S.FRONDS, GREEN]),
};
