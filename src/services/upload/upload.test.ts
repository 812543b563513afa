import type { ApiResponse } from '@/core/ApiResponse';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { startStore } from '@test/startStore';
import type { UploadOptions } from './uploadApi';
import { UploadCareSlice } from './UploadCareSlice';

const upload = UploadCareSlice.actions.upload({ picture: { path: 'file:///me.jpg', mime: 'image/jpeg' } });
const settle = () => new Promise((resolve) => setTimeout(resolve));

type Answer = ApiResponse<Record<string, string>>;

/** A store with an upload under way, whose requests the test answers. */
async function startUpload() {
  const requests: (UploadOptions & { answer(answer: Answer | Promise<never>): void })[] = [];
  const send = (options: UploadOptions) => new Promise<Answer>((answer) => requests.push({ ...options, answer }));
  const { store } = startStore({ clients: { upload: { upload: send } } });
  store.dispatch(upload);
  await settle();
  return { store, requests, state: () => store.getState().uploadCare };
}

beforeAll(() => changeLanguage('en_GB'));

test.each<[string, () => Answer | Promise<never>, string]>([
  [
    'a 500',
    () => ({ ok: false, problem: 'SERVER_ERROR', data: { message: 'Down' } }),
    'An unknown error has occurred…',
  ],
  ['no body', () => ({ ok: true }), 'An unknown error has occurred…'],
  ['a body without the id', () => ({ ok: true, data: {} }), 'An unknown error has occurred…'],
  ['an exception', () => Promise.reject(new Error('Unreadable')), 'An unknown error has occurred…'],
])('%s is a failure, which a late report does not undo', async (_, answerOf, error) => {
  jest.spyOn(logger, 'error').mockImplementation();
  const { requests, state } = await startUpload();
  requests[0].answer(answerOf());
  await settle();
  requests[0].onUploadProgress?.({ loaded: 1, total: 2 });
  expect(state()).toEqual({ isFetching: false, progress: 1, error });
});

test.each([
  ['a new upload', upload, true],
  ['a logout', CurrentUserSlice.actions.logoutSuccess(), false],
])('%s stops the running one, of which nothing more is heard', async (_, action, isFetching) => {
  const { store, requests, state } = await startUpload();
  store.dispatch(action);
  requests[0].onUploadProgress?.({ loaded: 1, total: 2 });
  requests[0].answer({ ok: true, data: { file: 'abandoned' } });
  await settle();
  expect(requests[0].signal?.aborted).toBe(true);
  expect(state()).toEqual({ isFetching, progress: 0 });
});
