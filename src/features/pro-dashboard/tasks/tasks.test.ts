/*
 * Sends the requests of a professional's dashboard, completion, subscription and invoices through
 * a signed-in store to the sandbox, and checks the state they leave. A test signs in as a sandbox
 * member, hands `run` an action together with the action that should end it, and reads the state
 * that comes back. The sandbox is shared by the whole file.
 */
import { ProProfileDashboardSelectors } from '@/domain/pros/store/profile/ProProfileDashboardSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { InvoicesSlice, requestInvoices } from '../store/InvoicesSlice';
import { ProfileSubscriptionSlice } from '../store/ProfileSubscriptionSlice';
import { ProProfileCompletionSlice } from '../store/ProProfileCompletionSlice';

const sandbox = withSandbox();
const profile = proProfileSlice.actions;
const invoices = InvoicesSlice.actions;
const completion = ProProfileCompletionSlice.actions;
const subscriptions = ProfileSubscriptionSlice.actions;
const hers = profileIdOf('professional');

test('the onboarding is remembered by the service, from which the record is read again', async () => {
  const proProfileId = profileIdOf('proNew');
  const { run } = await signedInStore(sandbox, 'proNew');
  // The read and the onboarding post are both awaited through the success of a read, so the post
  // passes only if the record is fetched again after it.
  const recordAfter = async (action: { type: string }) =>
    ProProfileDashboardSelectors.dashboard(await run(action, profile.getProProfileDashboardSuccess), proProfileId);

  expect(await recordAfter(profile.getProProfileDashboard({ proProfileId }))).toEqual({
    liveAdsCount: 0,
    onboarded: false,
  });
  expect(await recordAfter(profile.postProProfileDashboardOnboard({ proProfileId, onboarded: true }))).toEqual({
    liveAdsCount: 0,
    onboarded: true,
  });
});

test('a save reloads the completion, which an empty answer or another member’s refusal leaves in place', async () => {
  const { run } = await signedInStore(sandbox, 'professional');
  // The completion is not asked for here: the success of the save has to set off that request by
  // itself.
  const saved = await run(profile.updateProfileProSuccess({ id: hers }), completion.getProProfileCompletionSuccess);
  expect(saved.ProProfileCompletion.data?.completionRate).toBe(75);

  // The fault serves one request (`times: 1`). The first turn of the loop meets the empty body,
  // and the second, for another member's profile, meets the sandbox's own answer.
  await sandbox.fault({ path: `${hers}/completion`, status: 200, body: '', times: 1 });
  for (const proProfileId of [hers, profileIdOf('proCustomPlan')]) {
    const state = await run(
      completion.getProProfileCompletionRequest({ proProfileId }),
      completion.getProProfileCompletionFailure,
    );
    // The 75 was loaded by the save above: a failure changes the status but keeps the data already
    // held.
    expect(state.ProProfileCompletion).toMatchObject({ statusType: 'REJECTED', data: { completionRate: 75 } });
  }
});

test('a subscription’s prices become units', async () => {
  const { run } = await signedInStore(sandbox, 'professional');
  const state = await run(
    subscriptions.getProfileSubscriptionRequest({ profileId: hers }),
    subscriptions.getProfileSubscriptionRequestSuccess,
  );
  expect(state.ProfileSubscription.profileSubscription?.items[0].details?.prices?.[1]).toEqual({
    currency: 'EUR',
    taxRate: 20,
    type: 'vat',
    value: 58.8,
  });
});

test('invoices add up page by page, and the first page starts over', async () => {
  const { run } = await signedInStore(sandbox, 'professional');
  // A row holds the page asked for, the items then held, the next page and whether it is the last.
  // One store goes through the rows in order, so the lengths add up: 10, 10 more, then 5 make 25.
  // Page 4 lies past the end and adds nothing, and page 1 replaces the list, which is back at 10.
  for (const [page, length, nextPage, isLastPage] of [
    [1, 10, 2, false],
    [2, 20, 3, false],
    [3, 25, 3, true],
    [4, 25, 4, true],
    [1, 10, 2, false],
  ] as const) {
    const { Invoices } = await run(requestInvoices(hers, page), invoices.getInvoicesSuccess);
    expect(Invoices).toMatchObject({ currentPage: page, nextPage, isLastPage, totalItems: 25 });
    expect(Invoices.items).toHaveLength(length);
  }
});

// Both answers come with status 200. An empty array is a valid list and ends in success, while an
// empty body has to end in the failure action.
test.each([
  [
    'a list without paging headers is the last page',
    [],
    invoices.getInvoicesSuccess,
    { isLastPage: true, nextPage: 1 },
  ],
  ['no body is a failure', '', invoices.getInvoicesFailure, { error: { type: 'Unknown error' } }],
])('invoices: %s', async (_, body, outcome, expected) => {
  const { run } = await signedInStore(sandbox, 'professional');
  await sandbox.fault({ path: 'v2/invoices', status: 200, body });
  expect((await run(requestInvoices(hers), outcome)).Invoices).toMatchObject(expected);
});
