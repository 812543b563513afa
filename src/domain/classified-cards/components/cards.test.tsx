/*
 * Renders whole cards against a real store and checks the texts a member would see, then the heart
 * and the rules for drawing again. The tables lay a few fields over a plain bike ad and compare
 * the card's lines from top to bottom. Every case goes through show, which makes a new store,
 * signs in a French member and sets the flags before the first draw. Requests to change a favorite
 * stay unanswered, so a refusal has to be dispatched by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { savedClassifiedSelectors, SavedClassifiedSlice } from '@/domain/classified/store/lists/SavedClassifiedSlice';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { haptics } from '@/platform/input/haptics';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { ClassifiedCard } from './ClassifiedCard';

// Both trackers are replaced by mocks, so the heart's test can read their calls.
jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/tracking/trackUserInteraction');
jest.useFakeTimers();
// Forgets the calls of the test before, since the mocks are shared by the whole file.
beforeEach(() => jest.clearAllMocks());

type Fields = Partial<Classified>;
type Flags = Partial<Record<keyof typeof NewFeaturesEnum, boolean>>;

/**
 * The least a card needs here: with no title, price or picture it adds no line of its own, so each
 * expected line comes from the fields under test.
 */
const bike: Classified = { uuid: 'u1', slug: 'velo', category: 'vehicles__bikes', type: 'offering' };
const pictured = { ...bike, thumbnail: 'velo.png' };
const rental = { category: 'vacations__rentals' } as const;
const guestRoom = { category: 'vacations__guest_rooms' } as const;
/**
 * Turns off the flag for prices by the night, which changes both the wording of rentals and the
 * use of a caller's label.
 */
const BY_THE_PERIOD = { SEARCH_CLASSIFIED__VACATIONS_RENTALS__PRICE_NIGHT: false };

function show(card: ReactElement, flags: Flags = {}) {
  // A promise that never settles keeps a favorite in its awaited state: no answer can turn the
  // heart while a test looks at it.
  const unanswered = () => new Promise<never>(() => {});
  const { store, actions } = startStore({
    clients: { platform: { addFavoriteClassified: unanswered, removeFavoriteClassified: unanswered } },
  });
  // The member's country decides between postcode and flag: Lyon in FR shows (69006), the same
  // town in CH shows a flag.
  becomeMember(store, { country: 'FR' });
  // Flags are set before the render, so the first draw already follows them. Those left out keep
  // the test store's own values.
  for (const [name, value] of Object.entries(flags)) {
    const featureId = NewFeaturesEnum[name as keyof Flags];
    store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }));
  }
  // The wrapper is kept by screen.rerender, so a later card meets the same store and its
  // favorites.
  render(card, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return { store, actions };
}

type Node = { type: string; children?: (Node | string)[] | null };
/**
 * Joins the strings of a node and of all below it; a node without children gives an empty string.
 */
const wordsOf = (node: Node | string): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(wordsOf).join('');
/**
 * Stops at the outermost Text, so a price made of bold and plain parts counts as one line, while a
 * View is opened and its children are listed in order.
 */
const linesOf = (node: Node | string): string[] =>
  typeof node === 'string' || node.type === 'Text' ? [wordsOf(node)] : (node.children ?? []).flatMap(linesOf);
/** The card's texts from top to bottom, with plain spaces. */
const lines = () =>
  linesOf(screen.toJSON() as Node)
    .map((line) => line.replace(/\s+/g, ' ').trim())
    .filter(Boolean);

const marc = { firstName: 'Marc', fullName: 'Marc Dubois' } as Classified['user'];
const lyon = { city: 'Lyon', zip: '69006', country: 'FR' };
const reviews = { averageRating: 4.46, count: 3 };
/**
 * Three days ago, in seconds: a day has 86 400 of them, and Date.now() counts in milliseconds.
 */
const dated = { displayDate: Date.now() / 1000 - 3 * 86_400 };
const discounted = { hasDiscount: true, initialPrice: 1200 };
/**
 * Has a picture, since the host's tag lies on it.
 */
const superHost = { ...pictured, hasSuperHost: true };

// Each row gives a name, the fields laid over the bike, the flags and the expected lines. In the
// first, 900 and a charge of 100 make 1 000 €, after the struck 1 200 €. A gift shows its word and
// not its price of 50, and a wanted thing gets a tilde. A sold thing loses its picture count, but
// a sold-out rental keeps it. An unrated room shows no date, which comes back only when ratings
// are turned off.
test.each<[string, Fields, Flags, string[]]>([
  ['charges', { ...discounted, price: 900, rentalCharge: 100 }, {}, ['1 200 €', '1 000 €', 'Offre spéciale']],
  ['a discount without its tag', { ...discounted, price: 900 }, { RLX__BOOKING_DISCOUNT: false }, ['1 200 €', '900 €']],
  ['a gift', { type: 'give', price: 50 }, {}, ['Don']],
  ['a wanted thing', { type: 'looking_for', price: 300 }, {}, ['~300 €']],
  ['an unknown currency', { price: 3, currency: '?', priceCurrency: '<b>3 sous' }, {}, ['<b>3 sous']],
  ['a guest room by the night', { ...guestRoom, price: 80, type: 'looking_for' }, {}, ['Dès 80 € / nuit']],
  ['a guest room by the period', { ...guestRoom, price: 80, type: 'looking_for' }, BY_THE_PERIOD, ['Dès ~80 € / nuit']],
  ['a wanted rental', { ...rental, ...dated, price: 700, type: 'looking_for' }, BY_THE_PERIOD, ['~700 € / semaine']],
  ['a starting price', { price: 20, isFixedPrice: false }, BY_THE_PERIOD, ['Dès 20 €']],
  ['an urgent super host', { ...superHost, isUrgent: true, nbImages: 8 }, {}, ['Urgent', '8']],
  ['a super host', superHost, {}, ['Hôte d’Exception']],
  ['a super host, not told', superHost, { SEARCH_CLASSIFIED__HOST_EXCEPTION_LABEL: false }, []],
  ['a sold thing', { ...pictured, nbImages: 8, soldOut: true }, {}, []],
  ['a sold-out rental', { ...pictured, ...rental, nbImages: 8, soldOut: true }, {}, ['8']],
  ['a new building', { category: 'realestate__sale__new', isTenantPackActive: true }, {}, ['Immobilier neuf']],
  ['a pause', { ...pictured, isBlockedUntilMessagesAnswered: true }, {}, ['Annonce en pause']],
  ['an agency', { user: marc, category: 'realestate__sale', ownerType: 'PRO' }, {}, ['Marc Dubois']],
  ['a private sale', { user: marc, category: 'realestate__sale', ownerType: 'INDIVIDUAL' }, {}, ['Marc D.']],
  ['an anonymous owner', { user: marc, isAnonymous: true }, {}, ['Identité protégée']],
  ['a place abroad', { ...lyon, country: 'CH' }, {}, ['Lyon', '(', ')']],
  ['an unknown country', { ...lyon, country: 'ZZ' }, {}, ['Lyon', '(69006)']],
  ['a rated room', { ...guestRoom, ...dated, ...lyon, reviews }, {}, ['4.5', '• 3 avis', 'Lyon', '(69006)']],
  ['an unrated room', { ...guestRoom, ...dated }, {}, []],
  [
    'ratings off',
    { ...guestRoom, ...dated, reviews },
    { SEARCH_CLASSIFIED__REVIEWS_DISPLAY: false },
    ['Il y a 3 jours'],
  ],
  ['a rental', { ...rental, ...dated, user: marc, city: 'Pau', reviews }, {}, ['Marc D.', 'Pau', '4.5', '• 3 avis']],
  ['a job', { category: 'job__internship' }, {}, []],
  [
    'a job’s applicants',
    { category: 'job__internship' },
    { SEARCH_CLASSIFIEDS__JOB_APPLICANTS_NUMBER: true },
    ['Soyez le premier candidat'],
  ],
])('a card shows %s', (_, fields, flags, expected) => {
  show(<ClassifiedCard classified={{ ...bike, ...fields }} />, flags);
  expect(lines()).toEqual(expected);
});

// A label replaces the price even when it is empty, and then no price is shown. Only undefined
// leaves the card its own 20 €, as does turning off prices by the night.
test.each<[string | undefined, Flags, string[]]>([
  ['<b>Sur devis</b>', {}, ['Sur devis']],
  ['', {}, []],
  [undefined, {}, ['20 €']],
  ['Sur devis', BY_THE_PERIOD, ['20 €']],
])('the caller’s price label %j with the flags %j gives %j', (label, flags, expected) => {
  show(<ClassifiedCard classified={{ ...bike, price: 20 }} renderPriceLabel={() => label} />, flags);
  expect(lines()).toEqual(expected);
});

// From 8 to 11 March are three nights: 1 001 / 3 is 333.67, shown as 334 €. An end on 5 March
// gives the same three. To 13 March are five nights, so 1 000 becomes 200 € and the former 1 200
// becomes 240 €. Without an end date, or with a price that isn't fixed, there's a starting price
// and no total.
test.each<[Fields, string | undefined, Flags, string[], number]>([
  [{ price: 120, currency: 'CHF' }, undefined, {}, ['Dès 120 CHF / nuit'], 0],
  [{ price: 1001 }, '2031-03-11', {}, ['334 € / nuit · 1 001 € total'], 1],
  [{ price: 1001 }, '2031-03-05', { ADS__SEARCH_CLASSIFIED_DISCOUNTED: false }, ['334 € / nuit · 1 001 € total'], 0],
  [{ price: 1000, ...discounted }, '2031-03-13', {}, ['240 €', '200 € / nuit · 1 000 € total', 'Offre spéciale'], 1],
  [{ price: 1000, isFixedPrice: false }, '2031-03-13', {}, ['Dès 1 000 € / nuit'], 0],
])('a rental of %j, searched from 8 March to %s', (fields, endDate, flags, expected, nbLinks) => {
  const { store } = show(<ClassifiedCard classified={{ ...bike, ...rental, isFixedPrice: true, ...fields }} />, flags);
  const search = { vacations_rentals_dates: { startDate: '2031-03-08', endDate } };
  // The dates arrive after the first draw, so this also shows that a card already on screen
  // follows a new search.
  act(() => void store.dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(search)));
  expect(lines()).toEqual(expected);
  // Counts the totals that can be pressed. There is none when the line has no total, or when the
  // discount detail is flagged off.
  expect(
    screen.queryAllByRole('link', { name: /^[\d\s]+€ total$/ }).filter(({ type }) => `${type}` === 'Text'),
  ).toHaveLength(nbLinks);
});

// VoiceOver has it as an action of its card.
const heart = () => screen.getByLabelText('Favoris', { includeHiddenElements: true });

test('a heart belongs to its ad, whichever row draws it, and turns back at a refusal', () => {
  const vibrate = jest.spyOn(haptics, 'trigger');
  const { store } = show(<ClassifiedCard classified={pictured} />);
  fireEvent.press(heart());
  expect(heart()).toBeSelected();

  // The same mounted card now gets another ad, as when a list reuses a row. Its heart must not
  // inherit the state of the first, which is found again on the way back.
  screen.rerender(<ClassifiedCard classified={{ ...pictured, uuid: 'u2', slug: 'table' }} />);
  expect(heart()).not.toBeSelected();
  screen.rerender(<ClassifiedCard classified={pictured} />);
  expect(heart()).toBeSelected();

  // The refusal names the ad by its slug and uuid, and the heart returns to what the record says.
  act(
    () => void store.dispatch(FavoriteClassifiedsSlice.actions.failureAddFavoriteClassifieds({ ...bike, error: '' })),
  );
  expect(heart()).not.toBeSelected();

  // This time the star comes from the record itself, and the ad also stands in the saved list.
  const saved = { ...pictured, isStarred: true };
  act(() => void store.dispatch(SavedClassifiedSlice.actions.success({ items: [saved], page: 1, lastPage: 1 })));
  screen.rerender(<ClassifiedCard classified={saved} />);
  fireEvent.press(heart());
  expect(heart()).not.toBeSelected();
  // The ad has left the saved list although the service hasn't answered.
  expect(savedClassifiedSelectors.items(store.getState())).toEqual([]);

  // One press added and one removed: each has its own vibration, and only the adding sends the
  // second event.
  expect(vibrate.mock.calls).toEqual([['notificationSuccess'], ['impactLight']]);
  expect(jest.mocked(trackUserInteraction).mock.calls).toEqual([['REMOVE_FROM_FAVORITE'], ['ADD_TO_FAVORITE']]);
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([['ad - added to favorites']]);
});

test('a card is drawn again for a new record or rank, and not for its list alone', () => {
  // The card reads the title whenever it is drawn, so calls of this getter reveal a draw.
  const read = jest.fn(() => 'Vélo');
  const ad = Object.defineProperty({ ...bike, price: 20 }, 'title', { get: read });
  // Makes the style, the options and the function anew at each call, as a list does. Only the
  // record and the rank really differ between calls.
  const card = (classified: Classified, search_ranking: number) => (
    <ClassifiedCard
      classified={classified}
      style={[{ paddingTop: 24 }]}
      renderPriceLabel={() => undefined}
      adClickedTrackerOptions={{ search_ranking }}
    />
  );
  const { actions } = show(card(ad, 0));
  // Drops the reads of the first draw, so that only a needless second one could be counted.
  read.mockClear();
  screen.rerender(card(ad, 0));
  expect(read).not.toHaveBeenCalled();

  const cheaper = { ...bike, price: 15 };
  screen.rerender(card(cheaper, 0));
  // Nothing visible changes with the rank, yet the card must take it, or the press below would
  // send the old 0.
  screen.rerender(card(cheaper, 4));
  expect(lines()).toEqual(['15 €']);
  // Empties the recorded actions in place, so the press gives the first one.
  actions.length = 0;
  fireEvent.press(screen.getByTestId('card_velo'));
  expect(actions[0]).toEqual(navigateToClassifiedDetailAction(cheaper, { search_ranking: 4 }));
});
