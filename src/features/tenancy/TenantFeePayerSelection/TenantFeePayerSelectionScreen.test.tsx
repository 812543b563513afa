import { screen } from '@testing-library/react-native';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions, StackActions } from '@/navigation/actions';
import { navigateToTenantFeePayerSelectionScreen } from '@/navigation/destinations/classifiedCreation';
import { navigationRef } from '@/navigation/navigationRef';
import { pressText, wait } from '@test/gestures';
import { openRentalScreen, RENTAL } from '@test/openRentalScreen';
import { answering, failing } from '@test/openTenantScreen';

beforeEach(() => jest.useFakeTimers());

const toPayer = () => navigateToTenantFeePayerSelectionScreen(RENTAL.uuid, RENTAL.slug, true);

test('an earlier save skips nothing; a refusal is told, and the same choice goes again', async () => {
  const put = answering(undefined).mockImplementationOnce(failing(409));
  const given = [TenantFeeSlice.actions.updateTenantFeeApplicableByClassifiedIdSuccess({ classifiedId: 'flat' })];
  const { store, toasts } = await openRentalScreen(toPayer, { rentals: { put }, given });
  expect(screen.queryByRole('button', { name: 'Retour' })).toBeNull();
  // Before the owner's own tenant pack.
  expect(screen.getByText(/^230\s€$/)).toBeOnTheScreen();
  await pressText('Frais à la charge du propriétaire');
  await pressText('Confirmer mon choix');
  await wait(1000);
  expect(toasts()).toEqual([expect.stringContaining('pas pu être enregistré')]);
  expect(screen.getByRole('button', { name: 'Retour' })).toBeOnTheScreen();

  await pressText('Confirmer mon choix');
  expect(put.mock.calls.map(([, { data }]) => data.payableBy)).toEqual(['landlord', 'landlord']);
  expect(NewClassifiedDetailsSelectors.item(store.getState(), RENTAL.slug)).toBeUndefined();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ADD_CREATION_SUCCESS_SCREEN',
    params: { isClassifiedCreation: true },
  });
});

test.each([
  ['landlord', undefined, 'landlord'],
  ['shared', undefined, 'shared'],
  ['shared', NewFeaturesEnum.TENANT_SHARING_RENTAL_FEE, 'tenant'],
])('an edited ad whose payer was %s (flag off: %s) is confirmed as %s', async (tenantFeePayableBy, flagOff, sent) => {
  const put = answering(undefined);
  await openRentalScreen(toPayer, { getAd: answering({ ...RENTAL, tenantFeePayableBy }), rentals: { put }, flagOff });
  await pressText('Confirmer mon choix');
  expect(put.mock.lastCall[1].data).toEqual({ payableBy: sent });
});

test('a slow save doesn’t lead away from what was opened meanwhile, and the thanks are for its own ad', async () => {
  const put = jest.fn(() => new Promise((end) => setTimeout(end, 3000, { ok: true, status: 204 })));
  const { dispatch } = await openRentalScreen(toPayer, { rentals: { put } });
  await pressText('Confirmer mon choix');
  await dispatch(StackActions.push({ routeName: 'HELP' }));
  await wait(3000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HELP');
  await dispatch(NavigationActions.back());
  await wait(1000);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ADD_CREATION_SUCCESS_SCREEN',
    params: { classified: { uuid: RENTAL.uuid } },
  });
});

test('without the flag nothing is shared, and a fee that failed is not shown as free', async () => {
  await openRentalScreen(toPayer, { getFee: failing(500), flagOff: NewFeaturesEnum.TENANT_SHARING_RENTAL_FEE });
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(screen.getByText(/^…\s€$/)).toBeOnTheScreen();
});
