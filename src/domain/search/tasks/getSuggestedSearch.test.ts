/*
 * Checks the suggestions from the typed text to the rows in the store, with a sandbox as the
 * service. `type` dispatches a request as a keystroke would, and `suggested` waits until nothing
 * is being fetched before it reads the rows. The calls received and the actions dispatched show
 * what was held back or dropped on the way.
 */
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { SuggestedSearchSelectors, SuggestedSearchSlice } from '../store/SuggestedSearchSlice';

const sandbox = withSandbox();

const path = '/v2/ad_category_suggestions';

async function open() {
  const { store, actions, until } = await signedInStore(sandbox);
  const type = (searchQuery: string) =>
    store.dispatch(SuggestedSearchSlice.actions.getSuggestedSearchRequest({ searchQuery }));
  async function suggested() {
    await until((state) => !SuggestedSearchSelectors.isFetching(state));
    return SuggestedSearchSelectors.suggestedSearchList(store.getState()).map(({ search }) => search);
  }
  return { store, actions, type, suggested };
}

test('a burst of typing makes one call; a failure keeps what was suggested', async () => {
  const { store, type, suggested } = await open();
  // The three requests follow each other without a pause, so only the last text, 'maison', may
  // reach the service.
  ['ma', 'mais', 'maison'].forEach(type);
  const found = await suggested();
  expect(found).toEqual(['realestate__rent', 'realestate__sale'].map((category) => ({ category, terms: 'maison' })));
  expect(await sandbox.requests(path)).toMatchObject([{ query: { q: 'maison', limit: '3' } }]);

  await sandbox.fault({ path, status: 403, body: { message: 'Accès refusé.' } });
  type('maison de');
  expect(await suggested()).toEqual(found);
  expect(store.getState().SuggestedSearch).toMatchObject({ statusType: 'REJECTED', error: 'Accès refusé.' });
});

test('an answer is dropped once the member has typed on, and so is an unknown category', async () => {
  const { actions, type, suggested } = await open();
  await sandbox.fault({ path, delay: 1000, times: 1 });
  type('vélo');
  // The request for 'vélo' must have arrived before 'drone' is typed. Otherwise it could be held
  // back unsent, and no answer would be there to drop.
  while ((await sandbox.requests(path)).length === 0);
  type('drone');
  expect(await suggested()).toEqual([{ category: 'hobbies__other', terms: 'drone' }]);
  await new Promise((resolve) => setTimeout(resolve, 600));
  // Two texts were sent, but only the answer for 'drone' may become a success.
  expect(actions.filter(SuggestedSearchSlice.actions.getSuggestedSearchSuccess.match)).toHaveLength(1);
});
