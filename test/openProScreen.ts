/*
 * Opens a screen about professionals directly on its route, with the listed platform calls left
 * pending. The screen therefore stays in its waiting state until the test dispatches an outcome
 * through what openProScreen returns. press acts on the screen and sent tells which payloads
 * followed.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { RouteName } from '@/navigation/RouteName';
import type { ParamsOf } from '@/navigation/RouteParams';
import { renderScreen } from './renderScreen';

/**
 * Splitting on any run of whitespace makes the line break and its indent count as one separator. A
 * call that a screen newly makes has to be added to this list to stay pending.
 */
const CALLS = `getProProfile getUser getProProfileReviewList listClassifieds getProProfileSearch getJobs
  getProfileBookmarks createProfileBookmark`.split(/\s+/);
const NEXT_ROUTES = ['PRO_PROFILE', 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', 'SELECT_AD_TYPE_SCREEN'];

const blank = async () => ({ default: () => null });

/** A screen about professionals, seen by Camille. The server never answers: a test dispatches the outcomes. */
export async function openProScreen<Name extends RouteName>(
  route: Name,
  params?: ParamsOf<Name>,
  given: Action[] = [],
) {
  jest.useFakeTimers();
  // Each call gets a promise of its own that never settles.
  const platform = Object.fromEntries(CALLS.map((name) => [name, () => new Promise<never>(() => {})]));
  const opened = await renderScreen(route, {
    params,
    clients: { platform },
    rows: { screens: Object.fromEntries(NEXT_ROUTES.map((name) => [name, blank])) },
    given: [CurrentUserSlice.actions.updateProfile({ uuid: 'me', vanity: 'camille', role: 'MEMBER' }), ...given],
  });
  return {
    ...opened,
    // The async act lets the updates set off by the press finish before the test reads the screen.
    press: (name: string | RegExp) => act(async () => fireEvent.press(screen.getByRole('button', { name }))),
    /** The payloads of all such actions so far. */
    sent: ({ type }: { type: string }) =>
      opened.actions
        .filter((action) => action.type === type)
        .map((action) => (action as { payload?: unknown }).payload),
  };
}
