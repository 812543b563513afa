import { act, renderHook } from '@testing-library/react-native';
import { NothingFound, type GeocodingResult } from '../../geocoding/GeocodingResult';
import { GeolocationServiceQVLLocation } from '../../geocoding/GeolocationServiceQVLLocation';
import type { QvlPrediction } from '../../model/Prediction';
import { useAutoComplete } from './useAutoComplete';

jest.useFakeTimers();

function typing(first = '') {
  const start = Date.now();
  const requests: { input?: string; at: number; end(result: GeocodingResult<QvlPrediction[]>): void }[] = [];
  jest
    .spyOn(GeolocationServiceQVLLocation, 'autoComplete')
    .mockImplementation(
      ({ input } = {}) => new Promise((end) => requests.push({ input, at: Date.now() - start, end })),
    );
  const { result, rerender } = renderHook(
    (text: string) => useAutoComplete(text, { debounceDelay: 600, debounceMaxWait: 2000 }),
    { initialProps: first },
  );

  return {
    requests,
    result,
    type(text: string, pause = 600) {
      rerender(text);
      act(() => jest.advanceTimersByTime(pause));
    },
    answer: (index: number, error?: Error) =>
      act(async () => {
        const { input: name, end } = requests[index];
        end(error ? { ok: false, error } : { ok: true, value: [{ name } as QvlPrediction] });
      }),
    shown: () => [result.current.state[0]?.name, result.current.isLoading],
  };
}

test('the first text isn’t asked for; steady typing is, at the longest wait and at its end', () => {
  const { type, requests, shown } = typing('Paris');
  act(() => jest.advanceTimersByTime(5000));
  expect(shown()).toEqual([undefined, false]);

  for (let length = 1; length <= 7; length++) type('Marseille'.slice(0, length), 500);
  act(() => jest.advanceTimersByTime(5000));
  expect(requests.map(({ input, at }) => [input, at - 5000])).toEqual([
    ['Mars', 2000],
    ['Marseil', 3600],
  ]);
});

test('only the latest request is listened to, and none once the text is empty', async () => {
  const { type, answer, shown, requests } = typing();
  ['L', 'Ly', 'Lyo'].forEach((text) => type(text));
  await answer(0);
  expect(shown()).toEqual([undefined, true]);
  await answer(2);
  await answer(1);
  expect(shown()).toEqual(['Lyo', false]);

  type('Lyon');
  type('');
  await answer(3);
  expect(shown()).toEqual([undefined, false]);

  type('Lyon');
  await answer(4);
  expect(shown()).toEqual(['Lyon', false]);

  type('Lyons', 100);
  type('Lyon');
  expect(shown()).toEqual(['Lyon', false]);
  expect(requests).toHaveLength(5);
});

test('a lost answer keeps the list, and can be tried again; no such place empties it', async () => {
  const { type, answer, shown, result } = typing();
  type('Lyo');
  await answer(0);
  type('Lyoz');
  await answer(1, new NothingFound());
  expect([...shown(), result.current.retry]).toEqual([undefined, false, undefined]);

  type('Lyo');
  await answer(2);
  type('Lyon');
  await answer(3, new Error('Network Error'));
  expect(shown()).toEqual(['Lyo', false]);
  act(() => void result.current.retry!());
  expect(shown()).toEqual(['Lyo', true]);
  await answer(4);
  expect(shown()).toEqual(['Lyon', false]);
});
