/*
 * Composes example portraits in pairs, a right one and a wrong one for each rule, mostly on the
 * same ground colour so that the pair differs in the point being made. A person is a bust and a
 * head around the origin, which is then scaled and moved into a square of 100 over a pale disc.
 * The wrong examples cover the face, crowd the frame or blur the finished drawing.
 */
import type { Mood } from '../parts/face';
import { APRICOT, BLUE, BROWN, CORAL, GREEN, INK, SAGE, WHITE, YELLOW } from '../parts/palette';
import { bust, FAIR, HAIR, type Hair, head, TAN } from '../parts/people';
import { line, patch, place, shape, type Marks } from '../pen/marks';
import { box, oval } from '../pen/outlines';
import { type Picture, svgOf, WHOLE } from './Picture';

/**
 * `hem` is where the clothes end, before scaling. A close-up puts 46 at 47 + 46 * 1.12 = 98.5,
 * near the foot of the square, while the smaller people in the group need up to 110 to get that
 * low: 34 + 110 * 0.56 = 95.6.
 */
const person = (skin: string, hair: Hair, top: string, mood: Mood = 'smile', look = 0, hem = 46) => [
  bust(top, skin, hem),
  head(skin, hair, mood, look),
];

/**
 * Drawn in the head's own coordinates, so it has to be placed together with the head to tilt with
 * it. The crown is opaque and covers the hair below it.
 */
const CAP_AND_SHADES = [
  shape('M-17 -6 C-18 -28 18 -28 17 -6Z', BLUE),
  shape('M-17 -8 L25 -8 Q31 -6 28 -3 L-17 -4Z', BLUE),
  [-6.5, 6].map((x) => patch(box(x, -1.5, 10.5, 8, 3), INK)),
  line('M-14 0 L14 0', 0.8),
  line('M1 10.5 L7 10.5', 0.8),
];

/** The marks lie in a square of 100, of which the edges are cut off. */
const portrait = (ground: string, marks: Marks, style = ''): Picture => ({
  size: [160, 160],
  html: svgOf(
    {
      box: [500, 500],
      pen: 1.25,
      margin: 0,
      bleed: 13,
      marks: [patch(box(0, 0, 100, 100, 0.1), ground), patch(oval(50, 47, 30), `${WHITE}66`), marks],
    },
    WHOLE + style,
  ),
});

const closeUp = (...marks: Marks[]) => place(50, 47, { scale: 1.12 }, marks);
/**
 * Shared by both sharpness examples, so they differ in style alone. The blurred one is also
 * enlarged: 1.12 pushes the edges of the 160px picture out by 9.6px, which takes the faded rim
 * left by the blur out of view.
 */
const CURLY = closeUp(person(BROWN, HAIR.curly, GREEN, 'laugh'));

/** A good and a bad example for each rule of a profile picture. */
export const portraits = {
  face_right: portrait(SAGE, closeUp(person(FAIR, HAIR.short, CORAL))),
  face_wrong: portrait(
    SAGE,
    closeUp(bust(CORAL, FAIR, 46), place(0, 0, { turn: 9 }, head(FAIR, HAIR.short, 'hidden', 0), CAP_AND_SHADES)),
  ),
  alone_right: portrait(BLUE, closeUp(person(TAN, HAIR.long, YELLOW))),
  alone_wrong: portrait(BLUE, [
    place(36, 34, { scale: 0.56 }, person(FAIR, HAIR.short, CORAL, 'laugh', 2, 110)),
    place(64, 33, { scale: 0.56 }, person(BROWN, HAIR.short, WHITE, 'wink', -2, 110)),
    place(25, 59, { scale: 0.56 }, person(BROWN, HAIR.curly, GREEN, 'joy', 3, 70)),
    place(75, 59, { scale: 0.56 }, person(FAIR, HAIR.long, CORAL, 'laugh', -3, 70)),
    place(50, 63, { scale: 0.56 }, person(TAN, HAIR.long, YELLOW, 'smile', 0, 64)),
  ]),
  sharp_right: portrait(APRICOT, CURLY),
  sharp_wrong: portrait(APRICOT, CURLY, 'filter:blur(4px);scale:1.12'),
};
