import type { AccountName } from '@sandbox/accounts';
import { NavigationActions } from '@/navigation/actions';
import { eventually } from '../harness/eventually';
import type { App, withApp } from '../harness/withApp';

type Name = string | RegExp;
type Query = Record<string, unknown>;

const IN_EVERY_REQUEST = ['page', 'perPage', 'itemsPerPage', 'dateTo', 'appOrigin', 'appVersion'];
const DEFAULTS = { type: 'offering', rootLocales: ['en', 'fr'] };

const isConfigured = ({ page }: App) =>
  page.waitForFunction('globalThis.qvl?.store.getState().classifiedFilters.filterConfig.item');

/** A member in front of the results of an empty search, and the ways to drive its chips and the form. */
export async function openFilters({ open, sandbox }: ReturnType<typeof withApp>, account: AccountName = 'member') {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;

  async function showEverything() {
    await isConfigured(app);
    await app.standsOn('HOME_CLASSIFIEDS_LIST');
    await app.dispatch({ type: 'classifiedFilters/setSearchActiveFilters', payload: {} });
    await app.dispatch(NavigationActions.navigate({ routeName: 'SEARCH_CLASSIFIED_LIST_SCREEN' }));
    await page.getByTestId('chips').waitFor();
  }
  await app.signIn(account);
  await showEverything();

  const front = () => page.getByRole('dialog').last();
  const allClosed = () => eventually(async () => expect(await page.getByRole('dialog').count()).toBe(0));
  const chips = () => page.getByTestId('chips').getByRole('button');
  const button = (name: Name) => page.getByRole('button', { name, exact: true }).last();

  return {
    ...app,
    front,
    allClosed,
    button,
    field: (name: string) => page.getByTestId(`filter_${name}`),
    async pressChip(name: Name) {
      await allClosed();
      await page.getByTestId('chips').getByRole('button', { name, exact: true }).click();
    },
    hasChips: (...texts: unknown[]) => eventually(async () => expect(await chips().allInnerTexts()).toEqual(texts)),
    async pickCategory(group: string, name: string) {
      await front().getByRole('button', { name: group }).click();
      await page.getByRole('radio', { name, exact: true }).click();
      await allClosed();
    },
    async restart() {
      await app.start();
      await showEverything();
    },
    /** The last search that reached the server is exactly this one, over the default type and languages. */
    asks: (expected: Query) =>
      eventually(async () => {
        const searches = (await sandbox.requests('v2/ads')).filter(
          ({ method, path, query }) => method === 'GET' && path.endsWith('/ads') && !query.imageProvided,
        );
        const sent = Object.entries(searches.at(-1)?.query ?? {}).filter(([name]) => !IN_EVERY_REQUEST.includes(name));
        expect(Object.fromEntries(sent)).toEqual({ ...DEFAULTS, ...expected });
      }),
  };
}
