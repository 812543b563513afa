import type { Context } from 'hono';
import type { Sharp } from 'sharp';

const LONGEST_SIDE = 2400;
const FORMATS = ['webp', 'jpeg', 'png'] as const;

type Steps = Record<string, string | undefined>;

/** "v1/resize-max=400/output=webp" as a record. */
const stepsOf = (chain = ''): Steps => Object.fromEntries(chain.split('/').map((step) => step.split('=')));

/** Turned upright, as its camera meant it. Most tests ask for no picture, so the library loads with the first. */
export function openPicture(content: Buffer) {
  const sharp: typeof import('sharp').default = require('sharp');
  return sharp(content, { autoOrient: true });
}

function sizeOf(original: { width: number; height: number }, steps: Steps) {
  const [askedWidth, askedHeight] = (steps.resize ?? steps.cover ?? '').split('x').map(Number);
  const width = askedWidth || original.width;
  const height = askedHeight || (width * original.height) / original.width;
  // A maximum only ever shrinks.
  const maxWidth = parseInt(steps['resize-max'] ?? steps.max ?? '', 10) || width;
  const scale = Math.min(1, maxWidth / width, LONGEST_SIDE / Math.max(width, height));
  return [width, height].map((side) => Math.max(1, Math.round(side * scale)));
}

async function blurhashOf(picture: Sharp) {
  const { encode } = require('blurhash') as typeof import('blurhash');
  const pixels = await picture.resize(32, 32, { fit: 'fill' }).toColourspace('srgb').ensureAlpha().raw().toBuffer();
  return encode(new Uint8ClampedArray(pixels), 32, 32, 4, 3);
}

/** The copy of a picture that a chain of the image service's steps asks for. `ending` is the format when they name none. */
export async function copyOf(picture: Sharp, chain: string | undefined, ending?: string) {
  const steps = stepsOf(chain);
  if (steps.output === 'blurhash') return { type: 'text/plain', content: Buffer.from(await blurhashOf(picture)) };

  const { autoOrient, format: own } = await picture.metadata();
  const format = FORMATS.find((known) => known === (steps.output ?? ending ?? own)) ?? 'jpeg';
  const [width, height] = sizeOf(autoOrient, steps);
  const options = { webp: { quality: 86, effort: 1 }, jpeg: { quality: 88 }, png: {} }[format];
  return { type: `image/${format}`, content: await picture.resize(width, height).toFormat(format, options).toBuffer() };
}

export type Copy = Awaited<ReturnType<typeof copyOf>>;

export const servePicture = (c: Context, { type, content }: Copy) =>
  c.body(new Uint8Array(content), 200, { 'content-type': type, 'cache-control': 'max-age=86400' });
