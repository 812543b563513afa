import { logger } from '@/core/logger';
import { systemLinks } from '@/platform/links/systemLinks';
import type { AccountName } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { PhoneNumberAccessSlice } from '../store/PhoneNumberAccessSlice';

const sandbox = withSandbox();
afterEach(() => jest.restoreAllMocks());

const link = 'tel:+33639981002';
const NOT_OPENED = 'Nous n’avons pas réussi à ouvrir la page ☹\uFE0F';

let open: jest.SpyInstance;
let canOpen: jest.SpyInstance;
beforeEach(() => {
  open = jest.spyOn(systemLinks, 'open').mockResolvedValue();
  canOpen = jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
});

async function callOwner(account?: AccountName) {
  const { store, until, toasts } = await signedInStore(sandbox, account);
  store.dispatch(PhoneNumberAccessSlice.actions.requestPhoneNumberAccess({ slug: 'studio-refait-a-neuf', link }));
  expect(open).not.toHaveBeenCalled();
  await until(() => open.mock.calls.length || toasts().length);
  const { statusType, error } = store.getState().PhoneNumberAccess;
  return { statusType, error, toasts: toasts() };
}

test('the call opens once the service has been told', async () => {
  expect(await callOwner()).toEqual({ statusType: 'RESOLVED', toasts: [] });
  expect(await sandbox.requests('studio-refait-a-neuf/phone_number')).toHaveLength(1);
  expect(open.mock.calls).toEqual([[link]]);
});

test('a refusal opens nothing, and says why', async () => {
  const error = 'Seuls les membres parrainés peuvent appeler un annonceur.';
  expect(await callOwner('pending')).toEqual({ statusType: 'REJECTED', error, toasts: [error] });
  expect(open).not.toHaveBeenCalled();
});

test('so does an answer without a body', async () => {
  await sandbox.fault({ path: '/phone_number', status: 200 });
  expect(await callOwner()).toMatchObject({ statusType: 'REJECTED', toasts: ['Une erreur inconnue est survenue…'] });
  expect(open).not.toHaveBeenCalled();
});

test.each([
  ['has no dialler', async () => false, 0],
  ['fails', () => Promise.reject(new Error('broken')), 1],
])('a phone that %s says so', async (_, answer, nbReports) => {
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  canOpen.mockImplementation(answer);
  expect(await callOwner()).toEqual({ statusType: 'RESOLVED', toasts: [NOT_OPENED] });
  expect(open).not.toHaveBeenCalled();
  expect(reported).toHaveBeenCalledTimes(nbReports);
});
