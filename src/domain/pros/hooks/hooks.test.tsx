/*
 * Tests two hooks against a real store, without a screen. `follow` mounts a hook and returns a
 * function that dispatches actions and gives the hook's value after them, so each test reads as a
 * series of steps on one store.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { startStore } from '@test/startStore';
import { proProfileSlice } from '../store/proProfileSlice';
import { useCurrentProProfile } from './useCurrentProProfile';
import { useProAnnouncementCardVisibilityFlag } from './useProAnnouncementCardVisibilityFlag';

const { setProProfileUuidList, logoutSuccess } = CurrentUserSlice.actions;

function follow<Result>(useHook: () => Result) {
  const { store } = startStore();
  const { result } = renderHook(useHook, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  // Called without actions, it just reads the present value.
  return (...actions: Action[]) => {
    act(() => actions.forEach(store.dispatch));
    return result.current;
  };
}

test('the current profile is the member’s first, and a logout leaves nothing of it', () => {
  const after = follow(useCurrentProProfile);
  const loaded = ['first', 'second'].map((id) => proProfileSlice.actions.profileProSuccess({ id }));
  // Loaded profiles alone are not enough: the member's list of uuids decides which one is theirs.
  expect(after(...loaded)).toBeUndefined();
  expect(after(setProProfileUuidList(['first', 'second']))).toEqual({ id: 'first' });
  // The uuid is listed again after the logout, so `undefined` shows that the loaded profile itself
  // is gone, not just the list.
  expect(after(logoutSuccess(), setProProfileUuidList(['first']))).toBeUndefined();
});

test('the card is offered under its flag, to a member without a profile, until it is closed', () => {
  const after = follow(useProAnnouncementCardVisibilityFlag);
  const featureId = NewFeaturesEnum.PROFESSIONAL_PROFILE_ANNOUNCEMENT_CARD;
  const isShownAfter = (...actions: Action[]) => after(...actions)[0];
  expect(isShownAfter()).toBe(false);
  expect(isShownAfter(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true }))).toBe(true);
  expect(isShownAfter(setProProfileUuidList(['first']))).toBe(false);
  // Emptying the list brings the card back, so having a profile had only hidden it.
  expect(isShownAfter(setProProfileUuidList([]))).toBe(true);

  // The hook's second value closes the card; it runs in `act` because it changes what the hook
  // returns.
  act(after()[1]);
  expect(isShownAfter()).toBe(false);
});
