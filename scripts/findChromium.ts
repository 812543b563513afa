/*
 * Finds a Chromium on this machine, or installs one. findChromium returns the first candidate that
 * exists, so CHROMIUM_PATH wins over the PATH, and Playwright's own copy comes last.
 * findOrInstallChromium looks again after each attempt: the file on disk decides, not the result
 * of the command.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { run } from './run';

const onPath = (name: string) =>
  (process.env.PATH ?? '').split(path.delimiter).map((folder: string) => path.join(folder, name));

export const findChromium = () =>
  [
    process.env.CHROMIUM_PATH,
    ...['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].flatMap(onPath),
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    chromium.executablePath(),
  ].find((file) => file && existsSync(file));

/** Debian's package where we may install one, else Playwright's own download. */
export async function findOrInstallChromium() {
  // apt-get needs root to install. Windows has no getuid, so the optional call gives undefined
  // there and this branch is skipped.
  if (!findChromium() && process.getuid?.() === 0 && onPath('apt-get').some(existsSync)) {
    console.log('Installing Chromium…');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    await run('apt-get update && apt-get install -y --no-install-recommends chromium-headless-shell', {
      env,
      isQuiet: true,
    });
  }
  if (!findChromium()) await run('playwright-core install chromium');
  if (!findChromium()) console.error('No Chromium: install one, or name it in CHROMIUM_PATH.');
  return !!findChromium();
}
