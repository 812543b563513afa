import * as Contacts from 'expo-contacts/legacy';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { startStore } from '@test/startStore';
import { PhoneContactsSlice } from '../store/PhoneContactsSlice';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';

jest.mock('expo-contacts/legacy', () => ({ getContactsAsync: jest.fn() }));

const sandbox = withSandbox();
const { check, request, success, failure, reset } = PhoneContactsSlice.actions;
const { sendContactAndRequestPotentialSponsors, potentialSponsorsSuccess, potentialSponsorsFailure } =
  PotentialSponsorsSlice.actions;

const emails = [
  { label: 'work', email: 'c@example.org' },
  { label: 'home', email: 'Camille@example.com' },
];
const phoneNumbers = [{ label: 'mobile', number: '06 39 98 10 03' }];
const ADDRESS_BOOK = [
  { id: 'a', firstName: 'Camille', lastName: 'Durand', emails, note: 'Digicode 4521', company: 'Atelier' },
  { id: 'b', firstName: 'Mamie' },
  { id: 'c', firstName: 'Antoine', lastName: 'Girard', phoneNumbers },
];
const readAddressBook = Contacts.getContactsAsync as jest.Mock;

beforeEach(() => {
  // Timers stand still, so that no toast leaves before it is read. Requests need the others.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  readAddressBook.mockResolvedValue({ data: ADDRESS_BOOK });
});

test('five fields of each contact go out, and the members among them become possible sponsors', async () => {
  const { run } = await signedInStore(sandbox, 'unverifiedEmail');
  const state = await run(sendContactAndRequestPotentialSponsors(), potentialSponsorsSuccess, potentialSponsorsFailure);

  const [{ body }] = await sandbox.requests('contacts/import');
  expect(JSON.parse((body as { contacts: string }).contacts)).toEqual([
    { recordID: 'a', givenName: 'Camille', familyName: 'Durand', emailAddresses: emails, phoneNumbers: [] },
    { recordID: 'b', givenName: 'Mamie', familyName: null, emailAddresses: [], phoneNumbers: [] },
    { recordID: 'c', givenName: 'Antoine', familyName: 'Girard', emailAddresses: [], phoneNumbers },
  ]);
  expect(state.PhoneContacts).toMatchObject({ data: ['a', 'c'], lastSyncDate: expect.any(Number) });
  expect(state.PotentialSponsors.items.map(({ member }) => member.firstName)).toEqual(['Camille', 'Antoine']);
});

test.each([
  ['the upload is refused', { path: 'import', status: 400, body: { message: 'Non.' } }, 'Non.', 'IDLE'],
  [
    'the suggestions fail',
    { path: 'referrals', status: 400, body: { code: 1 } },
    'Une erreur inconnue est survenue…',
    'RESOLVED',
  ],
])('when %s, that is told once', async (_, fault, text, upload) => {
  const { run, toasts } = await signedInStore(sandbox, 'pending');
  await sandbox.fault(fault);
  const state = await run(sendContactAndRequestPotentialSponsors(), potentialSponsorsFailure);
  expect([state.PotentialSponsors.statusText, ...toasts()]).toEqual([text, text]);
  expect(state.PhoneContacts.statusType).toBe(upload);
});

test('an answer without ids still dates the upload, and neither an unreadable address book nor a reset forgets it', async () => {
  const { run } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'import', body: { success: true } });
  const { data, lastSyncDate } = (await run(request(), success)).PhoneContacts;
  expect([data, lastSyncDate]).toEqual([[], expect.any(Number)]);

  readAddressBook.mockRejectedValue(new Error('No permission'));
  const failed = await run(request(), failure);
  expect(failed.PhoneContacts).toMatchObject({
    statusType: 'REJECTED',
    error: 'Une erreur inconnue est survenue…',
    lastSyncDate,
  });
  expect(await sandbox.requests('import')).toHaveLength(1);
  expect((await run(reset(), reset)).PhoneContacts).toEqual({ data: [], statusType: 'IDLE', lastSyncDate });
});

test('nothing is sent for a member who left while the address book was read', async () => {
  const sendPhoneContacts = jest.fn();
  const { run, store } = await signedInStore(sandbox, 'member', { platform: { sendPhoneContacts } });
  let finish!: (found: object) => void;
  readAddressBook.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  store.dispatch(request());
  await run(CurrentUserSlice.actions.logoutRequest(), CurrentUserSlice.actions.logoutSuccess);
  finish({ data: ADDRESS_BOOK });
  await jest.advanceTimersByTimeAsync(0);
  expect(sendPhoneContacts).not.toHaveBeenCalled();
});

const WEEK = 7 * 86_400_000;

test.each([
  [undefined, true],
  [WEEK, true],
  [WEEK - 60_000, false],
])('with an upload %s ms old, a check starts another: %s', (age, isDue) => {
  readAddressBook.mockReturnValue(new Promise(() => {}));
  const { store, actions } = startStore();
  if (age) store.dispatch(success({ lastSyncDate: Date.now() - age, alreadyMemberRecordID: [] }));
  store.dispatch(check());
  expect(actions.some(request.match)).toBe(isDue);
});
