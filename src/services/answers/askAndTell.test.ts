import { createAction } from '@reduxjs/toolkit';
import type { ApiResponse } from '@/core/ApiResponse';
import { every } from '@/core/bindings';
import { logger } from '@/core/logger';
import { ToastSelectors } from '@/core/toast/ToastSlice';
import { startStore } from '@test/startStore';
import { askAndTell, type FailureToast } from './askAndTell';

jest.useFakeTimers();

const send = createAction<ApiResponse | 'throws'>('test/send');
const refusal: ApiResponse = {
  ok: false,
  status: 422,
  problem: 'CLIENT_ERROR',
  data: { title: 'Refusé', detail: 'Tard' },
};
const GENERAL = 'Une erreur inconnue est survenue…';

function start(telling: Partial<FailureToast> = {}, isShown?: () => boolean) {
  const ended: unknown[] = [];
  function* worker({ payload: answer }: ReturnType<typeof send>) {
    const call = async () => {
      if (answer === 'throws') throw new TypeError('x is undefined');
      return answer;
    };
    yield* askAndTell({ toast: 'sending', ...telling }, call, {
      success: () => [],
      failure(_problem, status, text) {
        ended.push([status, text]);
        return [];
      },
      isShown,
    });
  }
  const { store } = startStore({ rows: { bindings: [every(send, worker)] } });

  async function attempt(answer: ApiResponse | 'throws', milliseconds = 0) {
    store.dispatch(send(answer));
    await jest.advanceTimersByTimeAsync(milliseconds);
    return ToastSelectors.messages(store.getState()).map(({ title = '', text }) => `${title}/${text}`);
  }
  return { attempt, ended };
}

test.each<[string, Partial<FailureToast>, ApiResponse | 'throws', unknown[], string]>([
  ['title over detail', {}, refusal, [422, 'Tard'], 'Refusé/Tard'],
  ['one field', { field: 'title' }, refusal, [422, 'Refusé'], '/Refusé'],
  ["the client's own words", { text: 'Non' }, refusal, [422, 'Non'], '/Non'],
  ['an exception', {}, 'throws', [undefined, GENERAL], `/${GENERAL}`],
])('%s is told, and ends the request', async (_name, telling, answer, end, toast) => {
  jest.spyOn(logger, 'error').mockImplementation();
  const { attempt, ended } = start(telling);
  expect(await attempt(answer)).toEqual([toast]);
  expect(ended).toEqual([end]);
  expect(await attempt({ ok: true })).toEqual([]);
});

test('what the screen shows by itself has no toast', async () => {
  const { attempt, ended } = start({}, () => true);
  expect(await attempt(refusal)).toEqual([]);
  expect(ended).toHaveLength(1);
});

test("a brief error keeps its time, though it took the last attempt's place", async () => {
  const { attempt } = start({ duration: 5000 });
  await attempt(refusal, 3000);
  expect(await attempt(refusal, 4000)).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await attempt({ ok: true })).toEqual([]);
});
