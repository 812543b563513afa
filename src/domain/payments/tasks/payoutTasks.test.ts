import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { findBooking } from '@sandbox/bookings/bookings';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { StripeAccountSlice } from '../store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '../store/StripeIbanAccountSlice';

const sandbox = withSandbox();
const account = StripeAccountSlice.actions;
const readiness = StripeIbanAccountSlice.actions;

const same = {
  uuid: memberOf('host').uuid,
  firstName: 'Antoine',
  lastName: 'Girard',
  email: 'a@example.com',
  city: 'Pau',
  country: 'FR',
};
const birthdate = '1969-07-09T00:00:00+02:00';
const member = {
  ...same,
  birthdate,
  address: '2 rue Haute',
  postalCode: '64000',
  street: 'earlier',
  acknowledge: true,
};
const booking = { uuid: seededBookingUuid('sent') };

test('the readiness counts overdue deposits in euros; a failure keeps what was held', async () => {
  const { run } = await signedInStore(sandbox, 'host');
  const { StripeIbanAccount } = await run(
    readiness.getStripeIbanAccountRequest(),
    readiness.getStripeIbanAccountSuccess,
  );
  expect(StripeIbanAccount).toMatchObject({
    stripeAccountStatus: 'account_missing_iban',
    payoutAmountWaiting: findBooking(seededBookingUuid('overduePayout'))!.paymentSummary!.depositAmount100 / 100,
    member: { address: '15 rue Notre-Dame', postalCode: '33000', birthdate: '1969-07-08T00:00:00+00:00' },
  });

  await run(account.getStripeAccountRequest(), account.getStripeAccountSuccess);
  await sandbox.fault({ path: '/v2/accounts', status: 204 });
  expect((await run(account.getStripeAccountRequest(), account.getStripeAccountFailure)).StripeAccount).toMatchObject({
    status: 'REJECTED',
    error: { title: 'EMPTY_DATA' },
    stripeAccount: { status: 'uncompleted' },
  });
});

test('a refused creation is told until the next; one without an address opens nothing', async () => {
  const { run, actions, toasts } = await signedInStore(sandbox, 'host');
  await sandbox.fault({ path: '/v2/accounts', status: 409, body: { detail: 'Plus tard.' }, times: 1 });
  await run(account.createStripeAccountRequest(), account.createStripeAccountFailure);
  expect(toasts()).toEqual(['Plus tard.']);

  await sandbox.fault({ path: '/v2/accounts', status: 201, body: { url: '' } });
  await run(account.createStripeAccountRequest(), readiness.getStripeIbanAccountSuccess);
  expect(toasts()).toEqual([]);
  expect(actions.some(account.createStripeAccountSuccess.match)).toBe(true);
  expect(JSON.stringify(actions)).not.toContain('STRIPE_ACCOUNT_WEBVIEW');
});

test('an identity opens the account, then approves the booking', async () => {
  await sandbox.control('payout-account', { account: 'host', stage: 'none' });
  const { run, until } = await signedInStore(sandbox, 'host');
  await run(
    readiness.createStripeIbanAccountRequest({ member, booking }),
    BookingDetailSlice.actions.approveBookingSuccess,
  );
  const [{ body }] = await sandbox.requests('/v2/booking_accounts');
  expect(body).toEqual({ ...same, birthDate: birthdate, street: '2 rue Haute', zip: '64000' });
  await until((state) => state.StripeIbanAccount.stripeAccountStatus === 'account_missing_iban');
  await until((state) => state.StripeAccount.stripeAccount?.status === 'uncompleted');
});

test.each([
  ['an unknown postal code', { postalCode: '99999' }, undefined, 'Ce code postal n’existe pas.'],
  ['another member', { uuid: memberOf('member').uuid }, undefined, 'Ce compte de paiement n’est pas le vôtre.'],
  ['a server that is down', {}, 500, 'Une erreur inconnue est survenue…'],
])('%s leaves a message, and the booking unapproved', async (_, change, status, createError) => {
  const { run, actions } = await signedInStore(sandbox, 'host');
  if (status) await sandbox.fault({ path: '/v2/booking_accounts', status });
  const request = readiness.createStripeIbanAccountRequest({ member: { ...member, ...change }, booking });
  const state = await run(request, readiness.createStripeIbanAccountFailure);
  expect(state.StripeIbanAccount).toMatchObject({ createStatus: 'REJECTED', createError });
  expect(actions.some(BookingDetailSlice.actions.approveBookingRequest.match)).toBe(false);
});
