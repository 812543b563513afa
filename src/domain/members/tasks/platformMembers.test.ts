/*
 * Checks what the platform's answers do to profiles, booking rules, the search and a change of
 * one's own profile. Each test signs in to the sandbox, sometimes with a fault or a replaced
 * client, dispatches a request and reads the state once the ending action has come. Several tests
 * look at two records at once, because the signed-in member lives both in `currentUser` and among
 * the profiles kept by key. Errors are compared by their French words, so a change of language
 * must not outlive its test.
 */
import { waitFor } from '@testing-library/react-native';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { apiT } from '@/services/texts';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { untilAction } from '@test/untilAction';
import { ProfileDetailsSlice, type ProfileChanges } from '../store/ProfileDetailsSlice';
import { SearchMemberSlice } from '../store/SearchMemberSlice';
import { UserProfileSelectors, UserProfileSlice } from '../store/UserProfileSlice';
import { UserShowBookingRulesSelectors, UserShowBookingRulesSlice } from '../store/UserShowBookingRulesSlice';

const sandbox = withSandbox();
const { requestUserProfile, userProfileSuccess, userProfileFailure } = UserProfileSlice.actions;

const OFFLINE = 'Problème de connexion Internet. Veuillez réessayer ultérieurement.';
const UNKNOWN = 'Une erreur inconnue est survenue…';
/**
 * Stands in for a client method that throws rather than answers.
 */
const broken = () => Promise.reject(new Error('broken'));

afterEach(() => jest.restoreAllMocks());

describe('a profile', () => {
  test('loads beside another, under the key that was asked for; only one’s own tells of the tenant pack', async () => {
    const { store, run } = await signedInStore(sandbox, 'priorityTenant');
    const english = memberOf('english');
    // This profile is asked for by uuid and the next by vanity. Each must be found under the key
    // used in its request, even though the first member has a vanity too.
    store.dispatch(requestUserProfile({ vanity: english.uuid }));
    store.dispatch(requestUserProfile({ vanity: 'marc-dubois' }));
    const names = () =>
      [english.uuid, 'marc-dubois'].map((key) => UserProfileSelectors.user(store.getState(), key)?.item?.firstName);
    await waitFor(() => expect(names()).toEqual(['Margaux', 'Marc']));
    // Two profiles of others have loaded by now, and neither may have written its tenant pack on
    // the signed-in member.
    expect(store.getState().currentUser.item?.isPriorityTenant).toBeUndefined();

    const state = await run(requestUserProfile({ vanity: memberOf('priorityTenant').uuid }), userProfileSuccess);
    expect(state.currentUser.item?.isPriorityTenant).toBe(true);
  });

  // Each row gives the account signed in, the account looked at, and the standing the signed-in
  // member must have afterwards.
  test.each([
    ['one’s own, once verified,', 'member', 'member', { isPending: false, role: 'MEMBER', status: 'verified' }],
    ['one’s own, still pending,', 'pending', 'pending', { isPending: true, role: 'PENDING_MEMBER' }],
    ['that of a verified other', 'pending', 'member', { isPending: true, role: 'PENDING_MEMBER' }],
  ] as const)('%s decides rightly whether a newcomer is now a member', async (_, viewer, viewed, standing) => {
    const { store, run } = await signedInStore(sandbox, viewer);
    // Every row starts from a newcomer, so a standing of `MEMBER` can only come from the profile
    // that is loaded next. In the last row that profile is verified but belongs to someone else,
    // and the viewer must stay pending.
    store.dispatch(CurrentUserSlice.actions.updateProfile({ isPending: true, role: 'PENDING_MEMBER' }));
    const state = await run(requestUserProfile({ vanity: memberOf(viewed).vanity }), userProfileSuccess);
    expect(state.currentUser.item).toMatchObject(standing);
  });

  // The first row has no fault of its own: the sandbox does not know `nobody` and says so. The
  // last answers with 200, yet a body without a member in it must still end as a failure.
  test.each([
    ['an unknown member', {}, 'Ce membre n’existe pas.'],
    ['a lost connection', { abort: true }, OFFLINE],
    ['a refusal without words', { status: 403, body: {} }, UNKNOWN],
    ['an answer that is no member', { status: 200, body: { welcome: true } }, UNKNOWN],
  ])('fails in words at %s', async (_, fault, statusText) => {
    await sandbox.fault({ path: 'v2/members/', ...fault });
    const { run } = await signedInStore(sandbox);
    const state = await run(requestUserProfile({ vanity: 'nobody' }), userProfileFailure);
    // `toEqual` also rules out a leftover `item`: a failed first load holds the error and nothing
    // else.
    expect(state.userProfile.nobody.user).toEqual({ isFetching: false, statusType: 'error', statusText });
  });
});

test.each([
  [
    'renewingHost',
    {
      shouldSeeNewBookingRulesModal: true,
      closestSubscriptionExpiringDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    },
  ],
  ['member', { shouldSeeNewBookingRulesModal: false }],
] as const)('the booking rules of the account %s; without a vanity nothing is asked', async (account, rules) => {
  const { bookingRulesRequest, bookingRulesSuccess } = UserShowBookingRulesSlice.actions;
  const { store, run } = await signedInStore(sandbox, account);
  const { vanity } = memberOf(account);
  // Sent before the real request, so that a call made by mistake would be counted at the end of
  // the test.
  store.dispatch(bookingRulesRequest({}));
  const state = await run(bookingRulesRequest({ vanity }), bookingRulesSuccess);

  expect(UserShowBookingRulesSelectors.newBookingRules(state, vanity)).toEqual({ statusType: 'success', ...rules });
  // One profile entry and one request: the call without a vanity neither reached the sandbox nor
  // left an entry under an `undefined` key.
  expect([Object.keys(state.userProfile), (await sandbox.requests('booking-rules')).length]).toEqual([[vanity], 1]);
});

describe('a search', () => {
  const { request, requestSuccess, requestFailure, updateUserSponseeStatus } = SearchMemberSlice.actions;

  test('finds members whatever the accents, and keeps them through a failure', async () => {
    const { store, run } = await signedInStore(sandbox);
    // Either ending is accepted, since the same helper serves the searches that succeed and the
    // one that fails.
    const search = async (terms: string) =>
      (await run(request({ terms }), requestSuccess, requestFailure)).SearchMember;
    expect(await search('zzz')).toMatchObject({ hasNoMemberFound: true, nbResults: 0, statusType: 'RESOLVED' });

    // Nobody waits for this search. The next one overtakes it, and its results must not be mixed
    // with those of `mar`.
    store.dispatch(request({ terms: 'mar' }));
    // The terms ` ROUX etien` differ from the name in case, order, spacing and accents, and the
    // last word is unfinished; one member is still found.
    const found = { hasNoMemberFound: false, nbResults: 1, members: [{ vanity: 'etienne-roux', isMySponsee: false }] };
    expect(await search(' ROUX etien')).toMatchObject(found);

    await sandbox.fault({ path: 'v2/members', abort: true });
    // The failed search leaves the earlier result in place, count included, and only the status
    // and its text change.
    expect(await search('mar')).toMatchObject({ ...found, statusType: 'REJECTED', statusText: OFFLINE });

    store.dispatch(updateUserSponseeStatus('etienne-roux'));
    expect(store.getState().SearchMember.members[0].isMySponsee).toBe(true);
  });

  // An empty 204 says nothing about who matches, so `hasNoMemberFound` must stay false: the screen
  // may not claim that nobody was found.
  test('without an answer to read is a failure, not an empty result', async () => {
    await sandbox.fault({ path: 'v2/members', status: 204 });
    const { run } = await signedInStore(sandbox);
    const { SearchMember } = await run(request({ terms: 'mar' }), requestFailure);
    expect(SearchMember).toMatchObject({ hasNoMemberFound: false, statusText: UNKNOWN });
  });
});

describe('a change of one’s profile', () => {
  const { update, success, failure } = ProfileDetailsSlice.actions;
  const { vanity } = memberOf('member');
  const imageUrl = 'https://pictures.example.com/1/image';

  // Brings French back after the test that switches to English, for the texts expected by the
  // tests that follow.
  afterEach(() => changeLanguage('fr'));

  // Each row gives the change, the content type it must be sent with, and what both records then
  // show. In the first, a `null` phone number clears it, while an `undefined` city leaves `Paris`
  // as it was. In the last, a new last name also rebuilds the full name and puts the member back
  // to pending.
  test.each<[ProfileChanges, string, object]>([
    [
      { cellphone: null, city: undefined, imageUrl: '' },
      'application/json',
      { phone: { number: undefined }, city: 'Paris' },
    ],
    [
      { imageUrl, twitter: 'camille', civility: '' },
      'application/ld+json',
      { picture: imageUrl, twitter: 'camille', civility: '' },
    ],
    [{ lastName: 'Durand-Morel' }, 'application/json', { fullName: 'Camille Durand-Morel', role: 'PENDING_MEMBER' }],
  ])('%j goes as %s, and shows in both records', async (user, type, saved) => {
    const { run } = await signedInStore(sandbox);
    const state = await run(update({ user }), userProfileSuccess, failure);

    const [{ method, headers, body }] = await sandbox.requests(`v2/members/${vanity}`);
    // The body is the change itself plus the vanity. `toEqual` takes an `undefined` field as
    // absent, which the first row needs, since JSON drops its `city`.
    expect([method, headers['content-type'], body]).toEqual(['PUT', type, { ...user, vanity }]);
    expect(state.currentUser.item).toMatchObject(saved);
    expect(state.userProfile[vanity].user).toMatchObject({ statusType: 'success', item: saved });
  });

  test('switches the language between the success and the new record', async () => {
    const { store, actions } = await signedInStore(sandbox);
    const seen = new Map<string, string>();
    // After each action this notes a text in the language of that moment, under the type of the
    // latest action. The map thus tells at which step the language changed.
    store.subscribe(() => seen.set(actions.at(-1)!.type, apiT('errors.default')));
    store.dispatch(update({ user: { locale: 'en_GB' } }));
    await untilAction(actions, userProfileSuccess);

    const steps = [success, CurrentUserSlice.actions.setProfile];
    // At the success the text is still French; by the time the profile is set it is English, so
    // whatever reads the new record already finds the new language.
    expect(steps.map(({ type }) => seen.get(type))).toEqual([UNKNOWN, 'An unknown error has occurred…']);
  });

  // The first row relies on the sandbox refusing 30 February. All three also ask for English, yet
  // expect French words, as a change that failed must not switch the language.
  test.each([
    ['a refusal', {}, undefined, 'Cette date de naissance n’est pas valide.'],
    ['an empty answer', { status: 204 }, undefined, UNKNOWN],
    ['an exception', {}, { platform: { updateUser: broken } }, UNKNOWN],
  ])('ends as failed at %s, and changes nothing', async (_, fault, clients, error) => {
    jest.spyOn(logger, 'error').mockImplementation();
    await sandbox.fault({ path: 'v2/members/', ...fault });
    const { store, run } = await signedInStore(sandbox, 'member', clients);
    const { currentUser } = store.getState();
    const state = await run(update({ user: { locale: 'en_GB', birthdate: '1988-02-30' } }), failure);

    expect(state.ProfileDetails).toEqual({ statusType: 'REJECTED', error });
    // `toBe` asks for the very same object, not an equal one: no action on the way may have
    // altered the signed-in member, even for a moment.
    expect(state.currentUser).toBe(currentUser);
  });
});
