// After adding a country: unpack `npm pack flag-icons@7.5.0`, then `npx tsx scripts/flags/drawFlags.ts <that folder>`.
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { COUNTRY_ROWS } from '../../src/forms/country/COUNTRY_ROWS';
import { findChromium } from '../findChromium';

const FOLDER = 'assets/images/flags';
// Three pixels to the point.
const SIZE = { width: 84, height: 60 };
/**
 * For MQ flagOf gives `fr`, so its line in FLAGS points to fr.webp.
 */
const BORROWED: Record<string, string> = { MQ: 'FR' };

const flagOf = (iso: string) => (BORROWED[iso] ?? iso).toLowerCase();

/**
 * Runs in the browser page, where Image and canvas exist. Playwright sends over the function's
 * source, so it can't reach this module's constants: the size has to come in with the argument.
 */
async function toWebp({ svg, width, height }: typeof SIZE & { svg: string }) {
  const image = new Image();
  image.src = `data:image/svg+xml;base64,${svg}`;
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  // The drawings are 4 by 3: a little of the top and of the bottom is cut.
  const fullHeight = (width * 3) / 4;
  // At 84 by 60 the full height is 63, so the drawing starts at -1.5 and loses 1.5 pixels at each
  // end.
  canvas.getContext('2d')!.drawImage(image, 0, (height - fullHeight) / 2, width, fullHeight);
  // Only what follows the comma of a data URL is base64, which is what writeFileSync is told to
  // decode.
  return canvas.toDataURL('image/webp', 0.9).split(',')[1];
}

async function drawFlags(source: string) {
  const countries = COUNTRY_ROWS.map(([iso]) => iso).sort();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  // The set draws a shared flag once, while FLAGS below still gets a line for each country.
  for (const flag of new Set(countries.map(flagOf))) {
    const svg = readFileSync(`${source}/flags/4x3/${flag}.svg`, 'base64');
    writeFileSync(`${FOLDER}/${flag}.webp`, await page.evaluate(toWebp, { svg, ...SIZE }), 'base64');
  }
  await browser.close();

  copyFileSync(`${source}/LICENSE`, `${FOLDER}/LICENSE`);
  const lines = countries.map((iso) => `  ${iso}: require('../../../${FOLDER}/${flagOf(iso)}.webp'),\n`);
  writeFileSync(
    'src/forms/country/FLAGS.ts',
    `// Written by scripts/flags/drawFlags.ts.\nexport const FLAGS: Record<string, number> = {\n${lines.join('')}};\n`,
  );
}

void drawFlags(process.argv[2]);
