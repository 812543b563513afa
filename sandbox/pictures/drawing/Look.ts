import { idOf } from '@sandbox/kit/idOf';
import { ACCENTS, WALLS, WOODS } from './colours';
import type { Drawing } from './shapes';

const NAMED_COLOURS: [RegExp, string][] = [
  [/\bbleue?s?\b/, '#35507a'],
  [/\brouges?\b/, '#b5484d'],
  [/\bverte?s?\b/, '#5f8f6b'],
  [/\bjaunes?\b/, '#e0a63c'],
  [/\b(noire?s?|grise?s?)\b/, '#4d5560'],
];

/** The colours and the dice of one subject. The same name always gives the same. */
export function lookOf(name: string) {
  let throws = 0;
  const roll = (sides: number) => idOf(`${name} ${throws++}`) % sides;
  const pick = <Choice>(choices: readonly Choice[]) => choices[roll(choices.length)];
  const main = NAMED_COLOURS.find(([word]) => word.test(name))?.[1] ?? pick(ACCENTS);
  const second = pick(ACCENTS.filter((accent) => accent !== main));
  return { roll, pick, main, second, wall: pick(WALLS), wood: pick(WOODS) };
}

export type Look = ReturnType<typeof lookOf>;

/** Fills 800 by 600. */
export type Scene = (look: Look) => Drawing;

/** Stands on its origin, centred, some 360 high or wide. */
export type Thing = (look: Look) => Drawing;
