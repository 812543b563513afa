import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { routeInFront } from '@/navigation/routeInFront';
import { findBooking } from '@sandbox/bookings/bookings';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { StripeAccountSlice } from '../store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '../store/StripeIbanAccountSlice';

jest.mock('@/navigation/routeInFront');
const standOn = (key: string, uuid?: string) =>
  jest.mocked(routeInFront).mockReturnValue({ key, name: 'BOOKING_DETAIL', params: { initialBooking: { uuid } } });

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
  await run(account.createStripeAccountRequest({ promptId: 'p' }), account.createStripeAccountFailure);
  expect(toasts()).toEqual(['Plus tard.']);

  await sandbox.fault({ path: '/v2/accounts', status: 201, body: { url: '' } });
  await run(account.createStripeAccountRequest({ promptId: 'p' }), readiness.getStripeIbanAccountSuccess);
  expect(toasts()).toEqual([]);
  expect(actions.some(account.createStripeAccountSuccess.match)).toBe(true);
  expect(JSON.stringify(actions)).not.toContain('STRIPE_ACCOUNT_WEBVIEW');
});

test.each([
  ['stays', 'list', [], true],
  ['goes elsewhere', 'home', [], false],
  ['closes the prompt', 'list', [account.giveUpCreation({ promptId: 'p' })], false],
])('the provider’s page opens over a host who %s', async (_, end, then, opens) => {
  const { run, store, actions } = await signedInStore(sandbox, 'host');
  standOn('list');
  await sandbox.fault({ path: '/v2/accounts', method: 'POST', delay: 100 });
  store.dispatch(account.createStripeAccountRequest({ promptId: 'p' }));
  standOn(end);
  then.forEach(store.dispatch);
  await run(readiness.getStripeIbanAccountRequest(), account.createStripeAccountSuccess);
  expect(JSON.stringify(actions).includes('STRIPE_ACCOUNT_WEBVIEW')).toBe(opens);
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

test('the account of an identity whose answer was lost is read, and serves the next press', async () => {
  const { run, until } = await signedInStore(sandbox, 'host');
  await sandbox.fault({ path: '/v2/booking_accounts', method: 'POST', abort: true, times: 1 });
  const request = readiness.createStripeIbanAccountRequest({ member, booking });
  await run(request, readiness.createStripeIbanAccountFailure);
  await until((state) => state.StripeIbanAccount.stripeAccountStatus === 'account_missing_iban');
  await run(request, BookingDetailSlice.actions.approveBookingSuccess);
});

test.each([
  ['an unknown postal code', { postalCode: '99999' }, undefined, 'Ce code postal n’existe pas.'],
  ['another member', { uuid: memberOf('member').uuid }, undefined, 'Ce compte de paiement n’est pas le vôtre.'],
  ['a server that is down', {}, 500, 'Une erreur serveur est survenue…'],
])('%s leaves a message, and the booking unapproved', async (_, change, status, createError) => {
  const { run, actions, toasts } = await signedInStore(sandbox, 'host');
  standOn('detail', booking.uuid);
  if (status) await sandbox.fault({ path: '/v2/booking_accounts', status });
  const request = readiness.createStripeIbanAccountRequest({ member: { ...member, ...change }, booking });
  const state = await run(request, readiness.createStripeIbanAccountFailure);
  expect(state.StripeIbanAccount).toMatchObject({ createStatus: 'REJECTED', createError });
  expect(toasts()).toEqual([]);

  // Its form isn't there to say it.
  standOn('detail', 'another');
  await run(request, readiness.createStripeIbanAccountFailure);
  expect(toasts()).toEqual([createError]);
  expect(actions.some(BookingDetailSlice.actions.approveBookingRequest.match)).toBe(false);
});
