import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { PendingSponsorshipsSelectors } from '@/domain/network/store/PendingSponsorshipsSlice';
import { NotificationSlice } from '@/domain/notifications/store/NotificationSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import {
  navigateToFindMemberScreen,
  navigateToMyPotentialRefereesListScreen,
  navigateToSponsorCenter,
} from '@/navigation/destinations/sponsorship';
import { device } from '@/platform/device/device';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import type { Page } from '@/services/catalogue/payloads';
import { COLORS } from '@/theme/tokens';
import { wait } from '@test/gestures';
import {
  button,
  flagOff,
  heldOperation,
  ok,
  openNetwork,
  press,
  refused,
  relationWith,
  routeInFront,
} from '@test/network';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

const TAB = 'POTENTIAL_REFEREES_SCREEN';
const DECISION = 'decision button clicked';
const NAMES = ['Abel', 'Basile', 'Colin', 'Denis'];

const requests = (count: number) => async () => ok(NAMES.slice(0, count).map((name) => relationWith(name)));
const suggestions = async () =>
  ok(NAMES.map((name, nbCommonFriends) => ({ member: relationWith(name).relatedMember, nbCommonFriends })));

test.each([
  [0, 0, false],
  [3, 3, false],
  [4, 3, true],
])('of %i requests %i show, with a way to more: %s', async (held, shown, hasMore) => {
  await openNetwork(TAB, { platform: { getPendingSponsorships: requests(held) } });
  expect(screen.queryAllByTestId(/^request_/)).toHaveLength(shown);
  expect(!!screen.queryByText('Ils ont demandé votre parrainage')).toBe(held > 0);
  expect(!!screen.queryByText('Afficher plus de parrainages')).toBe(hasMore);
});

test('a request shows its motivation, or else how its sender sponsored the member', async () => {
  const inward = { status: 'ACCEPTED', relationship: 'Cousins' } as const;
  const held = [
    relationWith('Abel', { inward, outward: { motivation: 'Merci !' } }),
    relationWith('Basile', { inward }),
  ];
  const { events } = await openNetwork(TAB, { platform: { getPendingSponsorships: async () => ok(held) } });
  expect(screen.getByText('“Merci !”')).toBeOnTheScreen();
  expect(screen.getAllByText('vous a parrainée en indiquant “Cousins”')).toHaveLength(1);

  await press('Parrainer en retour', 'request_Basile');
  expect(routeInFront()?.params).toMatchObject({ memberRelation: held[1], isRequest: true });
  expect(events(DECISION)).toEqual([
    {
      request_type: 'refer_back',
      response: 'refer',
      page: 'sponsor_member',
      member_status: 'captain',
      nb_referees: 7,
      nb_referrers: 3,
      suggestion_position: 1,
    },
  ]);
});

test('a refused ignore frees its row; one that succeeds has the tab refilled', async () => {
  const [ignoreSponsorship, getPendingSponsorships] = [heldOperation(), jest.fn(requests(2))];
  const { toasts } = await openNetwork(TAB, { platform: { ignoreSponsorship, getPendingSponsorships } });
  getPendingSponsorships.mockClear().mockImplementation(requests(1));

  await press('Ignorer', 'request_Basile');
  expect(button('Parrainer', 'request_Basile')).toBeDisabled();
  expect(button('Parrainer', 'request_Abel')).toBeEnabled();
  await ignoreSponsorship.answer(refused({ detail: 'Pas maintenant.' }));
  expect(toasts()).toEqual(['Pas maintenant.']);

  await press('Ignorer', 'request_Basile');
  await ignoreSponsorship.answer(ok({}));
  expect(screen.queryByTestId('request_Basile')).toBeNull();
  expect(getPendingSponsorships.mock.calls).toEqual([[{ memberId: 'me', itemsPerPage: 5 }]]);
});

test.each(['read', 'lost'])('the only request ignored and the counters %s, the next one shows', async (end) => {
  const waiting = [relationWith('Abel')];
  const getNotifications = jest.fn(async () => ok({ nbPendingReferees: waiting.length }));
  const { dispatch } = await openNetwork(TAB, {
    platform: {
      getPendingSponsorships: async () => ok([...waiting]),
      getNotifications,
      ignoreSponsorship: async () => ok(waiting.pop()),
    },
  });
  const pressTab = () => dispatch(NotificationSlice.actions.requestUpdate());
  await pressTab();
  if (end === 'lost') getNotifications.mockResolvedValueOnce(refused({}));
  await press('Ignorer');
  waiting.push(relationWith('Basile'));
  await pressTab();
  expect(screen.getByTestId('request_Basile')).toBeOnTheScreen();
});

test.each([
  ['a pull', () => act(async () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'))],
  ['the dot’s count', (count: (found: number) => Promise<unknown>) => count(4)],
])('after %s, a fourth request is within reach', async (_, find) => {
  const waiting = NAMES.slice(1).map((name) => relationWith(name));
  const getPendingSponsorships = async ({ itemsPerPage }: Page) => ok(waiting.slice(0, itemsPerPage));
  const { dispatch } = await openNetwork(TAB, { platform: { getPendingSponsorships } });
  const count = (nbPendingSponsorships: number) =>
    dispatch(NotificationSlice.actions.updateSuccess({ nbPendingSponsorships }));
  await count(3);
  waiting.unshift(relationWith('Abel'));
  await find(count);
  expect(screen.getByTestId('request_Abel')).toBeOnTheScreen();
  expect(screen.getByText('Afficher plus de parrainages')).toBeOnTheScreen();
});

test('the first of many requests goes when it was answered on the site, and the full list above stays as long', async () => {
  const waiting = [...NAMES, ...'EFGH'].map((name) => relationWith(name));
  const getPendingSponsorships = jest.fn(async ({ itemsPerPage }: Page) => ok(waiting.slice(0, itemsPerPage)));
  const { dispatch, store } = await openNetwork(TAB, { platform: { getPendingSponsorships } });
  await dispatch(NotificationSlice.actions.updateSuccess({ nbPendingSponsorships: 8 }));
  await dispatch(navigateToMyPotentialRefereesListScreen());
  waiting.shift();
  getPendingSponsorships.mockClear();
  await dispatch(NotificationSlice.actions.updateSuccess({ nbPendingSponsorships: 7 }));
  expect(PendingSponsorshipsSelectors.pendingSponsorships(store.getState())).toEqual(waiting);
  expect(getPendingSponsorships).toHaveBeenCalledTimes(1);
});

test('a request that is ignored while the others are read again does not come back', async () => {
  const getPendingSponsorships = heldOperation();
  const ignoreSponsorship = async () => ok({});
  const { dispatch } = await openNetwork(TAB, { platform: { getPendingSponsorships, ignoreSponsorship } });
  const all = [...NAMES, 'Edgar', 'Félix'].map((name) => relationWith(name));
  await getPendingSponsorships.answer(ok(all));
  await dispatch(NotificationSlice.actions.updateSuccess({ nbPendingSponsorships: 6 }));
  await press('Ignorer', 'request_Abel');
  await getPendingSponsorships.answer(ok(all));
  expect(screen.queryByTestId('request_Abel')).toBeNull();
});

test('room is kept for the requests that are known to wait, and for no others', async () => {
  const getPendingSponsorships = heldOperation();
  const ignoreSponsorship = async () => ok({});
  const { dispatch } = await openNetwork(TAB, { platform: { getPendingSponsorships, ignoreSponsorship } });
  const places = () => screen.queryAllByTestId('request_placeholder').length;
  expect(places()).toBe(0);
  await dispatch(NotificationSlice.actions.updateSuccess({ nbPendingSponsorships: 2 }));
  expect(places()).toBe(2);
  await dispatch(NotificationSlice.actions.updateSuccess({ nbPendingSponsorships: 12 }));
  expect([places(), button('Inviter un proche')]).toEqual([3, expect.anything()]);
  // Each new count has had them asked for again.
  for (let times = getPendingSponsorships.mock.calls.length; times; times--) {
    await getPendingSponsorships.answer(refused({ detail: 'En panne.' }));
  }
  expect([places(), screen.getByText('En panne.')]).toEqual([0, expect.anything()]);

  await act(async () => fireEvent.press(screen.getByText('Réessayer')));
  expect(places()).toBe(3);
  await getPendingSponsorships.answer(await requests(1)());
  await getPendingSponsorships.answer(await requests(1)());
  // The count still has the one that is answered here.
  await press('Ignorer');
  expect([places(), screen.queryAllByText('Ignorer')]).toEqual([0, []]);
});

test('requests that failed to load are not taken for none', async () => {
  const getPendingSponsorships = jest.fn(requests(1)).mockResolvedValueOnce(refused({ detail: 'En panne.' }));
  await openNetwork(TAB, { platform: { getPendingSponsorships } });
  expect(screen.getByText('En panne.')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByText('Réessayer')));
  expect(screen.getByTestId('request_Abel')).toBeOnTheScreen();
});

test('a suggestion is hidden at the second try, and another leads to its confirmation', async () => {
  const hideSuggestedReferral = heldOperation();
  const { events } = await openNetwork(TAB, {
    platform: { getRefereeSuggestions: suggestions, hideSuggestedReferral, getMemberRelation: heldOperation() },
  });
  expect(screen.getAllByText(/en commun/).map(({ props }) => props.children)).toEqual([
    '1 proche en commun',
    '2 proches en commun',
    '3 proches en commun',
  ]);

  await press('Masquer Colin Roux');
  expect(button('Masquer Colin Roux')).toBeDisabled();
  await hideSuggestedReferral.answer(refused({}));
  await press('Masquer Colin Roux');
  await hideSuggestedReferral.answer(ok(undefined));
  // Denis has just moved up under the finger.
  await press('Masquer Denis Roux');
  expect(hideSuggestedReferral).toHaveBeenCalledTimes(2);
  await wait(600);
  await press('Parrainer', 'suggestion_Denis');

  expect(routeInFront()?.params).toEqual({ relatedMemberId: 'Denis-id' });
  expect(events(DECISION).slice(1)).toMatchObject([
    { request_type: 'suggestion', response: 'ignore', suggestion_position: 2, nb_common_friends: 2 },
    { request_type: 'suggestion', response: 'refer', suggestion_position: 2, page: 'sponsor_member' },
  ]);
});

test('suggestions that only repeat themselves show once, and are not asked for without end', async () => {
  const { relatedMember: member } = relationWith('Abel');
  const getRefereeSuggestions = jest.fn(async () => ok(Array.from({ length: 20 }, () => ({ member }))));
  await openNetwork(TAB, { platform: { getRefereeSuggestions } });
  await wait();
  expect(screen.getAllByTestId('suggestion_Abel')).toHaveLength(1);
  expect(getRefereeSuggestions).toHaveBeenCalledTimes(3);
});

test('each focus asks for the limit, even with its card off, but a way back is no new view', async () => {
  const { SPONSORSHIP_CENTER_SPONSORSHIP_LIMIT_ENABLED: limit, CONTACT_IMPORT__FACEBOOK_BUTTON: facebook } =
    NewFeaturesEnum;
  const { dispatch, events, getLimit } = await openNetwork(TAB);
  const flagged = () => [screen.queryByTestId('sponsorship_limit'), screen.queryByText('Vos amis Facebook')];
  expect(flagged()).not.toContain(null);
  await dispatch(flagOff(limit), flagOff(facebook));
  expect(flagged()).toEqual([null, null]);

  await dispatch(NavigationActions.navigate({ routeName: 'HELP' }));
  await dispatch(NavigationActions.back());
  await dispatch(navigateToFindMemberScreen());
  await dispatch(navigateToSponsorCenter());
  expect(getLimit).toHaveBeenCalledTimes(3);
  expect(events('page viewed').map((event) => event?.selected_tab)).toEqual([
    'sponsor_member',
    'search_member',
    'sponsor_member',
  ]);
});

test.each([
  ['ios', { message: expect.not.stringContaining('http'), url: expect.stringMatching(/camille.*utm_medium=sms/) }],
  ['android', { message: expect.stringMatching(/Camille\n\nhttp.*camille.*utm_medium=sms$/) }],
] as const)('the invitation on %s', async (system, content) => {
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('Left'));
  await openNetwork(TAB);
  jest.replaceProperty(device, 'system', system);
  await press('Inviter');
  expect(share).toHaveBeenCalledWith(
    { title: 'Camille vous invite à rejoindre Quorvel', ...content },
    system === 'ios' ? { tintColor: COLORS.BRAND } : undefined,
  );
});

test('a newcomer gets past a page of members already asked, asks two at once, and becomes a member', async () => {
  const entry = (vanity: string, invitationSent = false) => ({ member: { vanity, firstName: vanity }, invitationSent });
  const pages = [Array.from({ length: 20 }, (_, n) => entry(`m${n}`, true)), NAMES.map((name) => entry(name))];
  const requestUserSponsorship = heldOperation();
  const { dispatch, events } = await openNetwork(TAB, {
    member: { isPending: true },
    platform: { getPotentialSponsors: async ({ page }) => ok(pages[page - 1]), requestUserSponsorship },
  });

  await press('Demander', 'suggestion_Basile');
  await press('Demander', 'suggestion_Denis');
  expect(requestUserSponsorship).toHaveBeenLastCalledWith({ vanity: 'Denis', origin: 'social_graph' });
  expect(button('Demander', 'suggestion_Basile')).toBeDisabled();
  expect(button('Demander', 'suggestion_Abel')).toBeEnabled();
  await requestUserSponsorship.answer(ok(undefined));
  await requestUserSponsorship.answer(refused({}));
  expect(button('Envoyé', 'suggestion_Basile')).toBeDisabled();
  expect(button('Demander', 'suggestion_Denis')).toBeEnabled();
  expect(events(DECISION)[1]).toMatchObject({
    response: 'ask_for_refer',
    page: 'find_referrer',
    suggestion_position: 3,
  });

  pages[0] = [entry('Abel'), entry('Basile', true)];
  await act(async () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'));
  expect(screen.queryAllByTestId(/^suggestion_[A-Z]/)).toEqual([screen.getByTestId('suggestion_Abel')]);

  await dispatch(CurrentUserSlice.actions.updateProfile({ isPending: false }));
  expect(screen.getByText(/^Vous pouvez encore parrainer 2/)).toBeOnTheScreen();
});
