import { logger } from '@/core/logger';
import { ClassifiedConversationSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { memberUuid } from '@sandbox/members/members';
import { feeIdOf } from '@sandbox/tenancy/rentals';
import { rentalOf } from '@sandbox/tenancy/rentals.seed';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { ClassifiedRentalSelectors, ClassifiedRentalSlice } from '../store/ClassifiedRentalSlice';
import {
  TenantFeeApplicableByClassifiedIdSelectors as payer,
  TenantFeeByClassifiedIdSelectors as byAd,
  TenantFeeSelectors,
  TenantFeeSlice,
} from '../store/TenantFeeSlice';

const sandbox = withSandbox();
const { actions: rental } = ClassifiedRentalSlice;
const { actions: fee } = TenantFeeSlice;

const classifiedId = rentalOf('paidByLandlord').uuid;
const otherAd = rentalOf('paidByTenant').uuid;
const memberId = memberUuid('member');
const message = { title: 'Visite', content: 'Samedi vous irait-il ?', phoneNumber: '', replyExpected: true };
const pause = { reason: 'paused', comment: '', durationInDays: 7, deletionType: 'archive' } as const;

test('a member writes, the owner finds and chooses them, and the fee can be read by its id', async () => {
  const tenant = await signedInStore(sandbox);
  tenant.store.dispatch(rental.createClassifiedContact({ classifiedId, ...message }));
  // Whoever has left its form by then finds the way to it on the ad.
  await tenant.until((state) => ClassifiedConversationSelectors.conversation(state, classifiedId)?.id);
  expect((await sandbox.requests('/contacts'))[0].body).toEqual(message);

  const { store, until } = await signedInStore(sandbox, 'host');
  store.dispatch(rental.requestClassifiedContacts({ classifiedId: otherAd }));
  store.dispatch(rental.requestClassifiedContacts({ classifiedId }));
  await until((state) => ClassifiedRentalSelectors.requestClassifiedContactsStatus(state, classifiedId) === 'RESOLVED');
  expect(ClassifiedRentalSelectors.requestClassifiedContactsItems(store.getState())).toContainEqual(
    expect.objectContaining({ memberId, fullName: 'Camille Durand' }),
  );

  const unpublishPayload = { reason: 'rented_internal', memberId, deletionType: 'archive' } as const;
  store.dispatch(rental.updateClassifiedStatus({ classifiedId, unpublishPayload }));
  await until((state) => ClassifiedRentalSelectors.updateClassifiedStatusStatus(state, classifiedId) === 'RESOLVED');
  store.dispatch(fee.requestTenantFeeIdByClassifiedId({ classifiedId, memberId }));
  const tenantFeeId = feeIdOf(classifiedId, memberId);
  await until((state) => byAd.tenantFeeIdByClassifiedId(state, classifiedId) === tenantFeeId);
  store.dispatch(fee.requestTenantFee({ tenantFeeId }));
  await until((state) => TenantFeeSelectors.tenantFee(state, tenantFeeId)?.total100 === 29_600);
});

test('the fees of two ads load side by side, in hundredths, less the pack of who holds it', async () => {
  const { store, until } = await signedInStore(sandbox);
  store.dispatch(fee.requestTenantFeeByClassifiedId({ classifiedId, memberId: memberUuid('english') }));
  store.dispatch(fee.requestTenantFeeByClassifiedId({ classifiedId: otherAd, memberId }));
  const fees = () => [classifiedId, otherAd].map((id) => byAd.tenantFeeByClassifiedId(store.getState(), id));
  await until(() => fees().every(Boolean));
  expect(fees()).toEqual([
    { classifiedRentPrice100: 148_000, subtotal100: 29_600, tenantPackPrice100: 2900, total100: 26_700 },
    { classifiedRentPrice100: 115_000, subtotal100: 23_000, tenantPackPrice100: 0, total100: 23_000 },
  ]);
});

test('a shared fee is saved like the others, and a refused payer is told and forgotten', async () => {
  const { store, until, toasts } = await signedInStore(sandbox, 'host');
  const choice = fee.updateTenantFeeApplicableByClassifiedId({ classifiedId, payableBy: 'shared' });
  const held = () => payer.tenantFeeApplicableByClassifiedId(store.getState(), classifiedId);
  store.dispatch(choice);
  await until((state) => payer.updateTenantFeeApplicableByClassifiedIdIsSuccess(state, classifiedId));
  expect(held()?.payableBy).toBe('shared');

  await sandbox.fault({ path: 'tenant_fee_applicable', status: 409, body: { title: 'Trop tard' } });
  store.dispatch(choice);
  await until((state) => !payer.updateTenantFeeApplicableByClassifiedIdIsLoading(state, classifiedId));
  expect(held()).toMatchObject({ status: 'REJECTED', error: expect.stringContaining('Votre choix') });
  expect(held()).not.toHaveProperty('payableBy');
  expect(toasts()).toEqual([expect.stringContaining('Votre choix')]);
});

test('the answer about one ad is told, but not taken for that about the next', async () => {
  const { store, actions, toasts } = await signedInStore(sandbox, 'host');
  await sandbox.fault({ path: otherAd, delay: 5000 });
  store.dispatch(rental.updateClassifiedStatus({ classifiedId: 'gone', unpublishPayload: pause }));
  store.dispatch(rental.updateClassifiedStatus({ classifiedId: otherAd, unpublishPayload: pause }));
  await untilAction(actions, rental.updateClassifiedStatusFailure);
  expect(toasts()).toEqual([expect.stringContaining('mise à jour de votre annonce')]);
  expect(ClassifiedRentalSelectors.updateClassifiedStatusStatus(store.getState(), otherAd)).toBe('PENDING');
});

test.each([
  [rental.createClassifiedContact({ classifiedId, ...message }), ['l’envoi de votre message']],
  [rental.requestClassifiedContacts({ classifiedId }), ['récupération des locataires']],
  [fee.requestTenantFee({ tenantFeeId: '' }), ['récupération de la réservation']],
  [fee.requestTenantFeeIdByClassifiedId({ classifiedId, memberId }), ['récupération de la réservation']],
  [fee.requestTenantFeeByClassifiedId({ classifiedId, memberId }), []],
])('an empty answer fails request %#, with its own toast or none', async (request, told) => {
  const { store, actions, toasts } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'long-term-rentals', status: 200 });
  store.dispatch(request);
  await untilAction(actions, { type: `${request.type}Failure` });
  expect(toasts()).toEqual(told.map((text) => expect.stringContaining(text)));
});

test('an exception ends the request, in words for a member', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  const clients = { longTermRentalsOpen: { get: () => Promise.reject(new Error('broken')) } };
  const { store, actions } = startStore({ clients });
  store.dispatch(fee.requestTenantFee({ tenantFeeId: 'f' }));
  await untilAction(actions, fee.requestTenantFeeFailure);
  expect(TenantFeeSelectors.requestTenantFeeError(store.getState(), 'f')).toContain('réservation');
});
