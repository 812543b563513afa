/*
 * Opens the application for search tests on an empty HELP page, with three `platform` calls that
 * stay pending until the test answers them. A test presses buttons by their accessible name,
 * settles a request through `succeed` or `fail`, and reads the resulting filters from the store
 * with `search`.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { RouteName } from '@/navigation/RouteName';
import { navigationRef } from '@/navigation/navigationRef';
import { wait } from './gestures';
import { renderScreen } from './renderScreen';

export const flag = (featureId: NewFeaturesEnum, value: boolean) =>
  FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value });

export const route = () => navigationRef.getCurrentRoute();

export async function press(name: string | RegExp) {
  // `getAllByRole` throws when nothing matches, so `at(-1)` has an element: the last match in the
  // tree.
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
  await wait();
}

/** A call whose answers the test gives: to its last request. */
function awaitedCall() {
  let resolve: (answer: unknown) => void;
  // Each request overwrites `resolve`, so an earlier one that was not answered stays pending for
  // good. Answering before the first request throws.
  const call = jest.fn(() => new Promise<any>((given) => (resolve = given)));
  const answer = (response: Partial<ApiResponse<unknown>>) => act(async () => resolve(response));
  return Object.assign(call, {
    succeed: (data: unknown, headers = {}) => answer({ ok: true, status: 200, data, headers }),
    // A refusal resolves with `ok: false` and does not reject.
    fail: (problem: object) => answer({ ok: false, status: 422, data: problem }),
  });
}

/** The application on a blank page, with its search screens real but for the `blanks`. It needs fake timers. */
export async function renderSearch(given: Action[] = [], blanks: RouteName[] = []) {
  const blank = () => ({ default: () => null });
  const platform = { listClassifieds: awaitedCall(), getSavedSearchList: awaitedCall(), saveSearch: awaitedCall() };
  const rendered = await renderScreen('HELP', {
    rows: {
      hosts: { CLASSIFIEDS: blank },
      screens: Object.fromEntries(['HELP', 'CLASSIFIED_MAP_SCREEN', ...blanks].map((name) => [name, blank])),
    },
    clients: { platform },
    given: [ClassifiedFiltersSlice.actions.requestConfig(), ...given],
  });
  // Reads the state anew at each call.
  const search = () => ClassifiedFiltersSelectors.searchActiveFilters(rendered.store.getState());
  return { ...rendered, platform, search };
}
