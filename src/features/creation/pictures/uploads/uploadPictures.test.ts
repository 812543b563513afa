import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { appendFile } from '@/platform/files/appendFile';
import { buildSettings } from '@/platform/settings/buildSettings';
import { getUcareLink } from '@/services/upload/getUcareLink';
import type { UploadOptions } from '@/services/upload/uploadApi';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { startStore } from '@test/startStore';
import { pictureAt } from '../pictureAt';
import { ClassifiedCreationPicturesSlice } from './ClassifiedCreationPicturesSlice';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/platform/files/appendFile');
jest.useFakeTimers();
buildSettings.UCARE_CDN_URL = 'https://cdn.example.com';
beforeEach(() => jest.clearAllMocks());

const creation = ClassifiedCreationSlice.actions;
const { uploadPictureRequest, reset } = ClassifiedCreationPicturesSlice.actions;

const OLD = ['a', 'b'].map((key) => ({ uri: `https://cdn.example.com/${key}`, type: 'image/jpeg', key }));
const [ONE, TWO] = ['file:///1.jpg', 'file:///2.jpg'].map(pictureAt);
const TOO_LARGE = 'Le poids de l’image est trop volumineux, veuillez réessayer.';
const UNKNOWN = 'Une erreur inconnue est survenue… Veuillez réessayer.';

const settle = () => jest.advanceTimersByTimeAsync(0);
type Answer = ApiResponse<Record<string, string>>;

function editing(photos = OLD) {
  const sent: (UploadOptions & { resolve(answer: Answer | Promise<never>): void })[] = [];
  const upload = (options: UploadOptions) => new Promise<Answer>((resolve) => sent.push({ ...options, resolve }));
  const { store, actions } = startStore({ clients: { upload: { upload } } });
  store.dispatch(creation.getClassifiedSuccess({ classified: { category: 'home__diy', type: 'offering', photos } }));

  return {
    store,
    sent,
    list: (...pictures: typeof OLD) => (store.dispatch(uploadPictureRequest(pictures)), settle()),
    answer: (rank: number, answer: Answer | Promise<never>) => (sent[rank].resolve(answer), settle()),
    stored: (rank: number, id: string): Answer => ({
      ok: true,
      data: { [jest.mocked(appendFile).mock.calls[rank][1]]: id },
    }),
    held: () => Object.values(store.getState().ClassifiedCreationPictures.pictures),
    photos: () => store.getState().ClassifiedCreation.item?.photos?.map(({ uri }) => uri),
    nbSaves: () => actions.filter(creation.setField.match).length,
    toasts: () => store.getState().Toast.messages.map(({ text }) => text),
  };
}

const LOST: Answer = { ok: false, problem: 'NETWORK_ERROR' };

test('after a lost connection, photos are sent anew for half a minute before they count as failed', async () => {
  const { list, answer, held, toasts, sent } = editing([]);
  await list(ONE, TWO);
  for (const [round, pause] of [2000, 4000, 8000, 16_000].entries()) {
    await answer(2 * round, LOST);
    await answer(2 * round + 1, LOST);
    await jest.advanceTimersByTimeAsync(pause);
    expect([held().map(({ status }) => status), toasts()]).toEqual([['UPLOADING', 'UPLOADING'], []]);
  }
  await answer(8, LOST);
  await answer(9, LOST);
  expect(held()).toMatchObject(Array(2).fill({ status: 'FAILURE', progress: 100, error: UNKNOWN }));
  expect([toasts(), sent.length]).toEqual([[UNKNOWN], 10]);
  const event = { ad_category: 'home__diy', ad_type: 'offering', type_of_error: UNKNOWN };
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual(Array(2).fill(['ad creation - photos uploaded error', event]));
});

test('once the connection is back, a photo goes on from where its bar was, unless it was removed', async () => {
  const { list, answer, held, photos, sent, stored } = editing([]);
  await list(ONE, TWO);
  sent[0].onUploadProgress?.({ loaded: 3, total: 4 });
  await answer(0, LOST);
  await answer(1, LOST);
  await list(ONE);
  await jest.advanceTimersByTimeAsync(2000);
  sent[2].onUploadProgress?.({ loaded: 1, total: 4 });
  expect(held()).toMatchObject([{ status: 'UPLOADING', progress: 75 }]);

  await answer(2, stored(0, 'one'));
  await jest.advanceTimersByTimeAsync(30_000);
  expect([photos(), sent.length]).toEqual([[getUcareLink('one')], 3]);
});

test('only new files are sent, once, and the ad gets them in the member’s order whichever ends first', async () => {
  const { list, sent, answer, stored, held, photos, nbSaves } = editing();
  void list(...OLD, ONE, TWO);
  await list(...OLD, ONE, TWO);
  expect([sent.length, nbSaves()]).toEqual([2, 0]);

  sent[0].onUploadProgress?.({ loaded: 1, total: 8 });
  expect(held().map(({ progress }) => progress)).toEqual([0, 0, 12.5, 10]);

  await list(ONE, OLD[1], TWO, OLD[0]);
  expect(photos()).toEqual([OLD[1].uri, OLD[0].uri]);
  await answer(1, stored(1, 'two'));
  await answer(0, stored(0, 'one'));
  expect(photos()).toEqual([getUcareLink('one'), OLD[1].uri, getUcareLink('two'), OLD[0].uri]);

  sent[0].onUploadProgress?.({ loaded: 8, total: 8 });
  expect(held()[0]).toMatchObject({ status: 'DONE', key: ONE.key });
  await list();
  expect([photos(), sent.length]).toEqual([[], 2]);
});

test.each<[string, () => Answer | Promise<never>, string, string?]>([
  ['413', () => ({ ok: false, problem: 'CLIENT_ERROR', status: 413 }), TOO_LARGE, TOO_LARGE],
  ['400', () => ({ ok: false, problem: 'CLIENT_ERROR', status: 400 }), TOO_LARGE, TOO_LARGE],
  ['500', () => ({ ok: false, problem: 'SERVER_ERROR', status: 500 }), UNKNOWN, UNKNOWN],
  ['an answer without the file', () => ({ ok: true, data: { other: 'id' } }), UNKNOWN, undefined],
  ['an exception', () => Promise.reject(new Error('Broken')), UNKNOWN, 'Error: Broken'],
])('%s marks each picture, and shows one toast for five seconds', async (_, failure, text, tracked) => {
  const { list, answer, held, toasts, nbSaves, sent } = editing([]);
  await list(ONE, TWO);
  await answer(0, failure());
  expect(sent[1].signal?.aborted).toBe(false);
  await answer(1, failure());
  await list(TWO, ONE);

  expect(held()).toMatchObject(Array(2).fill({ status: 'FAILURE', progress: 100, error: text }));
  expect([toasts(), nbSaves(), sent.length]).toEqual([[text], 0, 2]);
  const event = [
    'ad creation - photos uploaded error',
    { ad_category: 'home__diy', ad_type: 'offering', type_of_error: tracked },
  ];
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual(tracked ? [event, event] : []);
  await jest.advanceTimersByTimeAsync(5000);
  expect(toasts()).toEqual([]);
});

test.each([
  ['its removal', uploadPictureRequest([])],
  ['a reset', reset()],
  ['another creation', creation.createClassifiedRequest({ classified: {} })],
  ['another edition', creation.getClassifiedRequest({})],
  ['a logout', CurrentUserSlice.actions.logoutSuccess()],
])('%s stops an upload, and what it still says leaves no trace', async (_, action) => {
  const { store, list, sent, answer, stored, held, nbSaves } = editing([]);
  await list(ONE, TWO);
  store.dispatch(action);
  expect(sent.map(({ signal }) => signal?.aborted)).toEqual([true, true]);

  sent[0].onUploadProgress?.({ loaded: 1, total: 2 });
  await answer(0, stored(0, 'late'));
  await answer(1, { ok: false, problem: 'CANCEL_ERROR' });
  expect([held(), nbSaves()]).toEqual([[], 0]);
  expect(store.getState().Toast.messages).not.toContainEqual(expect.objectContaining({ text: UNKNOWN }));
  expect(trackQvlEvent).not.toHaveBeenCalledWith('ad creation - photos uploaded error', expect.anything());
});
