/*
 * Opens a screen about one rental ad, with answers for the ad, its fee and its rental file.
 * openRentalScreen renders the help route for a logged-in member, dispatches the destination and
 * waits for the requests to be played out. Options replace single answers, and the rest keep their
 * defaults.
 */
import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ToastSelectors } from '@/core/toast/ToastSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { Text } from '@/theme/Text';
import { wait } from './gestures';
import { answering, failing } from './openTenantScreen';
import { renderScreen } from './renderScreen';

/**
 * The amounts agree with each other: 23000 less 2900 gives the total of 20100. Change them
 * together.
 */
export const FEE = { total100: 20100, subtotal100: 23000, tenantPackPrice100: 2900, classifiedRentPrice100: 115000 };

export const RENTAL = {
  uuid: 'flat',
  slug: 'trois-pieces',
  title: 'Trois-pièces',
  category: 'realestate__rent',
  type: 'offering',
  tenantFeeApplicable: true,
  tenantFeePayableBy: 'tenant',
} as const;

interface Options {
  /** The platform's answer about the ad, and the open service's about its fee. */
  getAd?: jest.Mock;
  getFee?: jest.Mock;
  /**
   * Laid over a `get` that fails with 404, so by default no rental is found. `post` and `put` are
   * there only when a test gives them.
   */
  rentals?: Partial<Record<'get' | 'post' | 'put', jest.Mock>>;
  messaging?: { get: jest.Mock };
  flagOff?: NewFeaturesEnum;
  given?: Action[];
}

/** Opens a screen about `RENTAL` for the member "me". `to` is made late: guards read the store. */
export async function openRentalScreen(to: () => Action, options: Options = {}) {
  // Defaults are evaluated at each opening, so the mocks are new and their call counts start at
  // zero.
  const { getAd = answering(RENTAL), getFee = answering(FEE), rentals, messaging, flagOff, given = [] } = options;
  const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
  const app = await renderScreen('HELP', {
    clients: {
      platform: { getNewClassified: getAd },
      longTermRentals: { get: failing(404), ...rentals },
      longTermRentalsOpen: { get: getFee },
      messaging,
    },
    given: [
      CurrentUserSlice.actions.updateProfile({ uuid: 'me', role: 'MEMBER' }),
      CurrentUserSlice.actions.setLoggedIn(undefined),
      ...(flagOff ? [FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: flagOff, value: false })] : []),
      ...given,
    ],
    rows: {
      screens: {
        HELP: elsewhere,
        ADD_CREATION_SUCCESS_SCREEN: elsewhere,
        MY_CLASSIFIEDS: elsewhere,
        CONVERSATION_SCREEN: elsewhere,
      },
    },
  });
  // Must follow renderScreen, which is given the member, the login and the flag that `to` may
  // depend on.
  await app.dispatch(to());
  await wait(1000);
  await wait(1000);
  // Reads the store when called, so toasts shown later are included.
  return { ...app, toasts: () => ToastSelectors.messages(app.store.getState()).map(({ text }) => text) };
}
