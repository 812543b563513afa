import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import type { BuildSettings } from '@/platform/settings/buildSettings';
import { openApp } from '../e2e/harness/openApp';

// The splash has no heading, and every screen has one.
const NOTE_FIRST_SCREEN = `globalThis.firstScreen = new Promise((resolve) => {
  new MutationObserver(() => document.querySelector('h1') && resolve(performance.now()))
    .observe(document, { childList: true, subtree: true });
})`;

/** A first visit, with nothing cached: how long the first screen takes, and what was fetched for it. */
export async function visit(browser: Browser, origin: string, settings: BuildSettings) {
  const { page, start } = await openApp(browser, origin, { settings });
  await page.addInitScript(NOTE_FIRST_SCREEN);
  await start();
  const milliseconds = await page.evaluate<number>('firstScreen');
  const fetched = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  await page.context().close();
  return { milliseconds, files: [origin, ...fetched.filter((address) => address.startsWith(origin))] };
}

export async function gzippedSize(addresses: string[]) {
  const files = await Promise.all(addresses.map(async (address) => (await fetch(address)).arrayBuffer()));
  return files.reduce((sum, file) => sum + gzipSync(file).length, 0);
}
