/*
 * Decisions about sponsorships are dispatched to a store signed in to the sandbox, and the
 * resulting state, toasts and recorded actions are compared with what a member should see. Most
 * tests start from withLists, which fills four lists first, so that a row missing afterwards was
 * removed by the decision. The small selectors below it reduce those lists to vanities, which
 * keeps the expectations short. Waiting is done on state through until, or on a closing action
 * through run, since timers do not move by themselves here. The last tests follow a newcomer's
 * admission and the reading of counters when the app returns to the foreground.
 */
import { AppState, type AppStateStatus } from 'react-native';
import type { Clients } from '@/core/bindings';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { NotificationSlice } from '@/domain/notifications/store/NotificationSlice';
import { NetworkSlice } from '@/services/connectivity/NetworkSlice';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { startStore } from '@test/startStore';
import { network } from '../feature';
import {
  AskSponsorShipSlice,
  HideReferralSlice,
  HideSuggestedReferralSelectors,
  HideSuggestedReferralSlice,
  IgnorePendingSponsorshipSlice,
  SponsorUserSlice,
} from '../store/decisionSlices';
import { PendingRefereesSlice } from '../store/PendingRefereesSlice';
import { PendingReferrerSlice } from '../store/PendingReferrerSlice';
import { PendingSponsorshipsSlice } from '../store/PendingSponsorshipsSlice';
import { PotentialSponsorsSelectors, PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { ReferralRequestSlice } from '../store/ReferralRequestSlice';
import { SuggestedRefereesSlice } from '../store/SuggestedRefereesSlice';

/**
 * One sandbox serves every test below; faults are set on it, and several accounts can sign in to
 * it within one test.
 */
const sandbox = withSandbox();
const { sponsorUserRequest, sponsorUserSuccess, sponsorUserFailure } = SponsorUserSlice.actions;
const { requestIgnorePotentialSponsor: hide } = HideSuggestedReferralSlice.actions;
const { requestReferralRequest, requestFailure } = ReferralRequestSlice.actions;

// Timers stand still, so that no toast leaves before it is read. Requests need the others.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));

/**
 * These are keys of the root state, spelled as the slices are mounted, so that one loop can check
 * the status of all four lists.
 */
const LISTS = ['PendingSponsorships', 'PendingReferees', 'suggestedMembers', 'PotentialSponsors'] as const;

/**
 * Signs in and loads the four lists before handing over the store. The reload it returns lets a
 * test ask the sandbox again, to tell a row that was only removed from the store from one that is
 * gone for good.
 */
async function withLists(account: 'member' | 'pending' | 'host') {
  const signedIn = await signedInStore(sandbox, account);
  const { store, until } = signedIn;
  async function reload() {
    store.dispatch(PendingSponsorshipsSlice.actions.requestPendingSponsorships());
    store.dispatch(PendingRefereesSlice.actions.requestPendingReferees());
    store.dispatch(SuggestedRefereesSlice.actions.requestSuggestedReferees());
    store.dispatch(PotentialSponsorsSlice.actions.requestPotentialSponsors());
    // All four must have succeeded: a list that ends as REJECTED does not meet this condition, so
    // no test goes on with a half-filled store.
    await until((state) => LISTS.every((list) => state[list].statusType === 'RESOLVED'));
  }
  await reload();
  return { ...signedIn, reload };
}

const vanities = (entries: { member: { vanity: string } }[]) => entries.map(({ member }) => member.vanity);
const received = (state: RootState) => state.PendingSponsorships.pendingSponsorships;
/**
 * Received requests name the other person under relatedMember, not member, so vanities cannot be
 * used on them.
 */
const waiting = (state: RootState) => received(state).map(({ relatedMember }) => relatedMember.vanity);
const referees = (state: RootState) => state.PendingReferees.pendingReferees;
const suggested = (state: RootState) => vanities(state.suggestedMembers.suggestedReferees);
/**
 * Read through the selector, not from the raw items, so the tests see the sponsors that count as
 * valid.
 */
const possible = (state: RootState) => vanities(PotentialSponsorsSelectors.validPotentialSponsor(state));

// prettier-ignore
test.each([
  ['IgnorePendingSponsorship', 'member', waiting, (state: RootState, at: number) => IgnorePendingSponsorshipSlice.actions.requestIgnorePendingSponsorship(received(state)[at])],
  ['HideReferral', 'member', (state: RootState) => vanities(referees(state)), (state: RootState, at: number) => HideReferralSlice.actions.requestIgnorePendingReferee(referees(state)[at])],
  ['HideSuggestedReferral', 'member', suggested, (state: RootState, at: number) => hide({ vanity: suggested(state)[at] })],
  ['AskSponsorShip', 'pending', possible, (state: RootState, at: number) => AskSponsorShipSlice.actions.requestAskSponsorShip({ vanity: possible(state)[at], origin: 'social_graph' })],
] as const)('%s: a refusal frees the row and is told; two at once both end, for good', async (key, account, rowsOf, decide) => {
  // Each case brings its own account, its way to read the rows and its way to build a decision
  // from a state and an index, so the four slices share these steps.
  const { store, until, toasts, reload } = await withLists(account);
  // Both later decisions are built from this snapshot. Taken from the live state, index 1 could
  // point to another row once the first one has left.
  const before = store.getState();
  const rows = () => rowsOf(store.getState());
  // A slice is settled when its waitingFor is empty, whether the answers were good or bad.
  const settled = () => until((state) => !state[key].waitingFor.length);

  // With times at 1 only the first decision is refused. Both fields hold the same text, so the
  // case passes whichever of them a task reads.
  await sandbox.fault({ path: '/api/', status: 403, body: { detail: 'Non.', message: 'Non.' }, times: 1 });
  store.dispatch(decide(before, 0));
  await settled();
  // After the refusal the rows equal those of the snapshot: the row is still there and can be
  // decided on again.
  expect([store.getState()[key].statusType, toasts(), rows()]).toEqual(['REJECTED', ['Non.'], rowsOf(before)]);

  store.dispatch(decide(before, 0));
  // Sent without waiting for the one before, so two rows are under way in the same slice.
  store.dispatch(decide(before, 1));
  await settled();
  // Rows 0 and 1 have left, so what remains starts at the old index 2.
  expect(rows()).toEqual(rowsOf(before).slice(2));
  await reload();
  // After a fresh load the old third row is still the first one, which shows that the sandbox kept
  // both decisions.
  expect(rows()[0]).toBe(rowsOf(before)[2]);
});

test('one hide busies one row, and empties both lists of that member', async () => {
  const { store, until } = await withLists('member');
  const [vanity, other] = suggested(store.getState());
  const isBusy = (one: string) => HideSuggestedReferralSelectors.isFetchingFor(store.getState(), one);
  // The member must be in the list of possible sponsors as well, or their absence at the end would
  // prove nothing.
  expect(possible(store.getState())).toContain(vanity);

  store.dispatch(hide({ vanity }));
  // Read right after the dispatch, before any answer: only the row that was hidden is busy, its
  // neighbour stays usable.
  expect([isBusy(vanity), isBusy(other)]).toEqual([true, false]);
  await until(() => !isBusy(vanity));
  expect([...possible(store.getState()), ...suggested(store.getState())]).not.toContain(vanity);
});

test('a sponsorship answers the request, lowers the counter, flags the suggestion and reaches the profile', async () => {
  const { run } = await withLists('member');
  // Waits for the new counters, not for the sponsorship's own success, because the state it
  // returns must already hold the lowered number.
  const sponsor = (vanity: string) =>
    run(sponsorUserRequest({ vanity, link: 'Collègues' }), NotificationSlice.actions.updateSuccess, sponsorUserFailure);

  let state = await sponsor('salome-weber');
  expect(waiting(state)).not.toContain('salome-weber');
  // The member starts with twelve received requests; answering one leaves eleven.
  expect(state.Notification.nbPendingSponsorships).toBe(11);
  // This sponsorship is the third, which ends the pending state of the profile as well as raising
  // nbSponsors.
  const salome = { isMySponsee: true, isPending: false, nbSponsors: 3, relationship: 'Collègues' };
  expect(UserProfileSelectors.user(state, 'salome-weber')?.item).toMatchObject(salome);

  state = await sponsor('marc-dubois');
  // The second sponsorship answers no received request, so the list stays at eleven and only the
  // suggestion changes.
  expect(waiting(state)).toHaveLength(11);
  // A sponsored suggestion stays in its list and carries a flag, where a hidden one is taken out.
  const flagged = state.suggestedMembers.suggestedReferees.filter((entry) => entry.invitationSentRecently);
  expect(vanities(flagged)).toEqual(['marc-dubois']);
});

test('the lists that both profiles hold show a new sponsorship', async () => {
  const { store, until } = await signedInStore(sandbox);
  const { vanity } = memberOf('member');
  const pagination = { page: 1, perPage: 20 };
  // The two sides of one relation: the sponsors of the new sponsee, and the sponsees of the member
  // who signs in.
  const listsOf = ({ userProfile }: RootState) => [userProfile['salome-weber'].sponsors, userProfile[vanity].sponsees];
  store.dispatch(UserProfileSlice.actions.requestSponsors({ vanity: 'salome-weber', pagination }));
  store.dispatch(UserProfileSlice.actions.requestSponsees({ vanity, pagination }));
  // Both lists must be filled before the sponsorship, so that the new names come from the decision
  // and not from a first load.
  await until((state) => listsOf(state).every((list) => list?.items?.length));

  store.dispatch(sponsorUserRequest({ vanity: 'salome-weber', link: 'Collègues' }));
  // Passes only once each list names the other person; one side alone keeps it waiting.
  await until((state) => {
    const [sponsors, sponsees] = listsOf(state).map((list) => list?.items?.map((member) => member.vanity));
    return sponsors?.includes(vanity) && sponsees?.includes('salome-weber');
  });
});

test.each([
  [
    { member: { vanity: 'emma-barbier', referee: false } },
    { 'emma-barbier': { user: { item: { isMySponsee: true } } } },
  ],
  [{ id: 1 }, {}],
])('a sponsorship answered by %j stands', async (body, profiles) => {
  const { run } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'referrals', body });
  // Both bodies must lead to success. The first names a member, whose profile is then marked as a
  // sponsee although the body says referee is false; the second names nobody and creates no
  // profile.
  const state = await run(sponsorUserRequest({ vanity: 'emma-barbier', link: 'Voisines' }), sponsorUserSuccess);
  expect(state.userProfile).toMatchObject(profiles);
  // An empty expected object matches any state in toMatchObject, so the keys are compared too.
  expect(Object.keys(state.userProfile)).toEqual(Object.keys(profiles));
});

test.each([
  [undefined, 'Vous avez déjà parrainé deux nouveaux inscrits ce mois-ci.'],
  [{ abort: true }, 'Problème de connexion Internet. Veuillez réessayer ultérieurement.'],
])('a sponsorship that fails (%j) is told, and the request stays', async (fault, text) => {
  const { run, toasts } = await withLists('host');
  // Without a fault the sandbox answers by its own rule, which refuses this account; with one, the
  // connection breaks off.
  if (fault) await sandbox.fault({ path: 'referrals', ...fault });
  const state = await run(sponsorUserRequest({ vanity: 'emma-barbier', link: 'Locataire' }), sponsorUserFailure);
  // The text appears twice in the expectation: once held in the slice, and once as the only toast.
  expect([state.SponsorUser.statusText, ...toasts()]).toEqual([text, text]);
  expect(waiting(state)).toContain('emma-barbier');
});

test('a motivated request leaves all as it was when refused, and reloads counters and sent requests when taken', async () => {
  const { store, run, until, toasts } = await withLists('pending');
  // Both names are needed: the request is addressed by uuid, while the list is read by vanity.
  const { vanity, uuid } = store.getState().PotentialSponsors.items[0].member;

  const refused = await run(
    requestReferralRequest({ vanity, requestedTo: uuid, motivation: 'Trop court' }),
    requestFailure,
  );
  expect(refused.ReferralRequest.error).toBe('Votre message doit contenir de 30 à 150 caractères.');
  // A status of IDLE shows that the refusal did not lead to a reading of the counters.
  expect([possible(refused)[0], refused.ReferralRequestStats.statusType]).toEqual([vanity, 'IDLE']);
  expect(toasts()).toEqual([refused.ReferralRequest.error]);

  // This text has 44 characters and fits the range of 30 to 150; the refused one has 10.
  const motivation = 'Je viens chaque samedi dans votre librairie.';
  store.dispatch(requestReferralRequest({ vanity, requestedTo: uuid, motivation }));
  // The two reloads end in no fixed order, so both results are awaited.
  await until((state) => state.SentMotivatedRequests.items && state.ReferralRequestStats.item);
  // Awaited referrers are not among the reloads that follow a request, so they are asked for here.
  const { requestPendingReferrers, pendingReferrersSuccess } = PendingReferrerSlice.actions;
  const state = await run(requestPendingReferrers(), pendingReferrersSuccess);
  expect(possible(state)).not.toContain(vanity);
  // Arrays must match in length, so exactly two requests were sent, the new one first; two out of
  // five leaves the three that remain.
  expect(state).toMatchObject({
    ReferralRequest: { statusType: 'RESOLVED' },
    ReferralRequestStats: { item: { maxMotivatedRequests: 5, nbRemainingMotivatedRequests: 3 } },
    SentMotivatedRequests: { items: [{ relatedMember: { vanity }, inward: { motivation } }, {}] },
    PendingReferrers: { items: [{ vanity }, { vanity: memberOf('professional').vanity }] },
  });
});

test('a newcomer whose third sponsor agrees is a member at the next press of a tab, and sees all three', async () => {
  const { store, until, actions } = await signedInStore(sandbox, 'pending');
  const { vanity } = memberOf('pending');
  // Gives undefined while the list is not loaded, which is why it can also serve as the condition
  // to wait for.
  const sponsors = ({ userProfile }: RootState) => userProfile[vanity].sponsors?.items?.length;
  const pressTab = () => store.dispatch(NotificationSlice.actions.requestUpdate());
  // The admission is only followed for a user who is marked as pending.
  store.dispatch(CurrentUserSlice.actions.updateProfile({ isPending: true }));
  store.dispatch(UserProfileSlice.actions.requestSponsors({ vanity, pagination: { page: 1, perPage: 3 } }));
  await until(sponsors);
  pressTab();
  // The record read at the first press must have come back, or the check below would pass before
  // any news could arrive.
  await until(({ OwnRecord }) => OwnRecord.statusType === 'RESOLVED');
  expect([store.getState().currentUser.item?.isPending, sponsors(store.getState())]).toEqual([true, 1]);

  // Two other accounts sign in with stores of their own and sponsor the newcomer in turn. With the
  // one sponsor already held that makes three, and the newcomer's store hears nothing of it.
  for (const account of ['member', 'professional'] as const) {
    const sponsor = await signedInStore(sandbox, account);
    await sponsor.run(sponsorUserRequest({ vanity, link: 'Voisins' }), sponsorUserSuccess);
  }
  pressTab();
  // The profile and the list change at different moments: first the record ends the pending state,
  // then the sponsors are loaded again.
  await until((state) => !state.currentUser.item?.isPending && sponsors(state) === 3);
  expect(actions).toContainEqual(PendingReferrerSlice.actions.requestPendingReferrers());
});

test.each([
  ['a newcomer', 1, { vanity: 'lucas', isPending: true }, 1],
  ['a newcomer', 60, { vanity: 'lucas', isPending: true }, 1],
  ['a member', 4, { vanity: 'camille' }, 0],
  ['a member', 5, { vanity: 'camille' }, 1],
  ['a visitor', 60, {}, 0],
])('for %s who comes back after %i minutes the counters are read as often as needed', (_, minutes, member, times) => {
  // The promise never settles, so no answer can change the state and only the requests themselves
  // are counted.
  const { store, actions } = startStore({ clients: { platform: { getNotifications: () => new Promise(() => {}) } } });
  store.dispatch(CurrentUserSlice.actions.updateProfile(member));
  // Cleared before the feature starts, so that the calls hold only the listeners it adds.
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  network.afterFirstScreen!({} as Clients);
  const tell = (state: AppStateStatus) => listen.mock.calls.forEach(([, listener]) => listener(state));

  tell('background');
  // Moves the clock without running a timer. Five minutes are 300,000 ms and cause a reading for a
  // member, four do not; a newcomer needs only one.
  jest.setSystemTime(Date.now() + minutes * 60_000);
  // A phone that wakes may still look for its network.
  store.dispatch(NetworkSlice.actions.setNetworkStatus(false));
  tell('active');
  // Emptied in place, since the store keeps writing to this same array. What was dispatched while
  // offline is left out of the count.
  actions.length = 0;
  store.dispatch(NetworkSlice.actions.setNetworkStatus(true));
  expect(actions.filter(NotificationSlice.actions.requestUpdate.match)).toHaveLength(times);
});
