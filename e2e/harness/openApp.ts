import type { Browser } from 'playwright-core';
import type { RouteName } from '@/navigation/RouteName';
import type { BuildSettings } from '@/platform/settings/buildSettings';
import type { PlayedPhone } from '@/platform/playedPhone';
import { restOf } from './restOf';

const VIEWPORTS = { phone: { width: 390, height: 844 }, tablet: { width: 820, height: 1180 } };
const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)';

// The home chooses its pop-up once all its questions are answered. This one never leaves, so it never times out either.
const HOLD_HOME_POP_UPS = `{
  const { open, send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method, url, ...rest) {
    this.send = String(url).includes('discount_promotion_entry_points') ? () => {} : send;
    open.call(this, method, url, ...rest);
  };
}`;

// A touch belongs to where it began. A mouse's press would be lost to a toast that slides over the button meanwhile.
const PRESS_LIKE_A_FINGER = `addEventListener('pointerdown', ({ isTrusted, pointerId, target }) => {
  if (isTrusted) target.setPointerCapture(pointerId);
}, true)`;

export interface AppOptions {
  /** Lets the home raise its reminders (the host's pending requests…), which would stand in any other journey's way. */
  hasHomePopUps?: boolean;
  locale?: 'fr-FR' | 'en-GB' | 'en-US';
  /** That of the device, such as "Pacific/Auckland". The machine's unless said. */
  timeZone?: string;
  size?: keyof typeof VIEWPORTS | { width: number; height: number };
  /** A wide window shows the application in a phone's frame, as it does for a person. `page` is then the outer page. */
  isDesktop?: boolean;
  /** 1 unless a picture must be sharp: without a graphics card, drawing is much of a journey's time. */
  pixelRatio?: number;
  /** Which system's branches the application takes. */
  system?: 'android' | 'ios';
  /** Laid over the build's and the sandbox's. */
  settings?: BuildSettings;
}

/** The application on a device of its own: nothing stored, nothing loaded until `start`. */
export async function openApp(browser: Pick<Browser, 'newContext'>, address: string, options: AppOptions) {
  const { locale = 'fr-FR', timeZone: timezoneId, size = 'phone', pixelRatio = 1, system, settings } = options;
  const userAgent = system === 'ios' ? IPHONE : undefined;
  const viewport = typeof size === 'string' ? VIEWPORTS[size] : size;
  const device = { locale, timezoneId, userAgent, viewport, deviceScaleFactor: pixelRatio };
  const context = await browser.newContext(device);
  const page = await context.newPage();
  // The development server would reload the page in the middle of a journey whenever someone saves a file.
  if (process.env.APP_URL) await page.routeWebSocket(/\/(hot|message)\b/, () => {});
  await page.addInitScript(`globalThis.qvlSettings = ${JSON.stringify(settings)}`);
  if (!options.isDesktop) await page.addInitScript('globalThis.qvlFillsWindow = true');
  await page.addInitScript(PRESS_LIKE_A_FINGER);
  if (!options.hasHomePopUps) await page.addInitScript(HOLD_HOME_POP_UPS);
  // A busy machine takes its time, and the development server builds on demand.
  page.setDefaultTimeout(process.env.APP_URL ? 60_000 : 30_000);

  const comesToRest = restOf(page);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (line) => {
    // The browser notes each refused request here, and journeys order those on purpose.
    if (line.type() === 'error' && !line.text().startsWith('Failed to load resource')) errors.push(line.text());
  });

  /** Moves the device's clock on by these milliseconds, in this start and in later ones. No timer fires for it. */
  async function skips(time: number) {
    const script = `void (globalThis.Date = class extends Date {
      static now() { return super.now() + ${time}; }
      constructor(...given) { super(...(given.length ? given : [new.target.now()])); }
    })`;
    await Promise.all([page.addInitScript(script), page.evaluate(script)]);
  }

  const showsPage = (value: 'hidden' | 'visible') =>
    page.evaluate(`{
      Object.defineProperty(document, 'visibilityState', { value: '${value}', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }`);

  return {
    page,
    /** Uncaught errors and `console.error` lines: any fails the journey. */
    errors,
    /** Starts the application, or starts it again with what it has stored. */
    start: (launchOptions: Record<string, string> = {}) =>
      page.goto(`${address}/?${new URLSearchParams(launchOptions)}`),
    /** Waits until a person can see this text, and gives its element. */
    async sees(text: string) {
      const element = page.getByText(text, { exact: true }).filter({ visible: true }).last();
      await element.waitFor();
      return element;
    },
    /** Waits until this route is the one in front, whatever its screen draws. */
    async standsOn(routeName: RouteName) {
      const inFront = 'globalThis.qvl?.route()?.name';
      await page.waitForFunction(`${inFront} === '${routeName}'`).catch(async () => {
        throw new Error(`The application stands on ${await page.evaluate(inFront)}, not on ${routeName}`);
      });
    },
    comesToRest,
    /** Waits for the end of a transition, of a sheet's slide. Gives up on a spinner. */
    settles: () => comesToRest(2000),
    /** What the stand-ins of the phone answer from now on, in this start and in later ones. */
    async plays(phone: PlayedPhone) {
      const script = `void Object.assign((globalThis.qvlPhone ??= {}), ${JSON.stringify(phone)})`;
      await Promise.all([page.addInitScript(script), page.evaluate(script)]);
    },
    skips,
    /** The member goes to another application, and comes back after these milliseconds. */
    async leavesFor(time: number) {
      await showsPage('hidden');
      await skips(time);
      await showsPage('visible');
    },
    /** An error's toast stays until its cross is pressed. */
    dismissesToast: () => page.getByRole('alert').getByRole('button').click(),
    dispatch: (action: object) => page.evaluate(`void qvl.store.dispatch(${JSON.stringify(action)})`),
    /** The state of one slice. */
    state: <State = any>(key: string) => page.evaluate<State>(`qvl.store.getState()[${JSON.stringify(key)}]`),
    screenshot: (name: string) => page.screenshot({ path: `build/screenshots/${name}.png` }),
  };
}
