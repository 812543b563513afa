/*
 * Opens the screens for writing an ad, with chosen flags, professional profile and platform
 * answers. openCreationScreen first renders the help route, which draws nothing here, then
 * dispatches the destination and lets timers run before giving control back. press ends with the
 * same settling, so a test can check the result straight after it.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigationRef } from '@/navigation/navigationRef';
import { flagsOn, type FlagName } from './flagsOn';
import { renderScreen } from './renderScreen';
import type { StoreOptions } from './startStore';

export interface CreationOptions {
  flags?: FlagName[];
  /** The member's professional profile, "p1". */
  profile?: ProProfile;
  /**
   * Listed after the profile and flag actions, so these can change what those have set.
   */
  given?: Action[];
  platform?: NonNullable<StoreOptions['clients']>['platform'];
}

// prettier-ignore
const ELSEWHERE = [
  'HELP', 'MY_CLASSIFIEDS', 'PRO_PROFILE', 'PRO_PROFILE_PLAN_WEBVIEW_SCREEN', 'PRO_PROFILE_EDITION', 'BUY_TENANT_PACK',
  'CLASSIFIED_DETAIL', 'RLX_CLASSIFIED_DETAIL', 'RLX_OWNER_CLASSIFIED_DETAIL', 'EDIT_CLASSIFIED', 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW',
];
const blank = () => ({ default: () => null });
/**
 * Keeps a request pending for good, so neither its success nor its failure path runs.
 */
const never = () => new Promise<never>(() => {});

/**
 * Gives a function rather than an answer, so it can stand directly as an operation in `platform`.
 */
export const ok = (data: unknown) => async (): Promise<any> => ({ ok: true, status: 200, data });
/**
 * Needs Jest's fake timers. The async variant also lets promises resolve between timers, so work
 * chained on an answer gets its turn within the 600 ms.
 */
export const settle = () => act(() => jest.advanceTimersByTimeAsync(600));
export const routeName = () => navigationRef.getCurrentRoute()?.name;
export const button = (name: string | RegExp) => screen.getByRole('button', { name });

export async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

/** A destination of the writing of an ad. Where it leads is left undrawn, and what isn't answered here waits. */
export async function openCreationScreen(destination: () => Action, options: CreationOptions = {}) {
  // With a profile, two actions are needed: one lists 'p1' as the member's, the other stores the
  // profile under that id. Fields of `profile` win over the defaults, so one with another id would
  // no longer match the list.
  const { flags = [], profile, given = [], platform } = options;
  const unanswered = ['getSuggestedCategories', 'getProProfileOptions', 'createClassified', 'getProProfileList'];
  const app = await renderScreen('HELP', {
    clients: { platform: { ...Object.fromEntries(unanswered.map((name) => [name, never])), ...platform } },
    rows: {
      screens: Object.fromEntries(ELSEWHERE.map((name) => [name, blank])),
      hosts: { PRO_CREATION_SCREEN: blank },
    },
    given: [
      DevConfigSlice.actions.setPlatform({ envName: 'staging', logout: false }),
      CurrentUserSlice.actions.updateProfile({ uuid: 'me', vanity: 'me', role: 'MEMBER', email: 'me@example.com' }),
      ...flagsOn(...flags),
      ...(profile
        ? [
            CurrentUserSlice.actions.setProProfileUuidList(['p1']),
            proProfileSlice.actions.profileProSuccess({ id: 'p1', memberId: 'me', status: 'published', ...profile }),
          ]
        : []),
      ...given,
    ],
  });
  // The destination is built only now, once the given state is in the store.
  await app.dispatch(destination());
  await settle();
  return {
    ...app,
    // Takes an action creator as it is, since Redux Toolkit puts the `type` on it.
    sent: ({ type }: { type: string }) => app.actions.filter((one) => one.type === type).map(({ payload }) => payload),
    toasts: () => app.store.getState().Toast.messages.map(({ text }) => text),
  };
}
