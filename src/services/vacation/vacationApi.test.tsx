import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { useGetPendingBookingInvitesQuery, vacationApi } from './vacationApi';

const sandbox = withSandbox();
const { getPendingBookingInvites, getDiscountModalIncentivePeriod, getPriceDetails } = vacationApi.endpoints;
const { setSessionToken, logoutSuccess, reconnectSuccess } = CurrentUserSlice.actions;
const stay = { classifiedId: 'c', startingAt: '2030-07-01', endingAt: '2030-07-08' };

let store: ReturnType<typeof startStore>['store'];
beforeEach(() => void ({ store } = startStore({ sandbox })));
// Stops the timers that age the entries.
afterEach(() => act(async () => void store.dispatch(vacationApi.util.resetApiState())));

const cached = () => JSON.stringify(store.getState().vacationApi);

test('an answer is asked for once, and a failure is a problem record', async () => {
  await sandbox.fault({ path: '/vacation/public/classified/c/compute_payment_summary', body: { total100: 1 } });
  await store.dispatch(getPriceDetails.initiate(stay));
  expect((await store.dispatch(getPriceDetails.initiate({ ...stay }))).data).toEqual({ total100: 1 });
  expect(await sandbox.requests()).toMatchObject([{ query: { startingAt: '2030-07-01', endingAt: '2030-07-08' } }]);

  await sandbox.fault({ path: 'invite', status: 409, body: { title: 'No', status: 409 } });
  expect((await store.dispatch(getPendingBookingInvites.initiate())).error).toEqual({
    title: 'No',
    type: 409,
    detail: '',
  });
});

test.each([
  [{ data: { start: 'June' } }, { start: 'June' }],
  [{}, null],
  [undefined, null],
])('the discount answer %j is cached as %j', async (body, data) => {
  await sandbox.fault({ path: 'discount', status: 200, body });
  expect(await store.dispatch(getDiscountModalIncentivePeriod.initiate())).toMatchObject({ isSuccess: true, data });
});

test('nothing of a member is left for the next: no entry, no late answer, nothing on a screen that stayed', async () => {
  store.dispatch(setSessionToken({ sessionToken: await sandbox.signIn('member') }));
  const sessionToken = await sandbox.signIn('host');
  await sandbox.fault({ path: 'invite', body: [{ city: 'first' }], times: 1 });
  await sandbox.fault({ path: 'invite', body: [{ city: 'second' }] });
  await sandbox.fault({ path: 'payment', body: { of: 'first' }, delay: 300 });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(() => useGetPendingBookingInvitesQuery(), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual([{ city: 'first' }]));

  await act(async () => {
    const late = store.dispatch(getPriceDetails.initiate(stay));
    while (!(await sandbox.requests('payment')).length);
    store.dispatch(logoutSuccess());
    await late;
  });
  expect(cached() + JSON.stringify(result.current)).not.toContain('first');

  await act(async () => [setSessionToken({ sessionToken }), reconnectSuccess()].forEach(store.dispatch));
  await waitFor(() => expect(result.current.data).toEqual([{ city: 'second' }]));
  await waitFor(async () => {
    expect((await sandbox.requests('invite')).at(-1)?.headers['x-session-token']).toBe(sessionToken);
  });
  unmount();
});
