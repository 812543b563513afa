import { source as axeSource } from 'axe-core';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { i18n } from '@/i18n/i18n';
import type { RouteName } from '@/navigation/RouteName';
import { memberOf } from '@sandbox/members/members';
import { brokenWords } from '@test/tour/brokenWords';
import { askAs, loadRecords } from '@test/tour/loadRecords';
import { isShown, itineraries, stepsTo, type Check, type Stops, type Traveller } from '@test/tour/Stop';
import { stopsOn } from '@test/tour/stops';
import { withApp, type App } from '../harness/withApp';
import { inspectScreen } from './inspectScreen';

// The table uses the application's normalisers and texts here in Node, where these modules don't load.
jest.mock('@/platform/settings/buildSettings', () => ({ buildSettings: {} }));
jest.mock('uuid', () => ({ v4: require('node:crypto').randomUUID }));

interface Pass {
  /** Its folder under `build/screenshots/tour`. */
  name: string;
  language: 'fr' | 'en';
  system: 'android' | 'ios';
  /** The server lets each member in, then answers every request with an error. */
  isFailing?: boolean;
}

// The narrowest phone. A wider one, for looking: TOUR_WIDTH=390.
const width = Number(process.env.TOUR_WIDTH ?? 320);
const PATIENCE = 30_000;
const WAY_BACK = { fr: /^(Retour|Fermer|Annuler)/, en: /^(Back|Return|Close|Cancel)/ };
/** Pictures have their stand-in, and the flags are asked for again behind whatever screen is open. */
const NO_SCREENS_LOAD = /^\/(pictures|images)\/|feature_flags/;
/** On a slow machine a toast has gone by the time its screen is looked at. */
const NOTE_TOASTS = `globalThis.toasts = new Set();
  void qvl.store.subscribe(() => qvl.store.getState().Toast.messages.forEach(({ text }) => toasts.add(text)))`;
const RETRY = /^(Réessayer|Recharger)/;

/** One test that opens every route, with a browser for each traveller, and tells all the faults together. */
export function tour(title: string, pass: Pass) {
  const { sandbox, open } = withApp();
  const { language, system, isFailing } = pass;
  const locale = language === 'fr' ? 'fr-FR' : 'en-GB';

  async function prepare(traveller: Traveller) {
    const app = await open({ locale, system, pixelRatio: 1, size: { width, height: Math.round(width * 2.165) } });
    // Seven browsers start at once, beside those of the other passes.
    app.page.setDefaultTimeout(90_000);
    // Rows that come in one by one would be waited for on every list.
    await app.page.emulateMedia({ reducedMotion: 'reduce' });
    if (traveller === 'visitor') return app;
    const account = `/api/v2/members/${memberOf(traveller).vanity}`;
    if (language === 'en') await askAs(sandbox, traveller, account, 'PUT', { locale: 'en_GB' });
    await app.storeSession(traveller);
    return app;
  }

  test(
    title,
    async () => {
      await i18n.changeLanguage(language === 'fr' ? 'fr' : locale);
      const stops = stopsOn(await loadRecords(sandbox));
      const travellers = itineraries(stops);
      const apps = await Promise.all(travellers.map(([traveller]) => prepare(traveller)));
      if (isFailing) {
        for (const [traveller] of travellers) {
          // A fault without an answer lets its request through.
          if (traveller !== 'visitor')
            await sandbox.fault({ path: `/v2/members/${memberOf(traveller).vanity}`, times: 1 });
        }
        await sandbox.fault({ path: '/', status: 500 });
      }

      const faults: Partial<Record<RouteName, string[]>> = {};
      await Promise.all(
        travellers.map(async ([traveller, routes], index) => {
          const visit = await setOff(apps[index], traveller, stops, pass);
          for (const route of routes) {
            const found = await visit(route).catch((error) => [String(error)]);
            if (found.length) faults[route] = found;
          }
        }),
      );
      expect(faults).toEqual({});
    },
    600_000,
  );
}

/** Starts the application, and gives the visit of one route, which ends with that route's faults. */
async function setOff(app: App, traveller: Traveller, stops: Stops, { name, language, isFailing }: Pass) {
  const { page } = app;
  let failedLoads: string[] = [];
  page.on('response', (answer) => {
    const { pathname } = new URL(answer.url());
    const isLoad = answer.request().method() === 'GET' && !NO_SCREENS_LOAD.test(pathname);
    if (isLoad && answer.status() === 500) failedLoads.push(pathname);
  });

  const rests = (patience = PATIENCE) => app.comesToRest(patience, PATIENCE);
  const dispatch = (actions: object[]) =>
    page.evaluate(`${JSON.stringify(actions)}.forEach((action) => qvl.store.dispatch(action))`);

  await app.start();
  await page.waitForFunction(`globalThis.qvl?.route() && qvl.route().name !== 'SPLASHSCREEN'`);
  await page.evaluate(axeSource);
  await page.evaluate(NOTE_TOASTS);
  await rests();

  return async function visit(route: RouteName) {
    const [home, ...steps] = stepsTo(route, stops);
    const { messages } = await app.state<{ messages: { uuid: string }[] }>('Toast');
    await dispatch([...home, ...messages.map(ToastSlice.actions.removeMessage)]);
    await rests();
    failedLoads = [];
    await page.evaluate('toasts.clear()');
    let hasEnded = true;
    for (const step of steps) {
      await dispatch(step);
      hasEnded = await rests(stops[route].excused?.resting ? 0 : PATIENCE);
    }
    let faults = await faultsOf(route);
    if (faults.length) {
      // What is only on its way in, behind a timer, is in place at a second look.
      await page.waitForTimeout(1000);
      await rests();
      faults = await faultsOf(route);
    }
    await app.screenshot(`tour/${name}/${route}`);
    const isEndless = !hasEnded && !stops[route].excused?.resting;
    return [...app.errors.splice(0), ...(isEndless ? ['never ends loading'] : []), ...faults];
  };

  async function faultsOf(route: RouteName) {
    const { texts, controls, tooWide, ...seen } = await page.evaluate(inspectScreen);
    const alerts = [...seen.alerts, ...(await page.evaluate<string[]>('[...toasts]'))];
    const inFront = await page.evaluate<string>('qvl.route().name');

    const unlessExcused = (check: Check, faults: string[]) => (stops[route].excused?.[check] ? [] : faults);
    const unless = (holds: unknown, fault: string) => (holds ? [] : [fault]);
    const offered = controls.filter(({ isOnTop }) => isOnTop);
    const tellsFailure = alerts.length || offered.some((control) => RETRY.test(control.name));
    const hasWayBack = offered.some((control) => control.isMainTab || WAY_BACK[language].test(control.name));
    return [
      // A screen that can't be loaded may also close, or stay shut, and say so.
      ...unlessExcused(
        'staying',
        unless(isShown(route, inFront) || (isFailing && alerts.length), `ends on ${inFront}`),
      ),
      ...brokenWords([...texts, ...controls.map((control) => control.name)], stops[route]),
      ...controls.flatMap((control) => unless(control.name, `has a control without a name: ${control.markup}`)),
      ...unlessExcused(
        'width',
        [...new Set(tooWide)].map((text) => `is wider than the phone at "${text}"`),
      ),
      ...unlessExcused('wayBack', unless(hasWayBack, 'has no way back')),
      ...(isFailing
        ? unlessExcused(
            'tellsFailure',
            unless(
              failedLoads.length ? tellsFailure : texts.length,
              `says nothing of ${[...new Set(failedLoads)].join(', ') || 'anything'}`,
            ),
          )
        : alerts.map((text) => `tells of a failure: "${text}"`)),
    ];
  }
}
