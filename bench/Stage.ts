import type { Browser, Page } from 'playwright-core';
import type { AccountName } from '@sandbox/accounts';
import type { Sandbox } from '@sandbox/launchSandbox';
import { openApp } from '../e2e/harness/openApp';
import { withSession } from '../e2e/harness/withSession';

/** What every measure is handed: the release bundle at `origin`, its sandbox and a browser. */
export interface Stage {
  browser: Browser;
  sandbox: Sandbox;
  origin: string;
}

export type Member = Awaited<ReturnType<typeof openAs>>;

// React tells this hook of each commit, in a release build too.
const COUNT_COMMITS = `globalThis.commits = 0;
globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => commits++ }`;

// Waiting in the page costs it a check a frame. A locator would bring in, and keep, a whole engine of selectors.
const UNTIL = `globalThis.frame = () => new Promise(requestAnimationFrame);
globalThis.until = async (holds) => {
  for (const deadline = Date.now() + 30000; !holds(); await frame()) {
    if (Date.now() > deadline) throw new Error('Never held: ' + holds);
  }
}`;

const QUIET_MS = 1000;

/** The gauges of a page. Its time is the processor's, on the page's own thread: other programs hardly move it. */
export async function gaugesOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });

  async function busyTime() {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  }

  return {
    session,
    /** The milliseconds that the page works, layout and painting included, while this runs. */
    async costOf(work: () => Promise<unknown>) {
      const before = await busyTime();
      await work();
      return (await busyTime()) - before;
    },
    /** In bytes, once all that can be collected has been. */
    async heap() {
      for (let pass = 0; pass < 3; pass++) await session.send('HeapProfiler.collectGarbage');
      return (await session.send('Runtime.getHeapUsage')).usedSize;
    },
  };
}

export async function openDevice({ browser, origin, sandbox }: Stage) {
  const app = await openApp(browser, origin, { settings: sandbox.settings, pixelRatio: 1 });
  app.page.setDefaultTimeout(60_000);
  return withSession(app, origin, sandbox);
}

/** A member on their home. */
export async function openAs(stage: Stage, account: AccountName) {
  const app = await openDevice(stage);
  const { page } = app;
  await page.addInitScript(`${COUNT_COMMITS};${UNTIL}`);
  await app.signIn(account);
  await page.evaluate(`until(() => document.querySelector('[data-testid^="card_"]'))`);
  const commits = () => page.evaluate<number>('commits');

  return {
    ...app,
    ...(await gaugesOf(page)),
    commits,
    /** Waits until nothing has been drawn for a second. */
    async rests() {
      for (let before; before !== (before = await commits());) await page.waitForTimeout(QUIET_MS);
    },
    /** A figure taken on an application that failed meanwhile would mean nothing. */
    async close() {
      await page.context().close();
      if (app.errors.length) throw new Error(app.errors.join('\n'));
    },
  };
}
