/*
 * Drives the screen that takes a rental offline through its visible labels, with the network
 * answers faked by each test. The cases cover the comment's length limit, a landlord who owes a
 * fee after the removal, and a return to the screen when a removal is already in the store. Fake
 * timers run throughout, so each press is followed by a wait that moves the screen on before the
 * next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { ClassifiedRentalSlice } from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToUnpublishRentalClassifiedAction } from '@/navigation/destinations/longTermRentals';
import { navigationRef } from '@/navigation/navigationRef';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { openRentalScreen, RENTAL } from '@test/openRentalScreen';
import { answering, failing } from '@test/openTenantScreen';

// The automatic mock turns the tracker into a jest function, which lets a test check the event
// sent without sending it.
jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.useFakeTimers());

/**
 * Returns a function, so the navigation action is built when the helper calls it and not when the
 * test is declared.
 */
const to = (reason: ClassifiedUnpublishedReason) => () =>
  navigateToUnpublishRentalClassifiedAction({ classifiedId: 'flat', reason });
const REMOVE = 'Retirer votre annonce';
const PAY = 'Régler les frais de service';

async function press(name: string | RegExp) {
  // The async act lets promises started by the press settle; the wait after it gives timers and
  // animations their time.
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await wait(1000);
}

test('a comment that is too long holds the form; a shorter one is sent, and the ad’s page forgets it online', async () => {
  const put = answering(undefined);
  const { store } = await openRentalScreen(to('no_longer_rented'), { rentals: { put } });
  // A function, not a value: the store has to be read afresh before and after the removal.
  const onItsPage = () => NewClassifiedDetailsSelectors.item(store.getState(), RENTAL.slug);
  const type = (text: string) =>
    act(async () => fireEvent.changeText(screen.getByLabelText('Expliquez-nous votre choix'), text));
  // One character above the limit of 1000, the smallest length that must be refused.
  await type('a'.repeat(1001));
  await press(REMOVE);
  // The optional \s accepts the number with or without a thousands separator, including the
  // no-break spaces that French formatting uses.
  expect(screen.getByText(/longueur maximum de 1\s?000 caractères/)).toBeOnTheScreen();
  expect(put).not.toHaveBeenCalled();
  expect(onItsPage()).toBeDefined();

  await type('Je vends.');
  await press(REMOVE);
  expect(put.mock.lastCall[1].data).toEqual({
    reason: 'no_longer_rented',
    comment: 'Je vends.',
    deletionType: 'archive',
  });
  expect(screen.getByText(/Votre annonce est retirée/)).toBeOnTheScreen();
  expect(onItsPage()).toBeUndefined();
});

test('a paying landlord gets past failed contacts and a failed lookup, and is told what he owes until he has paid', async () => {
  // Answers are used up in the order of the calls, whatever the path: the contacts fail, the retry
  // finds Julie, the fee lookup fails, and the next lookup gives the new fee. An extra request in
  // between would shift all that follow.
  const get = jest
    .fn()
    .mockImplementationOnce(failing(500))
    .mockImplementationOnce(answering([{ memberId: 'julie', fullName: 'Julie Roy' }]))
    .mockImplementationOnce(failing(500))
    .mockImplementationOnce(answering({ tenantFeeId: 'new' }));
  const put = answering(undefined);
  const { dispatch } = await openRentalScreen(to('rented_internal'), {
    getAd: answering({ ...RENTAL, tenantFeePayableBy: 'landlord' }),
    rentals: { get, put },
    given: [
      TenantFeeSlice.actions.requestTenantFeeIdByClassifiedIdSuccess({ classifiedId: 'flat', tenantFeeId: 'old' }),
    ],
  });
  await press(/^Locataire sélectionné/);
  // After a failed request the sheet must offer a retry and not say that nobody was found.
  expect(screen.queryByText('Aucun locataire trouvé')).toBeNull();
  await press('Réessayer');
  await press('Julie Roy');
  await press(REMOVE);
  expect(screen.getByText(/Votre annonce est retirée/)).toBeOnTheScreen();
  expect(trackQvlEvent).toHaveBeenCalledWith('ad - removed_reason updated', {
    ad_uuid: 'flat',
    ad_slug: 'trois-pieces',
    ad_category: 'realestate__rent',
    ad_type: 'offering',
    removed_reason: 'rented_internal',
    match_member_uuid: 'julie',
  });

  // Not the old fee.
  const toPayment = { step: 'payment', tenantFeeId: 'new' };
  await press(PAY);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject(toPayment);
  // Coming back from the payment step without paying must leave the fee due, so the same button
  // leads to the same fee again.
  await dispatch(NavigationActions.back());
  await press(PAY);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject(toPayment);

  await dispatch(TenantFeeSlice.actions.tenantFeePaid(toPayment), NavigationActions.back());
  await wait(1000);
  expect(screen.queryByText(PAY)).toBeNull();
  // Paying and coming back must not send the removal a second time.
  expect(put).toHaveBeenCalledTimes(1);
});

// The second column only completes the test's title, hence the unused argument.
test.each([
  ['unpublished', 'a landlord who left without paying finds his fee, not the form'],
  ['published', 'an ad that is online again has its form, and not the last removal’s success'],
])('once the ad is %s: %s', async (status, _) => {
  // Put in the store before the screen opens, this stands for a removal already made. Both cases
  // start with it and differ only in the ad's status.
  const unpublishPayload = { reason: 'rented_internal', memberId: 'julie', deletionType: 'archive' } as const;
  await openRentalScreen(to('rented_internal'), {
    getAd: answering({ ...RENTAL, tenantFeePayableBy: 'landlord', status }),
    rentals: {
      get: jest.fn((path) => answering(/contacts$/.test(path) ? [] : { tenantFeeId: 'fee' })()),
      put: answering(undefined),
    },
    given: [ClassifiedRentalSlice.actions.updateClassifiedStatus({ classifiedId: 'flat', unpublishPayload })],
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe('UNPUBLISH_RENTAL_CLASSIFIED');
  // The fee and the success message must appear together for an offline ad and both be absent for
  // an online one.
  const isOffline = status === 'unpublished';
  expect(!!screen.queryByText(/Il vous reste à régler/)).toBe(isOffline);
  expect(!!screen.queryByText(/Votre annonce est retirée/)).toBe(isOffline);
  if (!isOffline) return;
  await press(PAY);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ step: 'payment', tenantFeeId: 'fee' });
});
