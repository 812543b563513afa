import { waitFor } from '@testing-library/react-native';
import { ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { memberUuid } from '@sandbox/members/members';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';

const sandbox = withSandbox();
const { actions, selectors } = ProfileBookmarksSlice;
const PATH = '/v2/profile_bookmarks';

async function asHost() {
  const { store, run, until, toasts } = await signedInStore(sandbox, 'host');
  const list = actions.getProfileBookmarksRequest({ memberId: memberUuid('host') });
  const reload = () => run(list, actions.getProfileBookmarksSuccess);
  await reload();
  const bookmarkOf = (owner: string) => selectors.ofProfile(store.getState(), profileIdOf(owner));

  function press(owner: string) {
    const profileBookmark = bookmarkOf(owner);
    store.dispatch(
      profileBookmark
        ? actions.removeProfileBookmarkRequest({ profileBookmark })
        : actions.createProfileBookmarkRequest({ profileId: profileIdOf(owner) }),
    );
  }
  return { press, bookmarkOf, reload, until, toasts };
}

test.each([
  ['professional', 1, ['POST'], true],
  ['professional', 2, ['POST', 'DELETE'], false],
  ['professional', 3, ['POST'], true],
  ['proNew', 1, ['DELETE'], false],
  ['proNew', 2, ['DELETE', 'POST'], true],
])('%s’s heart pressed %i times in a row sends %j', async (owner, presses, methods, isKept) => {
  const { press, bookmarkOf, reload, until, toasts } = await asHost();
  const sent = async () => (await sandbox.requests(PATH)).map(({ method }) => method).filter((one) => one !== 'GET');
  for (let count = 0; count < presses; count++) press(owner);
  expect(!!bookmarkOf(owner)).toBe(isKept);

  await until((state) => selectors.status(state) === 'RESOLVED' && bookmarkOf(owner)?.profile.title !== '');
  await waitFor(async () => expect(await sent()).toEqual(methods));
  const shown = bookmarkOf(owner);
  await reload();
  expect([bookmarkOf(owner), toasts()]).toEqual([shown, []]);
});

test('two hearts don’t cancel each other: both are undone when the server is gone, and the member is told', async () => {
  const { press, bookmarkOf, until, toasts } = await asHost();
  await sandbox.fault({ path: PATH, abort: true });
  press('professional');
  press('proNew');
  await until(() => !bookmarkOf('professional') && bookmarkOf('proNew'));
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/\w/)]));
});
