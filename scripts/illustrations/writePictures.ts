// npx tsx scripts/illustrations/writePictures.ts
import { mkdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { findChromium } from '../findChromium';
import { INK } from './parts/palette';
import { contactsPermission } from './pictures/contactsPermission';
import { homeBanners } from './pictures/homeBanners';
import type { Picture } from './pictures/Picture';
import { portraits } from './pictures/portraits';

const FOLDERS: Record<string, Record<string, Picture>> = {
  home: homeBanners,
  onboarding: contactsPermission,
  profilePicHowTo: portraits,
};

const FONTS = Object.entries({
  Display: 'fraunces/700Bold/Fraunces_700Bold',
  Medium: 'plus-jakarta-sans/500Medium/PlusJakartaSans_500Medium',
  Bold: 'plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold',
}).map(([family, file]) => {
  const font = readFileSync(`node_modules/@expo-google-fonts/${file}.ttf`, 'base64');
  return `@font-face { font-family:${family}; src:url(data:font/ttf;base64,${font}) }`;
});

async function writePictures() {
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--font-render-hinting=none'] });
  const page = await browser.newPage({ deviceScaleFactor: 3 });
  for (const [folder, pictures] of Object.entries(FOLDERS)) {
    for (const [name, { size, html }] of Object.entries(pictures)) {
      await page.setViewportSize({ width: size[0], height: size[1] });
      await page.setContent(`<style>${FONTS.join('')} body { margin:0; overflow:hidden; color:${INK} }</style>${html}`);
      await page.evaluate('document.fonts.ready');
      const file = `assets/images/${folder}/${name}.webp`;
      mkdirSync(path.dirname(file), { recursive: true });
      await sharp(await page.screenshot({ omitBackground: true }))
        .webp({ quality: 86 })
        .toFile(file);
    }
  }
  await browser.close();
}

void writePictures();
