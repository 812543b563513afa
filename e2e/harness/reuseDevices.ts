import type { Browser, BrowserContext, BrowserContextOptions, CDPSession, Page } from 'playwright-core';

interface Device {
  options: string;
  /** It stays open, and with it the process, which has the bundle read and compiled: the next start costs half. */
  anchor: Page;
  devTools: CDPSession;
}

/** Devices that serve one journey after the other. Nothing of a journey is left on them but the engine's work. */
export function reuseDevices(browser: Browser, origin: string) {
  const devices = new Map<BrowserContext, Device>();
  const free = new Set<BrowserContext>();

  async function create(options: BrowserContextOptions) {
    const context = await browser.newContext(options);
    const anchor = await context.newPage();
    const url = `${origin}/anchor`;
    await anchor.route(url, (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await anchor.goto(url);
    const devTools = await context.newCDPSession(anchor);
    devices.set(context, { options: JSON.stringify(options), anchor, devTools });
    return context;
  }

  return {
    async newContext(options: BrowserContextOptions = {}) {
      const context = [...free].find((one) => devices.get(one)!.options === JSON.stringify(options));
      if (!context) return create(options);
      free.delete(context);
      return context;
    },
    async release(context: BrowserContext) {
      const { anchor, devTools } = devices.get(context)!;
      await Promise.all(context.pages().map((page) => page !== anchor && page.close()));
      await Promise.all([
        devTools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' }),
        devTools.send('Network.clearBrowserCache'),
        context.clearCookies(),
        context.clearPermissions(),
        context.setOffline(false),
      ]);
      free.add(context);
    },
  };
}
