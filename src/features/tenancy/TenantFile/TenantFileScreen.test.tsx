import { act, fireEvent, screen } from '@testing-library/react-native';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { navigationRef } from '@/navigation/navigationRef';
import { answering, failing, openTenantScreen } from '@test/openTenantScreen';

beforeEach(() => jest.useFakeTimers());

test.each([
  ['no file', failing(404), 1, 'TENANT_PACK_CREATION_SCREEN'],
  ['an empty answer', answering(undefined), 1, 'TENANT_PACK_CREATION_SCREEN'],
  ['an outage', failing(503), 0, 'TENANT_FILE_SCREEN'],
])('the own file after %s', async (_, get, nbCreations, route) => {
  const post = answering({});
  const { dispatch } = await openTenantScreen({ rentals: { get, post } });
  await dispatch(navigateToTenantFileScreen('me'));

  expect(post).toHaveBeenCalledTimes(nbCreations);
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(!!screen.queryByText('Réessayer')).toBe(!nbCreations);
});

test('a creation that fails is tried again only when the member asks', async () => {
  const post = failing(503);
  const { dispatch } = await openTenantScreen({ rentals: { get: failing(404), post } });
  await dispatch(navigateToTenantFileScreen('me'));
  expect(post).toHaveBeenCalledTimes(1);

  await act(async () => fireEvent.press(screen.getByText('Réessayer')));
  expect(post).toHaveBeenCalledTimes(2);
});

test.each([
  ['own file is no longer shown', 'me', undefined, 503, true],
  ['tenant’s file still is', 'camille', 'key', 503, false],
  ['tenant’s file is not, once it is shared no more', 'camille', 'key', 403, true],
])('when it can’t be read again, a held %s', async (_, memberToId, token, status, hasFailed) => {
  const get = failing(status);
  const { dispatch } = await openTenantScreen({ rentals: { get }, openRentals: { get } });
  const tenantProfile = { mainTenant: { firstName: 'Camille', lastName: 'Durand' } } as never;
  await dispatch(TenantProfileSlice.actions.requestTenantProfileSuccess({ memberToId, tenantProfile }));
  await dispatch(navigateToTenantFileScreen(memberToId, token));
  expect(get).toHaveBeenCalledTimes(1);
  expect([!!screen.queryByText('Réessayer'), !screen.queryByText('Camille Durand')]).toEqual([hasFailed, hasFailed]);
});
