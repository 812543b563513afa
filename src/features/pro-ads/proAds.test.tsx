/*
 * Runs the ads screens against a fake `platform` client and checks what is shown, requested and
 * tracked. `show` renders the professional's own list with chosen flags and profile, after which
 * the tests press texts, go back, and change the client's next answers. The mocks are shared by
 * all tests and get their default answers anew before each one. Timers are fake, so answers and
 * delays pass through `wait`.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { AdsList } from '@/domain/pro-ads/components/lists/AdsList';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

// Replaces the module with an automatic mock, so events are recorded for `eventsNamed` instead of
// being sent.
jest.mock('@/tracking/trackQvlEvent');

const {
  PRO_PROFILE_BOOSTER: BOOSTERS,
  PRO_PROFILE_ADS_STATS_DETAIL: DETAIL,
  PRO_PROFILE_ADS_FILTERED_BY_STATUS: TABS,
  PRO_PROFILE__STATS_DASHBOARD_HEADER: VIEWS,
} = NewFeaturesEnum;

const REFUSED = { ok: false, problem: 'SERVER_ERROR' };
const ok = (data: unknown, headers = {}) => ({ ok: true, data, headers });
/**
 * Negative hours give a past moment: -0.5 is half an hour ago.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * A published professional ad; `fields` come last and so replace any default.
 */
const ad = (uuid: string, fields = {}) => ({
  uuid,
  slug: uuid,
  title: `Annonce ${uuid}`,
  owner_type: 'PRO',
  publicationStatus: { type: 'published' },
  ...fields,
});
/**
 * Statistics for ad `a`, with 12 visits unless overridden.
 */
const statsOf = (fields = {}) => ok({ items: [{ classifiedUuid: 'a', visitCount: 12, ...fields }] });

const platform = {
  listClassifieds: jest.fn(),
  getProClassifiedsByStatus: jest.fn(),
  getProClassifiedsStats: jest.fn(),
  getClassifiedsBoostHistory: jest.fn(),
  getProViewsStats: jest.fn(),
  getProProducts: jest.fn(),
  getProProfileOptions: jest.fn(),
  getProProfile: jest.fn(),
};

beforeEach(() => {
  jest.useFakeTimers();
  // Resetting also drops answers queued by an earlier test with the `Once` methods, so the
  // defaults have to be set after it. `getProClassifiedsByStatus` and `getProViewsStats` get none
  // here; tests that need them supply their own.
  for (const mock of [jest.mocked(trackQvlEvent), ...Object.values(platform)]) mock.mockReset();
  platform.listClassifieds.mockResolvedValue(ok([ad('a')]));
  platform.getProClassifiedsStats.mockResolvedValue(statsOf());
  platform.getClassifiedsBoostHistory.mockResolvedValue(ok([]));
  platform.getProProducts.mockResolvedValue(ok({ items: [] }));
  platform.getProProfileOptions.mockResolvedValue(ok({ items: [{ type: 'booster', total: 5 }] }));
  platform.getProProfile.mockResolvedValue({ ok: false });
});

/**
 * Takes the last match because a text can stand both on the card and in the sheet opened over it,
 * as `Booster` does. A text that is nowhere on screen throws.
 */
async function press(text: string) {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await wait();
  await wait();
}
const card = () => within(screen.getByTestId('large_card_a'));
/**
 * Adds the `pro - ` prefix and returns the properties of the matching calls, in the order they
 * were sent.
 */
const eventsNamed = (name: string) =>
  jest.mocked(trackQvlEvent).mock.calls.flatMap(([sent, properties]) => (sent === `pro - ${name}` ? [properties] : []));

/**
 * Sets each of the four flags explicitly, so one that a test leaves out is false, not unset.
 */
const given = (flags: NewFeaturesEnum[], profile?: ProProfile) => [
  CurrentUserSlice.actions.updateProfile({ role: 'MEMBER', uuid: 'me' }),
  CurrentUserSlice.actions.setProProfileUuidList(['p']),
  proProfileSlice.actions.profileProSuccess({ id: 'p', ...profile }),
  ...[BOOSTERS, DETAIL, TABS, VIEWS].map((featureId) =>
    FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: flags.includes(featureId) }),
  ),
];
/**
 * Stands in for the destination screens, so that leaving the list and coming back can be tested
 * without their content.
 */
const blank = () => ({ default: () => null });

/**
 * Waits once after rendering so that the first answers are on screen when a test starts.
 */
async function show(flags: NewFeaturesEnum[] = [], profile?: ProProfile) {
  const shown = await renderScreen('MY_PRO_PROFILE_CLASSIFIEDS_LIST', {
    clients: { platform },
    params: { proProfileId: 'p' },
    rows: {
      screens: { CLASSIFIED_DETAIL: blank, UNPUBLISH_CLASSIFIED: blank, PRO_PROFILE_PLAN_WEBVIEW_SCREEN: blank },
    },
    given: given(flags, profile),
  });
  await wait();
  return shown;
}

describe('a card', () => {
  // Anchored at both ends, so longer texts that contain an action's name don't count.
  const ACTION = /^(Booster|Voir le détail|Voir les performances|Modifier|Archiver|Publier|Republier)$/;
  const actions = () => screen.queryAllByText(ACTION).map(({ props }) => props.children);
  const is = (type: string) => ({ type });
  const BOTH = [BOOSTERS, DETAIL];

  // prettier-ignore
  test.each([
    [{}, BOTH, 'Publiée', 'Booster', 'Booster, Voir le détail, Voir les performances, Modifier, Archiver'],
    [{}, [], 'Publiée', '', 'Voir le détail, Modifier, Archiver'],
    [{ publicationStatus: is('pending') }, BOTH, 'En cours de modération', '', 'Voir le détail, Voir les performances, Modifier, Archiver'],
    [{ publicationStatus: is('draft') }, BOTH, 'Brouillon', 'Publier', 'Publier, Modifier, Archiver'],
    [{ publicationStatus: is('unpublished') }, BOTH, 'Archivé', 'Republier', 'Republier, Voir les performances, Modifier'],
    [{ publicationStatus: is('draft'), moderationStatus: is('rejected') }, BOTH, 'Annonce non conforme', 'Modifier', 'Modifier, Voir le détail, Archiver'],
    [{ paymentStatus: is('pending'), moderationStatus: is('rejected') }, BOTH, 'En attente de paiement', 'Voir le détail', 'Voir le détail, Modifier, Archiver'],
  ])('of %j with %j reads %s', async (fields, flags, tag, main, inSheet) => {
    // Each row gives the ad's fields, the flags, the expected tag, the main action on the card,
    // and the actions in its sheet.
    platform.listClassifieds.mockResolvedValue(ok([ad('a', fields)]));
    await show(flags);
    card().getByText(tag);
    // Before the sheet opens, the card's main action is the only one on screen; an empty string
    // means that there is none.
    expect(actions().join()).toBe(main);
    fireEvent.press(screen.getByRole('button', { name: 'Options de l’annonce' }));
    await wait();
    // The sheet's actions follow the card's in the tree, so the last ones are compared. In the
    // first row, the sheet's five are taken from at most six.
    expect(actions().slice(-inSheet.split(', ').length).join(', ')).toBe(inSheet);
    // Catches a surplus action, which the slice above would cut off unseen.
    expect(actions().length).toBeLessThanOrEqual(inSheet.split(', ').length + (main ? 1 : 0));
  });

  const planned = (hours: number) => ({ remainingOccurrences: 1, plannedPushUpDate: inHours(hours) });
  // The planned times lie on either side of a change of wording: 48.5 hours reads as 2 days, 47.5
  // as 47 hours, and 1.9 as imminent. In the two rows before them, the next push-up is not allowed
  // for another half hour.
  test.each([
    [
      { lastPushUpDate: inHours(-0.5), nextAllowedPushUpDate: inHours(0.5) },
      'Boostée',
      'Annonce boostée il y a moins de 1h',
    ],
    [{ nextAllowedPushUpDate: inHours(0.5) }, 'Créée', 'Annonce créée il y a moins de 1h'],
    [planned(48.5), 'Prochain dans 2j', 'Prochain booster dans 2 jours'],
    [planned(47.5), 'Prochain dans 47h', 'Prochain booster dans 47 heures'],
    [planned(1.9), 'Prochain imminent', 'Prochain booster imminent'],
  ])('with the push-ups %j says %s, and offers no boost', async (record, onCard, inSheet) => {
    platform.getClassifiedsBoostHistory.mockResolvedValue(ok([{ classifiedUuid: 'a', ...record }]));
    await show(BOTH);
    card().getByText(onCard);
    await press('Annonce a');
    screen.getByText(inSheet);
    // Holds for the card and for the open sheet alike.
    expect(screen.queryByText('Booster')).toBeNull();
  });

  test('adds the charges to a rent in its own currency, and keeps its action while refused statistics wait for their retry', async () => {
    // 800 of rent and 50.5 of charges must read 850,50.
    const price = { price: 800, rentalCharge: 50.5, currency: 'CHF' };
    const rent = { category: 'realestate__rent', ...price, city: 'Lyon', zip: '69006' };
    platform.listClassifieds.mockResolvedValue(ok([ad('a', { ...rent, displayDate: inHours(-3) })]));
    // Refuses one request; the retry falls back to the default answer, hence the 12 visits at the
    // end.
    platform.getProClassifiedsStats.mockResolvedValueOnce(REFUSED);
    await show([BOOSTERS]);
    // `\s` also accepts a non-breaking space before the currency.
    for (const text of [/^850,50\sCHF$/, 'Lyon (69006)・Il y a 3 heures', 'Booster']) card().getByText(text);
    await press('Réessayer');
    card().getByText('12');
  });

  // With the `DETAIL` flag off, pressing the title goes straight to the ad.
  test('opens the ad when statistics have no sheet', async () => {
    const { actions: sent } = await show();
    await press('Annonce a');
    expect(sent).toContainEqual(expect.objectContaining({ routeName: 'CLASSIFIED_DETAIL' }));
  });
});

test('the statistics come back after a boost that began there, and after the ad, which alone counts as a new view, but not once it is archived', async () => {
  const TITLE = 'Performance de l’annonce';
  const lead = { memberUuid: 'm', memberFullName: 'Marc' };
  // The leads and the message form one list, newest first: Marc 2 hours ago, Awa 5, Marc 50.
  platform.getProClassifiedsStats.mockResolvedValue(
    statsOf({
      leadReceivedFrom: [-50, -2].map((hours) => ({ ...lead, date: inHours(hours) })),
      messageReceivedFrom: [{ memberFullName: 'Awa', date: inHours(-5), conversationUrl: 'https://example.com/' }],
    }),
  );
  const { dispatch } = await show([BOOSTERS, DETAIL]);
  await press('Annonce a');
  expect(screen.getAllByText(/^(Marc|Awa)$/).map(({ props }) => props.children)).toEqual(['Marc', 'Awa', 'Marc']);
  await press('Awa');

  await press('Booster');
  // The statistics make way for the boost, and cancelling it brings them back.
  expect(screen.queryByText(TITLE)).toBeNull();
  await press('Annuler');
  screen.getByText(TITLE);
  expect(eventsNamed('dashboard ad cta booster clicked')).toMatchObject([{ ad_id: 'a', id_pro: 'p' }]);
  // An array here must match in length too, so the return from the boost has added no second view.
  expect(eventsNamed('dashboard ad performance modal viewed')).toMatchObject([{ ad_id: 'a' }]);

  await press('Voir l’annonce');
  await dispatch(NavigationActions.back());
  await wait();
  screen.getByText(TITLE);
  expect(eventsNamed('dashboard ad performance modal viewed')).toHaveLength(2);

  await press('Voir l’annonce');
  // The removal is dispatched before going back, so the list learns of it before its sheet could
  // reopen.
  await dispatch(ClassifiedRemoveSlice.actions.requestSuccess({ uuid: 'a' }), NavigationActions.back());
  await wait();
  expect(screen.queryByText(TITLE)).toBeNull();
});

test.each([
  ['Archiver', false],
  ['Voir le détail', true],
])('back from "%s", the one list still holds the ad that it had: %s', async (action, isKept) => {
  const { store } = await show();
  fireEvent.press(screen.getByRole('button', { name: 'Options de l’annonce' }));
  await wait();
  await press(action);
  // From here on the server has no ads: the card can remain only if the list was not replaced by a
  // new answer. The test dispatches no removal itself, so a visit to the archive action is enough
  // to reload.
  platform.listClassifieds.mockResolvedValue(ok([]));
  // `void` makes the callback return nothing, which keeps `act` synchronous.
  act(() => void store.dispatch(NavigationActions.back()));
  await wait();
  await wait();
  expect(!!screen.queryByTestId('large_card_a')).toBe(isKept);
});

test('a tab whose count hasn’t come has none', async () => {
  // A promise that never settles keeps the counts from arriving. The exact text then matches a
  // label without a number in brackets.
  platform.getProClassifiedsByStatus.mockReturnValue(new Promise(() => {}));
  await show([TABS]);
  screen.getByText('En ligne');
});

test('tabs open on one request; a refused reload keeps the rows, and its retry asks for the first page', async () => {
  const aggregations = { all: 25, searchable: 14, waiting: 6, removed: 5 };
  const ask = platform.getProClassifiedsByStatus.mockResolvedValue(ok({ items: [], aggregations }));
  // Serves the opening request alone; later ones get the empty default unless another answer is
  // queued.
  ask.mockResolvedValueOnce(
    ok({ items: [{ uuid: 'a', slug: 'a', title: 'Loft' }], aggregations: { ...aggregations, all: 1 } }),
  );
  platform.getProViewsStats.mockResolvedValue(ok({ visitCount: 507 }));
  const { dispatch } = await show([TABS, VIEWS]);
  // Compares the whole list of calls, so a request from any other tab would fail the test. The tab
  // of all ads sends no status.
  expect(ask.mock.calls).toEqual([[{ page: 1, itemsPerPage: 10, profileId: 'p', pro: true }]]);
  screen.getByText('En ligne (14)');
  expect(screen.getAllByText('507')).toHaveLength(2);

  ask.mockResolvedValueOnce(REFUSED);
  await press('Loft');
  await dispatch(NavigationActions.back());
  await wait();
  screen.getByText('Loft');
  await press('Réessayer');
  // The three requests are the opening, the refused reload on return, and the retry, which gets
  // the empty default.
  expect(ask.mock.calls.map(([{ page }]) => page)).toEqual([1, 1, 1]);
  screen.getByText('Pas encore d’annonces');
  // The host counts one view at opening, and the tab one at each of its two focuses.
  expect(eventsNamed('ads page viewed')).toHaveLength(3);
});

test('a look at an ad keeps the pages that were read, but no ad that was changed there, nor any once the counts differ', async () => {
  // Eleven ads at ten a page make two pages, although the mock puts one ad on each. Both variables
  // are read when a request is answered, so changing them alters later answers.
  let aggregations = { all: 11, searchable: 11, waiting: 0, removed: 0 };
  let last = 'z';
  const ask = platform.getProClassifiedsByStatus.mockImplementation(async ({ page }) =>
    ok({ items: [page === 1 ? ad('a') : ad(last)], aggregations }),
  );
  const { dispatch } = await show([TABS]);
  const shownAds = () => screen.queryAllByText(/^Annonce \w$/).map(({ props }) => props.children);
  // `change` is dispatched while the ad is open, before the list regains focus.
  async function lookAtAd(change?: UnknownAction) {
    await press('Annonce a');
    if (change) await dispatch(change);
    await dispatch(NavigationActions.back());
  }
  await wait();

  // Before the answer, and after it.
  await lookAtAd();
  // The first page has been asked for again, yet both rows stand while its answer is pending.
  expect([ask.mock.lastCall![0].page, shownAds()]).toEqual([1, ['Annonce a', 'Annonce z']]);
  await wait();
  // The counts came back unchanged, so the second page is kept as well.
  expect(shownAds()).toEqual(['Annonce a', 'Annonce z']);

  // One ad moves from searchable to removed while the total stays 11: a difference in any status
  // makes the later page stale, and `z` gives way to `y`.
  [aggregations, last] = [{ ...aggregations, searchable: 10, removed: 1 }, 'y'];
  await lookAtAd();
  // Two waits, since the second page is requested after the first has answered.
  await wait();
  await wait();
  expect(shownAds()).toEqual(['Annonce a', 'Annonce y']);

  const removed = ClassifiedRemoveSlice.actions.requestSuccess({ uuid: 'y' });
  // Normally a refused reload keeps the rows, but after a removal none may stay, or the removed ad
  // would still be shown.
  ask.mockResolvedValueOnce(REFUSED);
  await lookAtAd(removed);
  await wait();
  expect(shownAds()).toEqual([]);
  await press('Réessayer');

  // The rows must be gone even before an answer arrives.
  ask.mockReturnValueOnce(new Promise(() => {}));
  await lookAtAd(removed);
  expect(shownAds()).toEqual([]);
});

// Each of the last three rows breaks one condition of the offer: a subscription exists, the ad
// isn't owned as `PRO`, or the profile is in another category.
test.each([
  [{ activityCategory: 'real_estate' }, 'PRO', true],
  [{ activityCategory: 'real_estate', activeSubscriptionId: 's' }, 'PRO', false],
  [{ activityCategory: 'real_estate' }, 'INDIVIDUAL', false],
  [{ activityCategory: 'health' }, 'PRO', false],
])('the profile %j with an ad as %s is offered the plan: %s', async (profile, owner_type, isOffered) => {
  platform.listClassifieds.mockResolvedValue(ok([ad('a', { owner_type })]));
  const { actions } = await show([], profile);
  // `ownerId` is the uuid of the signed-in member that `given` puts in the store.
  expect(platform.listClassifieds.mock.calls).toEqual([[{ page: 1, itemsPerPage: 10, profileId: 'p', ownerId: 'me' }]]);
  expect(!!screen.queryByText('Souscrire au Pack Immo')).toBe(isOffered);
  if (!isOffered) return;
  await press('Souscrire au Pack Immo');
  expect(eventsNamed('profile pro ads plan promotion banner clicked')).toMatchObject([{ id_pro: 'p', city_pro: '' }]);
  expect(actions).toContainEqual(expect.objectContaining({ routeName: 'PRO_PROFILE_PLAN_WEBVIEW_SCREEN' }));
});

test('a plan that was paid for on the site meanwhile is not offered again, and a larger one is read too', async () => {
  const profile = { id: 'p', activityCategory: 'real_estate' };
  platform.listClassifieds.mockResolvedValue(ok([ad('a', { owner_type: 'PRO' })]));
  const { dispatch } = await show([], profile);
  await press('Souscrire au Pack Immo');
  // The opening request got the default refusal; those made from here on find the subscription.
  platform.getProProfile.mockResolvedValue(ok({ ...profile, activeSubscriptionId: 's' }));
  await dispatch(NavigationActions.back());
  await wait();
  expect(screen.queryByText('Souscrire au Pack Immo')).toBeNull();

  await dispatch(NavigationActions.navigate({ routeName: 'CLASSIFIED_DETAIL' }));
  await dispatch(NavigationActions.back());
  // One request at opening and one at each return. The last is made although the profile already
  // has a subscription.
  expect(platform.getProProfile).toHaveBeenCalledTimes(3);
});

test.each([
  [true, 3, 'Vos annonces Pro', 'Voir toutes mes annonces', 2],
  [false, 10, '4 Annonces Pro', 'Voir tout', 1],
])(
  'the latest ads (own: %s) are three of a page of %i, and lead to all',
  async (isMine, size, title, seeAll, nbAsked) => {
    // Cuts four ads to the requested size, while the header reports all four. A page of 3
    // therefore lacks `d`, whereas a page of 10 holds it.
    platform.listClassifieds.mockImplementation(async ({ itemsPerPage }) =>
      ok(
        [...'abcd'].slice(0, itemsPerPage).map((uuid) => ad(uuid)),
        { 'total-items': '4' },
      ),
    );
    const Host = () => <AdsList proProfileId="p" ownerId="me" isMyProfile={isMine} />;
    // Puts the list on an existing route, so that it renders inside real navigation.
    const rows = { screens: { HELP: () => ({ default: Host }) } };
    await renderScreen('HELP', { clients: { platform }, rows, given: given([]) });
    await wait();
    expect(platform.listClassifieds).toHaveBeenLastCalledWith(expect.objectContaining({ itemsPerPage: size }));
    screen.getByText(title);
    expect(screen.getAllByText(/^Annonce \w$/)).toHaveLength(3);
    expect(screen.queryAllByTestId(/^large_card/)).toHaveLength(isMine ? 3 : 0);

    await press(seeAll);
    screen.getByText('Annonce d');
    // The owner's full list needs a request of its own, two in all. The visitor's goes on from the
    // page of ten already loaded, so one is enough.
    expect(platform.listClassifieds).toHaveBeenCalledTimes(nbAsked);
    expect(platform.listClassifieds).toHaveBeenLastCalledWith(expect.objectContaining({ page: 1, itemsPerPage: 10 }));
  },
);
