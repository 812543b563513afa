/*
 * Pins down which source wins when a flag has a default, a downloaded value and an override. Most
 * cases replay actions on a store that holds the flags reducer alone, then read the merged result
 * through the selectors. The service keeps its store in a module variable that nothing here
 * unsets, so the check made without a store has to come before `setStore`. The last test restores
 * stored overrides through the persistence lens and compares the result with that of a plain
 * override action.
 */
import { configureStore, Tuple, createNextState, type Action } from '@reduxjs/toolkit';
import type { Lens } from '@/core/persistence/lens';
import { flags } from './feature';
import type { FeatureFlagEntry } from './FeatureFlagEntry';
import { FeatureFlagService } from './FeatureFlagService';
import { FeatureFlagSlice, featureFlagSelectors } from './FeatureFlagSlice';
import { features } from './features';
import { NewFeaturesEnum } from './NewFeaturesEnum';

const { actions, reducer } = FeatureFlagSlice;
/**
 * UNKNOWN is a member of the enum without an entry among the built-in flags, so overriding or
 * restoring it must have no effect.
 */
const { BABYSITTING: ON_BY_DEFAULT, TOUCH_ID: OFF_BY_DEFAULT, VACATION_RENTAL_SMS_BOOKING: UNKNOWN } = NewFeaturesEnum;

/**
 * The texts differ from those of the build, so a restore that wrongly copied them would show.
 */
const entry = (id: NewFeaturesEnum, fields?: Partial<FeatureFlagEntry>) => ({
  id,
  label: 'old',
  desc: 'old',
  ...fields,
});
const download = (featureFlags: FeatureFlagEntry[], isBackground?: boolean) =>
  actions.requestFeatureFlagSuccess({ featureFlags, isBackground, lastSuccessTimestamp: 1 });
const override = (featureId: NewFeaturesEnum, value?: boolean) => actions.setLocalFeatureFlag({ featureId, value });
const failed = actions.requestFeatureFlagFailed();
/**
 * Copies the last download into the live list, which is how a background download comes into use.
 */
const nextStart = actions.useDownloadedFeatureFlagCache();

function storeAfter(...steps: Action[]) {
  const store = configureStore({ reducer: { featureFlags: reducer }, middleware: () => new Tuple() });
  steps.forEach((step) => store.dispatch(step));
  return store;
}

test('every flag is off until the service has the store, and in a state without the slice', () => {
  // The missing store decides before the list is looked at: even a list with this flag on gives
  // false.
  expect(FeatureFlagService.isFeatureFlagUsed(ON_BY_DEFAULT, features)).toBe(false);
  expect(featureFlagSelectors.isFeatureFlagUsed(ON_BY_DEFAULT)({})).toBe(false);

  FeatureFlagService.setStore(storeAfter());
  expect(FeatureFlagService.isFeatureFlagUsed(ON_BY_DEFAULT)).toBe(true);
  // A list that is passed replaces the merged one, defaults included, so an empty list means off.
  expect(FeatureFlagService.isFeatureFlagUsed(ON_BY_DEFAULT, [])).toBe(false);
});

// Spreading a missing text adds nothing and throws nothing, so a flag without a catalogue entry
// would otherwise go unnoticed.
test('every built-in flag has its French texts', () => {
  expect(features.filter(({ label, desc }) => !label || !desc)).toEqual([]);
});

/**
 * Both values are the opposite of the defaults, so each result shows which source it came from.
 */
const swapped = [entry(ON_BY_DEFAULT, { isUsed: false }), entry(OFF_BY_DEFAULT, { isUsed: true })];
const swappedByHand = [override(ON_BY_DEFAULT, false), override(OFF_BY_DEFAULT, true)];

// The expected pairs are ON_BY_DEFAULT, then OFF_BY_DEFAULT. In "waits again", the failure marks
// the list as missing, the empty download goes live and clears that mark, and the swapped list
// then only reaches the cache: the empty live list leaves the defaults, true and false.
test.each<[string, Action[], boolean[]]>([
  ['a fresh install reads the defaults', [], [true, false]],
  ['a download beats the defaults', [download(swapped)], [false, true]],
  ['an override beats a download', [override(OFF_BY_DEFAULT, false), download(swapped)], [false, false]],
  [
    'a cleared override lets the download through',
    [download(swapped), override(OFF_BY_DEFAULT, false), override(OFF_BY_DEFAULT)],
    [false, true],
  ],
  ['a flag that the download lacks reads its default', [download([swapped[1]])], [true, true]],
  ['or its override', [download([entry(UNKNOWN)]), ...swappedByHand], [false, true]],
  ['a flag downloaded without a value is off', [download([entry(ON_BY_DEFAULT)])], [false, false]],
  [
    'the first of two entries is read',
    [download([...swapped, entry(OFF_BY_DEFAULT, { isUsed: false })])],
    [false, true],
  ],
  ['a background download changes nothing yet', [download(swapped, true)], [true, false]],
  ['and is live after the next start', [download(swapped, true), nextStart], [false, true]],
  ['a start without any download reads the defaults', [nextStart], [true, false]],
  ['after a failure, a background download is live at once', [failed, download(swapped, true)], [false, true]],
  ['and the one after it waits again', [failed, download([]), download(swapped, true)], [true, false]],
  [
    'a list that was still awaited when the application closed is live at once',
    [actions.requestFeatureFlag({}), nextStart, download(swapped, true)],
    [false, true],
  ],
  ['a failure keeps the last download', [download(swapped), failed], [false, true]],
])('%s', (_, steps, expected) => {
  const state = storeAfter(...steps).getState();
  const read = (isUsed: (id: NewFeaturesEnum) => boolean) => [ON_BY_DEFAULT, OFF_BY_DEFAULT].map(isUsed);
  expect(read((id) => featureFlagSelectors.isFeatureFlagUsed(id)(state))).toEqual(expected);
  // `entry` reads a map and `isFeatureFlagUsed` searches the list: both must agree, also when an
  // id occurs twice.
  expect(read((id) => !!featureFlagSelectors.entry(state, id)?.isUsed)).toEqual(expected);
});

test('the merged list keeps its identity until the live list or an override changes', () => {
  const store = storeAfter();
  const merged = () => featureFlagSelectors.featuresList(store.getState());
  const before = merged();

  // None of these touches the selector's two inputs: the first changes the status, the second
  // fills the cache, the third finds no entry, and the last deletes a value that isn't there.
  const idle = [
    actions.requestFeatureFlag({ isBackground: true }),
    download(swapped, true),
    override(UNKNOWN, true),
    override(ON_BY_DEFAULT),
  ];
  idle.forEach((step) => store.dispatch(step));
  expect(merged()).toBe(before);

  store.dispatch(override(ON_BY_DEFAULT, false));
  expect(merged()).not.toBe(before);
});

test('A/B evaluations hold the tested flags only, overrides included', () => {
  // The first has no value and counts as false; the second is downloaded as off and turned on by
  // the override.
  const tested = [entry(ON_BY_DEFAULT, { isAbTest: true }), entry(OFF_BY_DEFAULT, { isAbTest: true, isUsed: false })];
  const merged = featureFlagSelectors.featuresList(
    storeAfter(download(tested), override(OFF_BY_DEFAULT, true)).getState(),
  );
  expect(FeatureFlagService.getAbTestEvaluations(merged)).toEqual({ [ON_BY_DEFAULT]: false, [OFF_BY_DEFAULT]: true });
});

test('a restart brings back the overrides, onto the flags and texts of the running build', () => {
  const fresh = FeatureFlagSlice.getInitialState();
  const stored = [entry(UNKNOWN, { isUsed: true }), entry(ON_BY_DEFAULT, { isUsed: false }), entry(OFF_BY_DEFAULT)];
  // The lens changes the state it is given, so it needs a draft.
  const restored = createNextState(fresh, (state) => (flags.persisted!.localFeatures as Lens).setState(state, stored));
  // Strict equality also tells an absent `isUsed` from an undefined one: the stored entry without
  // a choice must not add the key.
  expect(restored).toStrictEqual(reducer(fresh, override(ON_BY_DEFAULT, false)));
});
