import { gzipSync } from 'node:zlib';
import { bundleFolder } from '../scripts/exportBundle';
import { NOTE_MODULES, sourcesOfModules } from './modulesRun';
import { inTurns, megabytes, print, printCount, printRatio } from './report';
import { openDevice, type Stage } from './Stage';

const VISITS = 15;
// Counted the same way at 47b2e70, when the application had only its foundation and the sign-in.
const MODULES_BEFORE_FEATURES = 1034;

// The splash has no heading, and every screen has one.
const ANY_SCREEN = 'h1';
const AD_CARD = '[data-testid^="card_"]';

// The tutorial is no route's screen, whatever its name: it is one of the overlays, which are all mounted at start.
const OWN_SCREENS = /\/(Splash|AuthenticationLanding|Tutorial)Screen\.tsx$/;
const TOO_EARLY =
  /Screen\.tsx$|Card\w*\.tsx$|(Map|Calendar)\w*\.tsx$|platform\/map\/|ui\/calendar\/|leaflet|native-calendars|\/fixtures\//;

interface Visit {
  until: string;
  isMember?: boolean;
  /** Noting them takes time: such a visit isn't one to be timed. */
  notesModules?: boolean;
}

/** A start with nothing cached: how long until this is drawn, and what was run and fetched for it. */
async function visit(stage: Stage, { until, isMember, notesModules }: Visit) {
  const { page, start, storeSession } = await openDevice(stage);
  if (isMember) await storeSession('member');
  if (notesModules) await page.addInitScript(NOTE_MODULES);
  await page.addInitScript(`globalThis.drawn = new Promise((resolve) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('${until}')) return;
      observer.disconnect();
      resolve({ milliseconds: performance.now(), modules: [...(globalThis.modulesRun ?? [])] });
    }).observe(document, { childList: true, subtree: true });
  })`);
  await start();
  const drawn = await page.evaluate<{ milliseconds: number; modules: number[] }>('drawn');
  const fetched = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  await page.context().close();
  return { ...drawn, files: [stage.origin, ...fetched.filter((address) => address.startsWith(stage.origin))] };
}

/** What a visitor's start runs and loads. */
export async function modules(stage: Stage) {
  const landing = await visit(stage, { until: ANY_SCREEN, notesModules: true });
  const sources = sourcesOfModules(bundleFolder('web'));
  const names = landing.modules.map((id) => sources.get(id)!);
  const early = names.filter((name) => TOO_EARLY.test(name) && !OWN_SCREENS.test(name));
  const files = await Promise.all(landing.files.map(async (address) => (await fetch(address)).arrayBuffer()));

  const more = names.length - MODULES_BEFORE_FEATURES;
  printCount('More modules before the landing', more, `${names.length} against ${MODULES_BEFORE_FEATURES}`, 400);
  printCount('  screens, cards, maps, calendars or fixtures', early.length, early.join(' ') || 'none', 0);
  print('First load (gzip, fonts included)', megabytes(files.reduce((sum, file) => sum + gzipSync(file).length, 0)));
}

export async function start(stage: Stage) {
  const timeOf = (what: Visit) => async () => (await visit(stage, what)).milliseconds;
  const [landing, cards] = await inTurns(VISITS, [
    timeOf({ until: ANY_SCREEN }),
    timeOf({ until: AD_CARD, isMember: true }),
  ]);

  printRatio('A member’s first ad cards, over the landing', cards, landing, 'ms', 1.5);
}
