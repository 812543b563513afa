/*
 * Checks the title section through what a reader sees: the lines on screen in order, the state of
 * the buttons and what a press sets off. The first tables cover the price, from the ad's current
 * record and then from its card alone. The later tests cover tags, the owner's view, the way from
 * the alert button to a sheet, and the favourite button. Most cases lay a few changes over a
 * shared ad, so a case shows just the fields that matter to it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PriceAlert } from '@/domain/classified/model/details/PriceAlert';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { linesOnScreen, renderAdSection, unanswered } from '@test/renderAdSection';
import { ClassifiedTitleSection } from './ClassifiedTitleSection';

// Replaces the tracking call with a mock, so that the last test can read which label was reported.
jest.mock('@/tracking/trackUserInteraction');
jest.useFakeTimers();
beforeEach(() => changeLanguage('fr'));

const section = <ClassifiedTitleSection />;
const [ALERT, FAVORITE] = ['Alerte de prix', 'Ajouter aux favoris'];
const keys = { slug: 'a', uuid: 'u' };
/**
 * The currency is set both inside the price and beside it, so that a case can change one and leave
 * the other.
 */
const priced = (price: string) => ({ price: { price, currency: 'EUR' }, currency: 'EUR' });
/**
 * Meets every condition for a price with an alert button: a positive amount, an offer, and a
 * category that has alerts.
 */
const OFFER: NewClassified = { ...keys, ...priced('850'), category: 'home__furniture', type: 'offering' };
const { classifiedPriceAlertRequestList, classifiedPriceAlertRequestListSuccess } = ClassifiedDetailsSlice.actions;
/**
 * The answer that ends a fetch, with one alert under the same slug as OFFER. The cast allows an
 * alert with nothing but a price.
 */
const withAlert = classifiedPriceAlertRequestListSuccess({ ...keys, priceAlerts: [{ price: 700 } as PriceAlert] });

// The cents of "1200.50" are cut off, not rounded. Charges are added to the price, 850 + 50 = 900,
// but can't stand in for one: an empty price with charges of 50 shows nothing.
test.each<[NewClassified, string[]]>([
  [priced('1200.50'), ['1 200 €', ALERT]],
  // Chosen since the last answer, whose own currency is still the euro.
  [{ price: { price: '850', currency: 'CHF' } }, ['850 CHF', ALERT]],
  [{ category: 'realestate__rent', rentalCharge: 50 }, ['900 €', 'Total / mois', ALERT]],
  [{ category: 'vacations__guest_rooms' }, ['Dès ', '850 €', '/ nuit']],
  [{ category: 'vacations__guest_rooms', type: 'looking_for' }, ['Dès ', '~', '850 €', '/ nuit']],
  [{ type: 'lending' }, ['850 €']],
  [{ category: 'job__internship' }, ['850 €']],
  [{ type: 'give' }, []],
  [{ category: 'vacations__rentals' }, []],
  [{ ...priced(''), rentalCharge: 50 }, []],
  [{ price: undefined, advantage: 'none' }, []],
])('the price of %j', (changes, lines) => {
  renderAdSection(section, { newClassified: { ...OFFER, ...changes } });
  // The favourite button closes each list because these ads aren't marked as the reader's own; it
  // stays even when there is no price.
  expect(linesOnScreen()).toEqual([...lines, FAVORITE]);
});

/**
 * Unlike the current record, a card has its price as a plain number, with the currency beside it.
 */
const CARD = {
  ...keys,
  title: 'Buffet',
  price: 850,
  currency: 'EUR',
  category: 'home__furniture',
  type: 'offering',
} as const;

// The alert button is missing from every case, since it needs the current record. A card whose
// type is unknown keeps its title but shows no price.
test.each<[Partial<Classified>, string[]]>([
  [{ isPro: true }, ['Pro QVL', 'Buffet', '850 €', FAVORITE]],
  [{ category: 'realestate__rent', rentalCharge: 50 }, ['Buffet', '900 €', 'Total / mois', FAVORITE]],
  // A conversation doesn't know the charges.
  [{ category: 'realestate__rent' }, ['Buffet', FAVORITE]],
  [{ type: 'looking_for', currency: 'CHF' }, ['Buffet', '~', '850 CHF', FAVORITE]],
  [{ type: undefined }, ['Buffet', FAVORITE]],
  [{ type: 'give' }, ['Buffet', FAVORITE]],
  [{ type: 'question' }, []],
])('until the ad comes, its card %j gives title and price, but no alert', (changes, lines) => {
  renderAdSection(section, { classified: { ...CARD, ...changes } });
  expect(linesOnScreen()).toEqual(lines);
});

test('a question has no title section', () => {
  // A title and an urgent mark are given so that the empty screen proves the type alone removes
  // everything, tags included.
  renderAdSection(section, { newClassified: { ...OFFER, type: 'question', title: 'Qui ?', isUrgent: true } });
  expect(linesOnScreen()).toEqual([]);
});

// The third value lists the tags expected between the urgent one and the discount. The second
// value switches two things together: whether the ad is the reader's own, and the feature flag.
test.each<[NewClassified, boolean, (keyof typeof TAG_THEMES)[]]>([
  [{}, false, ['SUPERHOST', 'PRO']],
  [
    { category: 'realestate__sale__new' },
    true,
    ['TRAVELERS_FAVORITE', 'REALESTATE_BUY_NEW', 'SELF_MANAGED', 'INVESTOR'],
  ],
])('the tags of %j, own and flagged: %s', (changes, isOn, middle) => {
  // Set in both cases, so that a difference in the tags comes from the category, the ownership or
  // the flag.
  const flagged = { isUrgent: true, isPro: true, isInvestorEligible: true, isSecureBookingActivated: true };
  renderAdSection(
    section,
    {
      classified: { isTenantPackActive: true, hasSuperHost: true },
      newClassified: { ...flagged, handledBy: 'pro', advantage: 'discount', ...changes },
      isMyClassified: isOn,
    },
    { flags: { RLX__TRAVELERS_FAVORITE_LABEL: isOn } },
  );
  // These texts are read from the themes, so rewording a tag doesn't break the test, while a
  // change of order does.
  const texts = (['TENANT_PACK', 'URGENT', ...middle] as const).map((name) => TAG_THEMES[name].text);
  // Only the ad that isn't the reader's own has the favourite button; filtering it out lets both
  // cases share one expectation.
  expect(linesOnScreen().filter((line) => line !== FAVORITE)).toEqual([
    ...texts,
    'Prix d’ami QVL',
    TAG_THEMES.SECURE_BOOKING.text,
  ]);
});

test('the owner sees the age of the ad, and the button once there is an alert', () => {
  // A day has 86,400,000 ms, so this is three days ago, which the section words as "Il y a 3
  // jours".
  const displayDate = new Date(Date.now() - 3 * 86_400_000).toISOString();
  const { store } = renderAdSection(section, { newClassified: { ...OFFER, displayDate }, isMyClassified: true });
  expect(linesOnScreen()).toEqual(['850 €', 'Il y a 3 jours']);
  // The same screen stays mounted, so the button has to appear from the change in the store alone.
  act(() => void store.dispatch(withAlert));
  expect(linesOnScreen()).toEqual(['850 €', ALERT, 'Il y a 3 jours']);
});

test.each([
  [false, ['gate', 'priceAlert']],
  [true, ['pendingMember']],
])('the alert button waits for the list, then (pending member: %s) leads to %j', (isPending, steps) => {
  // The gate and the opened sheets write to one list, which therefore also proves their order.
  const taken: string[] = [];
  // The request action puts the store in its fetching state, and the client's call is left
  // unanswered, so the button stays busy until the test dispatches the list itself.
  const { store } = renderAdSection(
    section,
    { newClassified: OFFER },
    {
      member: { isPending },
      clients: { platform: { listPriceAlert: unanswered } },
      given: [classifiedPriceAlertRequestList(keys)],
      modalManager: { open: (sheet) => taken.push(sheet) },
      // Notes that it was asked, then runs the action it was handed with the values that came
      // along; "priceAlert" thus reaches the list only by way of the gate.
      onHandleTenantPackAction(action, ...values) {
        taken.push('gate');
        action?.(...values);
      },
    },
  );
  expect(screen.getByRole('button', { name: ALERT, busy: true })).toBeDisabled();
  act(() => void store.dispatch(withAlert));
  fireEvent.press(screen.getByText(ALERT));
  // A pending member is sent straight to their own sheet, without passing the gate.
  expect(taken).toEqual(steps);
});

test.each([
  [false, FAVORITE, 'REMOVE_FROM_FAVORITE'],
  [true, 'Ajouté !', 'ADD_TO_FAVORITE'],
])('starred: %s, the button reads "%s" and reports %s', (isStarred, text, label) => {
  const toggle = jest.fn();
  // The context is empty here: the favourite button needs neither a title, a price nor the ad's
  // record.
  renderAdSection(<ClassifiedTitleSection onAddClassifiedToFavorite={toggle} />, {}, { isStarred });
  // The starred text has a no-break space before its exclamation mark; getByText normalises
  // whitespace by default, so this still matches.
  fireEvent.press(screen.getByText(text));
  // One call with an empty argument list: the press event must not reach the callback.
  expect(toggle.mock.calls).toEqual([[]]);
  expect(trackUserInteraction).toHaveBeenLastCalledWith(label);
});
