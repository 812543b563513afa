import { findMember } from '@sandbox/members/members';
import { CREAM } from './drawing/colours';
import { type Look, lookOf } from './drawing/Look';
import { portrait, type Sitter } from './drawing/portrait';
import { logo } from './drawing/settings';
import { at, disc, type Drawing, flipped, markupOf, oval, rect } from './drawing/shapes';
import { ANYTHING, KINDS, PROPERTIES, THINGS } from './subjects';

// Drawn at twice their units, the originals are as large as a phone's photos once uploaded.
const svgOf = (width: number, drawing: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="1200" viewBox="0 0 ${width} 600">${markupOf(drawing)}</svg>`;

const NOBODY = [rect(0, 0, 600, 600, '#e0d5cf'), disc(300, 250, 110, CREAM), oval(300, 600, 220, 210, CREAM)];

function sitterOf(vanity: string, { pick, roll }: Look): Sitter {
  const member = findMember(vanity);
  if (!member?.gender) return { gender: pick(['female', 'male'] as const), age: 22 + roll(45) };
  return { gender: member.gender, age: new Date().getFullYear() - parseInt(member.birthdate, 10) };
}

function subjectsOf(name: string) {
  const wordsOf = (text: string) => text.toLowerCase().split(/[^a-z\d]+/);
  const isProperty = /\/(realestate|vacations)/.test(name);
  // An ad's category outranks a chance word of its title, unless that word names the very thing.
  const category = /^ads\/([^/]+)\//.exec(name)?.[1] ?? name;
  const searches = isProperty
    ? ([[PROPERTIES, name]] as const)
    : ([
        [THINGS, /^(job|service)/.test(category) ? '' : name],
        [KINDS, category],
        [PROPERTIES, name],
      ] as const);
  for (const [table, text] of searches) {
    const words = wordsOf(text);
    const row = table.find(([keys]) => keys.split(' ').some((key) => words.includes(key) || words.includes(`${key}s`)));
    if (row) return row[1];
  }
  return ANYTHING;
}

const mirrored = (drawing: Drawing) => at(800, 0, 1, flipped(drawing));
const closer = (scale: number, x: number, y: number, drawing: Drawing) =>
  at(x - x * scale, y - y * scale, scale, drawing);

const ANGLES: ((drawing: Drawing) => Drawing)[] = [
  (drawing) => drawing,
  (drawing) => closer(1.6, 300, 340, drawing),
  (drawing) => mirrored(closer(1.15, 400, 400, drawing)),
  (drawing) => closer(1.9, 520, 420, drawing),
  (drawing) => mirrored(closer(1.45, 400, 240, drawing)),
];

/** The SVG that a name stands for. Names that differ only in a last "-2", "-3" are further photos of one subject. */
export function drawPicture(name: string) {
  const [folder, vanity = ''] = name.split('/');
  if (name === 'members/default') return svgOf(600, NOBODY);
  if (folder === 'logos') return svgOf(600, logo(lookOf(name)));
  if (folder === 'members') return svgOf(600, portrait(lookOf(name), sitterOf(vanity, lookOf(`sitter ${name}`))));

  const [, subject = name, number = '1'] = /^(.*)-([1-9]\d?)$/.exec(name) ?? [];
  const position = Number(number) - 1;
  const look = lookOf(subject);
  const views = look.pick(subjectsOf(subject));
  // The rooms of one home are furnished in different colours; an object keeps its own.
  const scene = views[position % views.length](views.length > 1 ? lookOf(name) : look);
  const angled = ANGLES[Math.floor(position / views.length) % ANGLES.length](scene);
  return svgOf(800, lookOf(`side ${subject}`).roll(2) ? mirrored(angled) : angled);
}
