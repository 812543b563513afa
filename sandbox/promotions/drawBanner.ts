/*
 * Draws a campaign's banner in three layers: the scene on the right, a dark panel over its left
 * edge, and the words on the panel.
 */
import { openPicture } from '@sandbox/pictures/servePicture';

const [WIDTH, HEIGHT] = [1090, 550];
const MARGIN = 52;
const FONT = require.resolve('@expo-google-fonts/fraunces/700Bold/Fraunces_700Bold.ttf');

/**
 * The scene begins at x = 440, while the panel's edge runs from 470 at the corners to 525 at
 * mid-height, so the panel hides the seam.
 */
const PANEL = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
  <path d="M0 0H470Q580 275 470 550H0Z" fill="#2a3e34"/>
</svg>`;

/** A campaign's words, beside the picture of that name. */
export async function drawBanner(picture: string, words: string) {
  const { drawPicture } = require('../pictures/drawPicture') as typeof import('../pictures/drawPicture');
  const scene = await openPicture(Buffer.from(drawPicture(picture)))
    .resize(WIDTH - 440, HEIGHT)
    .extend({ left: 440 })
    .png()
    .toBuffer();
  const sharp: typeof import('sharp').default = require('sharp');
  // The words are read as Pango markup, so they must hold no bare `&` or `<`.
  const text = `<span foreground="#fff9f4">${words}</span>`;
  const { data, info } = await sharp({
    text: { text, font: 'Fraunces Bold 54', fontfile: FONT, width: 430, spacing: 6, rgba: true },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  // Centred by the height that the wrapped text really takes: 150 pixels give a top of 200.
  const caption = { input: data, left: MARGIN, top: Math.round((HEIGHT - info.height) / 2) };
  return openPicture(
    await openPicture(scene)
      .composite([{ input: Buffer.from(PANEL) }, caption])
      .toBuffer(),
  );
}
