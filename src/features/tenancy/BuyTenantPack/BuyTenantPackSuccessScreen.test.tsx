import { act, screen } from '@testing-library/react-native';
import { ToastSelectors } from '@/core/toast/ToastSlice';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToBuyTenantPackSuccessScreen } from '@/navigation/destinations/longTermRentals';
import { navigationRef } from '@/navigation/navigationRef';
import { wait } from '@test/gestures';
import { answering, failing, openTenantScreen } from '@test/openTenantScreen';

beforeEach(() => jest.useFakeTimers());

test('when no file comes in nine reads, the wait ends on the rental ads and is told once', async () => {
  const get = failing(404);
  const flags = [NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1];
  const { dispatch, actions, store } = await openTenantScreen({ rentals: { get }, flags });
  const toasts = () => ToastSelectors.messages(store.getState());
  await dispatch(navigateToBuyTenantPackSuccessScreen());
  for (let second = 0; second < 8; second++) await wait(1000);
  expect(screen.getByText('Nous interrogeons votre banque')).toBeOnTheScreen();
  expect(navigationRef.getCurrentRoute()?.name).toBe('BUY_TENANT_PACK_SUCCESS_SCREEN');
  expect(toasts()).toEqual([]);

  for (let second = 0; second < 3; second++) await wait(1000);
  expect(get).toHaveBeenCalledTimes(9);
  expect(toasts()).toHaveLength(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('SEARCH_CLASSIFIED_LIST_SCREEN');
  expect(actions).toContainEqual(
    ClassifiedFiltersSlice.actions.setSearchActiveFilters({ category: 'realestate__rent', type: 'offering' }),
  );
});

test('a member who presses back twice on the steps is led to them again, and never left to wait for the bank', async () => {
  const flags = [NewFeaturesEnum.RECO_REZO_TENANT_PACK_V1];
  const { dispatch } = await openTenantScreen({ rentals: { get: answering({ status: 'draft' }) }, flags });
  await dispatch(navigateToBuyTenantPackSuccessScreen());
  await wait(1000);
  for (const press of [1, 2]) {
    await act(async () => navigationRef.goBack());
    expect([press, navigationRef.getCurrentRoute()?.name]).toEqual([press, 'TENANT_PACK_CREATION_SCREEN']);
  }
});
