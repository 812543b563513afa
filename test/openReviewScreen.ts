/*
 * Opens a review screen on top of the help route and offers the gestures and readers its tests
 * need. openReviewScreen starts from a fresh event record, renders, navigates, and waits before
 * returning. Its readers look at the live store, actions and spy, so they reflect everything up to
 * the moment they are called.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteName } from '@/navigation/RouteName';
import type { ParamsOf } from '@/navigation/RouteParams';
import { analytics } from '@/tracking/analytics';
import { wait } from './gestures';
import { renderScreen } from './renderScreen';
import type { StoreOptions } from './startStore';

export const ok = (data: unknown): ApiResponse<any> => ({ ok: true, data });
/**
 * Carries no `status`, so code that branches on the status finds undefined here.
 */
export const refused = (data: object): ApiResponse<any> => ({ ok: false, problem: 'CLIENT_ERROR', data });

export const route = () => navigationRef.getCurrentRoute();
/**
 * Takes the last match in the tree: of three buttons with the same name, the third is pressed.
 * getAllByRole throws when there is none, so `at(-1)` always finds an element.
 */
export const press = (name: string | RegExp, role: 'button' | 'checkbox' | 'radio' = 'button') =>
  act(async () => fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!));
/** Both are handled before anything is drawn again. */
export const pressTwice = (name: string) =>
  act(async () => {
    // Looked up once, so both presses reach the same element.
    const button = screen.getByRole('button', { name });
    for (let presses = 0; presses < 2; presses++) fireEvent.press(button);
  });

const CAMILLE = { uuid: 'camille-id', vanity: 'camille', firstName: 'Camille', role: 'MEMBER' } as const;
const blank = () => ({ default: () => null });

/** Camille opens a screen of reviews over the help screen. The screens that it leads to draw nothing. */
export async function openReviewScreen<Name extends RouteName>(
  routeName: Name,
  params: ParamsOf<Name>,
  { clients, given = [] }: { clients?: StoreOptions['clients']; given?: Action[] } = {},
) {
  // The spy may survive from an earlier test, and mockClear empties its calls.
  const recorded = jest.spyOn(analytics, 'recordEvent').mockClear();
  const app = await renderScreen('HELP', {
    clients,
    given: [CurrentUserSlice.actions.updateProfile(CAMILLE), ...given],
    rows: { screens: { HELP: blank, USER_PROFILE: blank, CONTACT_MEMBER: blank, RLX_CLASSIFIED_DETAIL: blank } },
  });
  // Navigating from help, rather than rendering the route directly, leaves a screen to go back to.
  await app.dispatch(NavigationActions.navigate({ routeName, params }));
  await wait();
  return {
    ...app,
    toasts: () => app.store.getState().Toast.messages.map(({ text }) => text),
    payloadsOf: ({ type: wanted }: { type: string }) =>
      app.actions.filter((action) => action.type === wanted).map((action) => (action as { payload?: unknown }).payload),
    // Compares the whole name, so a partial one finds nothing.
    events: (name: string) => recorded.mock.calls.filter(([event]) => event?.name === name).map(([, sent]) => sent),
  };
}
