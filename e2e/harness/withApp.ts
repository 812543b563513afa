import type { Browser } from 'playwright-core';
import type { AccountName } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { bundleFolder } from '../../scripts/exportBundle';
import { launchBrowser } from './launchBrowser';
import { openApp, type AppOptions } from './openApp';
import { reuseDevices } from './reuseDevices';
import { serveFolder } from './serveFolder';
import { withSession } from './withSession';

export type App = ReturnType<typeof withSession>;

/**
 * At the top of a journey file: a sandbox, a browser and the bundle of `build/web`, on an origin of its own.
 * With APP_URL set, journeys drive that address instead, such as the one of `npm start`.
 */
export function withApp() {
  const sandbox = withSandbox();
  const opened: App[] = [];
  let browser: Browser;
  let devices: ReturnType<typeof reuseDevices>;
  let site: { origin: string; stop?(): void };

  beforeAll(async () => {
    site = process.env.APP_URL ? { origin: process.env.APP_URL } : await serveFolder(bundleFolder('web'));
    browser = await launchBrowser({ optimizes: false });
    devices = reuseDevices(browser, site.origin);
  });
  afterEach(async () => {
    const apps = opened.splice(0);
    await Promise.all(apps.map(({ page }) => devices.release(page.context())));
    expect(apps.flatMap(({ errors }) => errors)).toEqual([]);
    expect({ callsThatNobodyServes: await sandbox.unserved() }).toEqual({ callsThatNobodyServes: [] });
  });
  afterAll(async () => {
    site?.stop?.();
    await browser?.close();
  });

  async function open(options: AppOptions = {}) {
    const bare = await openApp(devices, site.origin, {
      ...options,
      // The development server's build has the developer button: a journey has it only when it asks.
      settings: { DEV_ENV: 'false', ...sandbox.settings, ...options.settings },
    });
    const app = withSession(bare, site.origin, sandbox);
    opened.push(app);
    return app;
  }

  /** The application, standing on one page of its gallery: as a visitor, or signed in to `account`. */
  async function openGallery(page: string, { account, ...options }: AppOptions & { account?: AccountName } = {}) {
    const app = await open(options);
    if (account) await app.storeSession(account);
    await app.start({ gallery: page });
    await app.page.getByTestId(`gallery-${page}`).waitFor();
    await app.settles();
    return app;
  }

  return { sandbox, open, openGallery };
}
