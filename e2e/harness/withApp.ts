import type { Browser } from 'playwright-core';
import { withSandbox } from '@sandbox/withSandbox';
import { launchBrowser } from './launchBrowser';
import { openApp, type AppOptions } from './openApp';
import { serveFolder } from './serveFolder';

export type App = Awaited<ReturnType<typeof openApp>>;

/**
 * At the top of a journey file: a sandbox, a browser and the bundle of `build/web`, on an origin of its own.
 * With APP_URL set, journeys drive that address instead, such as the one of `npm start`.
 */
export function withApp() {
  const sandbox = withSandbox();
  const opened: App[] = [];
  let browser: Browser;
  let site: { origin: string; stop?(): void };

  beforeAll(async () => {
    site = process.env.APP_URL ? { origin: process.env.APP_URL } : await serveFolder('build/web');
    browser = await launchBrowser();
  });
  afterEach(async () => {
    const apps = opened.splice(0);
    await Promise.all(apps.map(({ page }) => page.context().close()));
    expect(apps.flatMap(({ errors }) => errors)).toEqual([]);
  });
  afterAll(async () => {
    site?.stop?.();
    await browser?.close();
  });

  async function open(options: AppOptions = {}) {
    const app = await openApp(browser, site.origin, {
      ...options,
      settings: { ...sandbox.settings, ...options.settings },
    });
    opened.push(app);
    return app;
  }

  /** The application, standing on one page of its gallery. */
  async function openGallery(page: string, options?: AppOptions) {
    const app = await open(options);
    await app.start({ gallery: page });
    await app.page.getByTestId(`gallery-${page}`).waitFor();
    await app.settles();
    return app;
  }

  return { sandbox, open, openGallery };
}
