import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { api } from '@/services/platform/api';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { startStore, type StoreOptions } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { BrochureSlice } from '../store/BrochureSlice';

const sandbox = withSandbox();
const { requestBrochure, success, failure, clean, leave } = BrochureSlice.actions;

async function askFor(email: string, clients?: StoreOptions['clients']) {
  const { store, actions } = startStore({ sandbox, clients });
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: await sandbox.signIn('member') }));
  const { data: ads } = (await api.get('v2/ads')) as { data: { uuid: string }[] };

  store.dispatch(requestBrochure({ uuid: ads[0].uuid, email, phone: '06 39 98 00 12' }));
  await untilAction(actions, success, failure);
  return store.getState().Brochure[ads[0].uuid];
}

test('an empty answer is a success, and the brochure is on its way', async () => {
  expect(await askFor('camille@example.com')).toEqual({ statusType: 'RESOLVED' });
  expect(await sandbox.mails()).toMatchObject([{ to: 'camille@example.com' }]);
  expect(await sandbox.requests('brochure')).toMatchObject([{ body: { phoneNumber: '06 39 98 00 12' } }]);
});

test('a refusal keeps its violations for the form', async () => {
  expect(await askFor('camille')).toMatchObject({
    statusType: 'REJECTED',
    errors: { violations: [{ propertyPath: 'email' }] },
  });
});

test.each([
  ['closed', 1, [leave]],
  ['closed and opened again', 0, [leave, clean]],
])('a failure, with its form %s, makes %i toasts', async (_, nbToasts, steps) => {
  const { store, until, toasts } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'brochure', status: 500 });
  const ad = { uuid: 'programme' };
  store.dispatch(requestBrochure({ ...ad, email: 'camille@example.com', phone: '06 39 98 00 12' }));
  steps.forEach((step) => store.dispatch(step(ad)));
  await until((state) => state.Brochure.programme?.statusType === 'REJECTED');
  expect(toasts()).toHaveLength(nbToasts);
});

test('an exception ends the request as failed, and is reported', async () => {
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  const platform = { requestBrochure: () => Promise.reject(new Error('broken')) };
  expect(await askFor('camille@example.com', { platform })).toEqual({ statusType: 'REJECTED' });
  expect(reported).toHaveBeenCalledTimes(1);
});
