/*
 * Renders the member's ad list with a listing call that never answers, and checks the helpers that
 * build rows and options by calling them directly. The screen tests go through `open`, which signs
 * a member in, renders the screen and then puts ads straight into the store. They go on to press
 * buttons or dispatch navigation, and read the outcome from the route tree, the store or the
 * number of listing calls.
 */
import { act, screen, within } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Classified } from '@/domain/classified/model/records/Classified';
import {
  ClassifiedPeriodsSelectors,
  ClassifiedPeriodsSlice,
} from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { navigationRef } from '@/navigation/navigationRef';
import { Text } from '@/theme/Text';
import { pressButton } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { ownerOptionsOf } from './options';
import { rowsOf } from './rowsByStatus';

// Has to run before a screen mounts, because the screen starts its timeout on mounting.
beforeEach(() => jest.useFakeTimers());

/**
 * The slug also gives the uuid and the title, so `ad('a')` has the uuid 'a-id'. `fields` is spread
 * last and can replace any of the three, and the cast lets a test leave out the rest of the
 * record.
 */
const ad = (slug: string, fields: object = {}) => ({ slug, uuid: `${slug}-id`, title: slug, ...fields }) as Classified;
const RENTAL = { category: 'vacations__rentals', type: 'offering' };
const FLAT = { category: 'realestate__rent', type: 'offering', ownerType: 'INDIVIDUAL' };
const DRAFT = { publicationStatus: 'draft' };
const ARCHIVED = { publicationStatus: 'unpublished' };

/**
 * Shaped like a loaded module with a default export, so it can stand where a screen or a host is
 * loaded.
 */
const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
const OTHERS = ['HELP', 'AD_CREATION_FLOW', 'SELECT_AD_TYPE_SCREEN', 'PENDING_MEMBER', 'UNPUBLISH_RENTAL_CLASSIFIED'];
const standIns = Object.fromEntries(OTHERS.map((name) => [name, elsewhere]));

/** The service never answers: `hold` puts ads in the list as its worker would. */
async function open(ads: Classified[], { status = 'verified', hasOwnScreens = true } = {}) {
  // The promise never settles, so no answer can overwrite the ads that a test puts in the store.
  const listClassifieds = jest.fn((..._: unknown[]) => new Promise<never>(() => {}));
  const { store, dispatch } = await renderScreen('MY_CLASSIFIEDS', {
    clients: { platform: { listClassifieds } },
    rows: { screens: standIns, hosts: { AD_CREATION_FLOW: elsewhere } },
    given: [
      CurrentUserSlice.actions.updateProfile({ vanity: 'me', role: 'MEMBER', status } as never),
      CurrentUserSlice.actions.setLoggedIn(undefined),
      FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.REMOVE_AD, value: hasOwnScreens }),
    ],
  });
  // With `lastPage` at 1 the list is complete. A higher number, such as 3, leaves pages to come,
  // which the screen takes for a list cut short.
  const hold = (items: Classified[], lastPage = 1) =>
    dispatch(UserClassifiedsSlice.actions.listSuccess({ vanity: 'me', items, page: 1, lastPage, nbResults: 0 }));
  // Comes after the render, so the first focus has found no ads and has asked for them once. That
  // is the one load which the test of the way back starts from.
  await hold(ads);
  // Counts the calls that ask for 1000 ads a page, so that listing calls with another page size do
  // not disturb the number.
  const nbLoads = () => listClassifieds.mock.calls.filter(([query]) => (query as any).perPage === 1000).length;
  return { store, dispatch, hold, nbLoads };
}

// Of the six ads, 'asked' falls out as a question, and 'theirs' and 'nobody’s' as anonymous ads
// that are not the member's. That leaves two active ads under a heading of 2, then the archive
// under a heading of 1, although 'old' comes first in the input.
test('sections keep their order, and count neither questions nor the anonymous ads of others', () => {
  const ads = [
    ad('old', ARCHIVED),
    ad('waiting', { publicationStatus: 'pending' }),
    ad('asked', { type: 'question' }),
    ad('theirs', { isAnonymous: true, user: { vanity: 'other' } }),
    ad('nobody’s', { isAnonymous: true }),
    ad('mine', { isAnonymous: true, user: { vanity: 'me' } }),
  ];
  // A heading is reduced to its count and an ad to its key, so one flat array shows order,
  // grouping and counts together.
  const rows = rowsOf(ads, 'me').map((row) => (row.kind === 'ad' ? row.key : row.count));
  expect(rows).toEqual([2, 'waiting', 'mine', 1, 'old']);
});

// The first case shows that handling by a professional outweighs the draft status. The last one
// has no status at all and gets the options of an active ad.
test.each([
  [{ handledBy: 'pro', ...DRAFT }, ''],
  [{ ...RENTAL, ...DRAFT }, 'publish update delete'],
  [{ ...RENTAL, ...ARCHIVED }, 'republish update delete'],
  [{ ...RENTAL, publicationStatus: 'pending' }, 'update updateCalendar archive'],
  [{}, 'update archive'],
])('%j offers "%s"', (fields, options) => {
  // Cuts the common ending off the ids, so 'updateCalendarClassifiedOption' reads
  // 'updateCalendar'. An empty list joins to an empty string.
  expect(ownerOptionsOf(ad('a', fields)).join(' ').replaceAll('ClassifiedOption', '')).toBe(options);
});

test('a row tells its states, and counts 0 but not what is unknown', async () => {
  await open([
    ad('refused', { paymentStatus: 'pending', moderationStatus: 'rejected', nbVisits: 0 }),
    ad('draft', { ...DRAFT, nbVisits: 4 }),
  ]);
  // The pattern matches any text of at least one character, so the result holds all the texts of
  // the card in their order. An unexpected label would therefore fail the test too.
  const textsOf = (slug: string) =>
    within(screen.getByTestId(`own_${slug}`))
      .getAllByText(/./)
      .map(({ props }) => props.children);
  // The visits are 0 and appear, while the number of messages was never given and leaves no text.
  // The draft below shows none of its 4 visits.
  expect(textsOf('refused')).toEqual(['Attente paiement', 'Refusé', 'refused', '0']);
  expect(textsOf('draft')).toEqual(['draft', 'Brouillon enregistré']);
});

const ARCHIVE = 'Mettre l’annonce hors ligne';
const EDITION = { navigationOptions: { isClassifiedCreation: false, initialRoute: 'MY_CLASSIFIEDS' } };

// Each case gives the ad's fields, the option pressed, the feature flag, the expected route and
// its params. Null params mean that the ad travels through the store and not in the route.
test.each<[object, string, boolean, string, object | null]>([
  [DRAFT, 'Publier l’annonce', true, 'AD_CREATION_FLOW', EDITION],
  [ARCHIVED, 'Republier l’annonce', true, 'AD_CREATION_FLOW', { initialClassified: { slug: 'a' } }],
  [RENTAL, 'Mettre à jour votre calendrier', true, 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW', { classifiedId: 'a-id' }],
  [ARCHIVED, 'Supprimer l’annonce', false, 'DELETE_CLASSIFIED', null],
  [{}, ARCHIVE, true, 'UNPUBLISH_CLASSIFIED', null],
  [FLAT, ARCHIVE, true, 'UNPUBLISH_RENTAL_CLASSIFIED', null],
  [FLAT, ARCHIVE, false, 'UNPUBLISH_CLASSIFIED_WEBVIEW', { slug: 'a', title: 'a' }],
])('for %j, "%s" with own screens %s opens %s', async (fields, option, hasOwnScreens, name, params) => {
  const { store } = await open([ad('a', fields)], { hasOwnScreens });
  await pressButton('Options de l’annonce');
  await pressButton(option);
  expect(routesIn(navigationRef.getRootState())).toContainEqual(expect.objectContaining({ name }));
  if (params) expect(routesIn(navigationRef.getRootState()).find((one) => one.name === name)).toMatchObject({ params });
  else expect(store.getState().ClassifiedRemove.classified).toMatchObject({ uuid: 'a-id' });
});

/**
 * Flattens nested navigators into one list: each route, followed by the routes inside its own
 * state. A route without a state adds an empty list. The tests above can use this constant because
 * their callbacks run after the whole file has been evaluated.
 */
const routesIn = (state?: { routes: readonly any[] }): any[] =>
  state?.routes.flatMap((route) => [route, ...routesIn(route.state)]) ?? [];

test('a way back loads nothing, unless the last reading has failed or another screen has cut the list short', async () => {
  const { dispatch, hold, nbLoads } = await open([ad('a')]);
  expect(nbLoads()).toBe(1);

  const fail = () => dispatch(UserClassifiedsSlice.actions.listFailure({ vanity: 'me', error: 'Panne', page: 1 }));
  // The expected numbers add up over the loop. A complete list leaves the count at 1, the failure
  // raises it to 2, and a list with `lastPage` 3 raises it to 3.
  for (const [read, expected] of [
    [() => hold([ad('a')]), 1],
    [fail, 2],
    [() => hold([ad('a')], 3), 3],
  ] as const) {
    // The store changes while another screen covers the list, so the list meets the new state only
    // on the way back.
    await dispatch(NavigationActions.navigate({ routeName: 'HELP' }));
    await read();
    await dispatch(NavigationActions.back());
    // Gives timers started by the return a chance to run before the count is read. Otherwise the
    // case that expects no load could pass just by looking too early.
    await act(async () => jest.advanceTimersByTime(1000));
    expect(nbLoads()).toBe(expected);
  }
});

test('a calendar counts as unknown once its page was open, also after the phone’s own way back', async () => {
  const { store, dispatch } = await open([ad('a')]);
  const keys = { slug: 'a', uuid: 'a-id' };
  // Starts from a known true, so that the false at the end cannot come from a calendar that was
  // never recorded.
  await dispatch(ClassifiedPeriodsSlice.actions.classifiedPeriodsSuccess({ ...keys, upToDate: true }));
  await dispatch(navigateToEditClassifiedCalendarWebview({ classifiedId: keys.uuid }));
  await dispatch(NavigationActions.back());
  expect(ClassifiedPeriodsSelectors.upToDateById(store.getState(), keys.uuid)).toBe(false);
});

// The only ad held is a question. The store is thus not empty, but the list has no rows and shows
// its empty content.
test.each([
  ['verified', 'SELECT_AD_TYPE_SCREEN'],
  ['pending', 'PENDING_MEMBER'],
])('without ads, the one button leads a %s member to %s', async (status, name) => {
  await open([ad('asked', { type: 'question' })], { status });
  expect(screen.getByText('Pas encore d’annonces')).toBeOnTheScreen();
  await pressButton('Créer une nouvelle annonce');
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
});
