/*
 * Runs the blocking of a member and the deletion of an account through a signed-in store, against
 * a sandbox that can be told to fail a request and can report what it received. `run` dispatches
 * the request action and is also given the actions that may end it; the expectations then read the
 * state it returns. Texts are compared in French, and the timers are held, so each toast is still
 * in the state when it is looked at.
 */
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { BlockUserSlice } from '../store/BlockUserSlice';
import { DeleteAccountSlice, type DeletionReason } from '../store/DeleteAccountSlice';

const sandbox = withSandbox();
const { requestBlockUser, blockUserSuccess, blockUserFailure } = BlockUserSlice.actions;
const { requestDeleteAccount, failureDeleteAccount } = DeleteAccountSlice.actions;
const { logoutSuccess } = CurrentUserSlice.actions;

const OFFLINE = 'Problème de connexion Internet. Veuillez réessayer ultérieurement.';

// A logout returns to the phone's own language.
beforeEach(() => changeLanguage('fr'));

// Timers stand still, so that no toast leaves before it is read. Requests need the others.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));

test('a block that failed is told, and the success of the next attempt takes its place', async () => {
  const { run } = await signedInStore(sandbox);
  const { uuid } = memberOf('host');
  const block = () =>
    run(requestBlockUser({ user: { uuid, fullName: 'Antoine Girard' } }), blockUserSuccess, blockUserFailure);

  // `times: 1` spends the fault on the first attempt, so that the second call of `block` gets the
  // sandbox's ordinary answer.
  await sandbox.fault({ path: 'blocked_members', status: 403, body: { detail: 'Pas lui.' }, times: 1 });
  expect(await block()).toMatchObject({
    BlockUserReducer: { [uuid]: { status: 'REJECTED', error: 'Pas lui.' } },
    Toast: { messages: [{ type: 'error', text: 'Pas lui.' }] },
  });
  // The entry must have lost its former refusal, and the list must hold one toast: an array in
  // `toMatchObject` has to match in length too.
  expect(await block()).toMatchObject({
    BlockUserReducer: { [uuid]: { status: 'RESOLVED', error: undefined } },
    Toast: { messages: [{ type: 'success', text: 'Antoine Girard a été bloqué avec succès.' }] },
  });
  // A single block is on record, so the refused attempt left nothing behind.
  expect(await sandbox.control('blocks')).toEqual([{ by: memberOf('member').uuid, blocked: uuid }]);
});

// Each row pairs the reason given with the body that must be sent: details go along only with
// `other`, and only when they are not empty.
test.each<[DeletionReason, object]>([
  [
    { reason: 'other', details: 'Je déménage.' },
    { reason: 'other', details: 'Je déménage.' },
  ],
  [{ reason: 'other', details: '' }, { reason: 'other' }],
  [{ reason: 'too_many_emails', details: 'Je déménage.' }, { reason: 'too_many_emails' }],
])('a deletion for %j logs out, and its confirmation outlasts the logout', async (reason, sent) => {
  const { run } = await signedInStore(sandbox);
  const state = await run(requestDeleteAccount(reason), logoutSuccess, failureDeleteAccount);

  expect((await sandbox.requests('delete-reason')).map(({ body }) => body)).toEqual([sent]);
  expect(state.currentUser.sessionToken).toBeUndefined();
  expect(state.Toast.messages).toMatchObject([{ type: 'success', text: 'Votre compte a bien été supprimé' }]);
});

test('a deletion that fails leaves the member signed in', async () => {
  await sandbox.fault({ path: 'delete-reason', abort: true });
  const { run } = await signedInStore(sandbox);
  // The token is still there because the logout is asked for only once the deletion has succeeded.
  expect(await run(requestDeleteAccount({ reason: 'other' }), failureDeleteAccount)).toMatchObject({
    currentUser: { sessionToken: expect.any(String) },
    deleteAccount: { statusType: 'REJECTED', statusText: OFFLINE },
    Toast: { messages: [{ type: 'error', title: 'Votre compte n’a pas pu être supprimé', text: OFFLINE }] },
  });
});
