/*
 * Loads the ads of two profiles, and the imported ads of a member, through a signed-in store and
 * reads them back with the selectors. Lists, statuses and next pages are read by profile id,
 * imported ads by member id. The `ask` helper fixes the page size at 10, on which the expected
 * next pages depend.
 */
import {
  proProfileClassifiedsSelector as held,
  ProProfileClassifiedsSlice,
} from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import { memberUuid } from '@sandbox/members/members';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';

const sandbox = withSandbox();
const ads = ProProfileClassifiedsSlice.actions;
const [hers, his] = [profileIdOf('professional'), profileIdOf('proUnsubscribed')];
const ask = (proProfileId: string, page = 1) =>
  ads.getProClassifiedsList({ proProfileId, pagination: { page, itemsPerPage: 10 } });

test('two profiles load side by side, and each list ends on its last page, or beyond it', async () => {
  const { store, until, run } = await signedInStore(sandbox, 'member');
  store.dispatch(ask(hers));
  store.dispatch(ask(his));
  // Both requests are sent before this wait, and each profile has a status of its own, so one
  // ending cannot pass for the other.
  await until((state) => [hers, his].every((id) => held.getStatus(state, id) === 'RESOLVED'));
  // Her ads run on to a second page; his fit on the first, which is then its own next page.
  expect([hers, his].map((id) => held.getProClassifiedsNextPage(store.getState(), id))).toEqual([2, 1]);

  const state = await run(ask(hers, 2), ads.getProClassifiedsListSuccess);
  // The second page is added to the first, and the list held is then as long as the total.
  expect(held.getProClassifieds(state, hers)).toHaveLength(held.getProClassifiedsTotalItems(state, hers)!);
  // Page 2 lies beyond his last page, yet it is answered as a success, and the next page stays at
  // the one asked for instead of going back to 1.
  expect(held.getProClassifiedsNextPage(await run(ask(his, 2), ads.getProClassifiedsListSuccess), his)).toBe(2);
});

test.each([
  ['professional', true],
  ['member', false],
] as const)('the imported ads that %s asks for are narrowed to their owner: %s', async (account, isNarrowed) => {
  // Both rows ask for the same member's imported ads under the same profile; only the account that
  // asks differs.
  const memberId = memberUuid('professional');
  const { run } = await signedInStore(sandbox, account);
  const state = await run(
    ads.getImportedProClassifiedsList({ memberId, proProfileId: hers }),
    ads.getImportedProClassifiedsListSuccess,
  );
  const imported = held.getImportedProClassifieds(state, memberId)!;
  // An empty list would satisfy `every` below, so the length is checked first.
  expect(imported.length).toBeGreaterThan(10);
  // For the other account the list must hold at least one ad that does not carry this profile's
  // id.
  expect(imported.every(({ proProfileId }) => proProfileId === hers)).toBe(isNarrowed);
});
