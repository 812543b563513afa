/*
 * Runs support messages through a started store and the sandbox, then checks the requests, the
 * final status and the toasts. Each case goes through send, which signs in, dispatches a request
 * and waits for its result before it reads the state. The cases cover where each kind of report
 * goes, how errors are worded, and a client that rejects.
 */
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { ads } from '@sandbox/ads/ads';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore, type StoreOptions } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { SupportMessageSlice } from '../store/SupportMessageSlice';

const sandbox = withSandbox();
const { request, success, failure } = SupportMessageSlice.actions;

// Timers stand still, so that no toast leaves before it is read. Requests need the others.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));

const PLATFORM = '/api/v2/membership/support_messages';
const message = 'Ceci me paraît suspect.';
const topic = 'other';

/**
 * The given fields are spread over a default message, so a case names only what matters to it. The
 * clients stand in for the store's own, as the last test needs. The state is read after success or
 * failure has passed, since before that the status would still be that of a running request.
 */
async function send(fields: Partial<Parameters<typeof request>[0]>, clients?: StoreOptions['clients']) {
  const { store, actions } = startStore({ sandbox, clients });
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: await sandbox.signIn('member') }));
  store.dispatch(request({ formId: 'form', topic, message, ...fields }));
  await untilAction(actions, success, failure);
  return { actions, state: store.getState() };
}

test.each([
  ['an ad', { classifiedId: ads[0].uuid }, PLATFORM, { message, topic, classified: ads[0].uuid }],
  ['a conversation', { conversation: { id: 'c1' } }, PLATFORM, { message, topic, conversation: 'c1' }],
  ['a review', { reviewId: 'r1' }, '/membership/public/reviews/r1/report', { reason: message }],
])('the report of %s reaches its own service, with nothing else', async (_, fields, path, body) => {
  // A 204 has no body, which is enough for both services: the task's success handler takes nothing
  // from the answer.
  await sandbox.fault({ path, status: 204 });
  const { actions, state } = await send(fields);

  // Comparing the whole list makes a second request fail the test. The body is compared in full
  // even inside objectContaining, so a topic sent along with a review report would fail too.
  expect(await sandbox.requests()).toEqual([expect.objectContaining({ method: 'POST', path, body })]);
  expect(state.SupportMessage.statusType).toBe('RESOLVED');
  expect(actions).toContainEqual(
    ToastSlice.actions.pushValidation({ message: { text: 'Votre message a bien été envoyé' }, toastDelay: 1000 }),
  );
});

// An empty title must not reach the member as a blank toast, so a general sentence takes its
// place.
test.each([
  ['a refusal', {}, 'Cette annonce n’existe plus.'],
  ['an empty title', { status: 400, body: { title: '' } }, 'Une erreur inconnue est survenue…'],
  ['a lost connection', { abort: true }, 'Problème de connexion Internet. Veuillez réessayer ultérieurement.'],
])('%s is told in words', async (_, fault, text) => {
  await sandbox.fault({ path: PLATFORM, ...fault });
  const { state } = await send({ classifiedId: 'gone' });

  // The form reads the error from the slice and the toast stands on its own, so both must carry
  // the same words.
  expect(state.SupportMessage).toMatchObject({ statusType: 'REJECTED', error: text });
  expect(state.Toast.messages).toMatchObject([{ type: 'error', title: 'Erreur - Message non envoyé', text }]);
});

test('an exception is told and reported', async () => {
  // The empty implementation keeps the expected error out of the test output, and the call count
  // proves that it is logged once and not merely shown.
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  const { state } = await send({}, { platform: { sendSupportMessage: () => Promise.reject(new Error('broken')) } });

  expect(state.SupportMessage.statusType).toBe('REJECTED');
  expect(state.Toast.messages).toMatchObject([{ text: 'Une erreur inconnue est survenue…' }]);
  expect(reported).toHaveBeenCalledTimes(1);
});
