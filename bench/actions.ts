import { serveFolder } from '../e2e/harness/serveFolder';
import { buildPage } from './buildPage';
import { inTurns, printCount, printRatio } from './report';
import { gaugesOf, openAs, openDevice, type Stage } from './Stage';

const ROUNDS = 15;
const ACTIONS = 2000;
const TABS = ['Membres', 'Publier', 'Messages', 'Profil', 'Explorer'];

// It changes the state, so that every mounted selector is asked, but nothing that a member's screens show.
const UNSEEN = `{ type: 'Signup/setEmail', payload: { email: String(n) } }`;
const COUNT = `{ type: 'counter/add' }`;

/** One dispatched action, with its reducers, its workers and whoever listens to the store. */
export async function actions(stage: Stage) {
  const site = await serveFolder(await buildPage('stores.ts'));
  const { page, start } = await openDevice({ ...stage, origin: site.origin });
  await start();
  const bare = { page, ...(await gaugesOf(page)) };

  const app = await openAs(stage, 'member');
  for (const tab of TABS) {
    await app.page.getByText(tab, { exact: true }).last().click();
    await app.rests();
    if (tab === 'Publier') await app.dispatch({ type: 'Navigation/BACK' });
  }
  const commitsBefore = await app.commits();
  if (!commitsBefore) throw new Error('Commits are not being counted');

  const microsecondsOf = (where: typeof bare, store: string, action: string) => async () => {
    // In a task of the page's own: the time of a script that the debugger runs isn't counted as one.
    const script = `new Promise((resolve) => setTimeout(resolve)).then(() => {
      const before = ${store}.getState();
      for (let n = 0; n < ${ACTIONS}; n++) ${store}.dispatch(${action});
      return before !== ${store}.getState();
    })`;
    const cost = await where.costOf(async () => {
      if (!(await where.page.evaluate(script))) throw new Error(`${action} changes nothing`);
    });
    return (cost * 1000) / ACTIONS;
  };
  const [smallest, whole, longTable, live] = await inTurns(ROUNDS, [
    microsecondsOf(bare, 'stores.smallest', COUNT),
    microsecondsOf(bare, 'stores.whole', COUNT),
    microsecondsOf(bare, 'stores.longTable', COUNT),
    microsecondsOf(app, 'qvl.store', UNSEEN),
  ]);
  await app.rests();
  const commits = (await app.commits()) - commitsBefore;
  await Promise.all([app.close(), page.context().close()]);
  site.stop();

  printRatio('An action, over a store with one of each', whole, smallest, 'µs', 10);
  printRatio('  with 1000 more bindings, over without', longTable, whole, 'µs');
  printRatio('  unseen, five tabs visited, over one of each', live, smallest, 'µs', 10);
  printCount('  React commits meanwhile', commits, `in ${ROUNDS * ACTIONS} actions`, 0);
}
