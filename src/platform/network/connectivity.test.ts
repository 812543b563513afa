import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { onConnectivity } from './connectivity';

jest.useFakeTimers();

type Report = [atSeconds: number, isConnected: boolean | null, isInternetReachable: boolean | null];

const WELL: Report = [0, true, true];

test.each<[string, Report[], (boolean | null)[]]>([
  ['no network', [WELL, [1, false, false]], [true, false]],
  ['a check that failed while the phone slept', [WELL, [1, true, false], [6, true, true]], [true, true]],
  ['a network without internet', [WELL, [1, true, false], [4, true, false], [8, true, false]], [true, false]],
  ['a network lost while its check fails', [WELL, [1, true, false], [2, false, false]], [true, false]],
  [
    'a network that isn’t known yet',
    [
      [0, null, null],
      [1, true, null],
      [2, true, true],
    ],
    [null, null, true],
  ],
])('%s', async (_, reports, told) => {
  const listener = jest.fn();
  const stop = onConnectivity(listener);
  const report = jest.mocked(NetInfo.addEventListener).mock.lastCall![0];
  for (const [second, isConnected, isInternetReachable] of reports) {
    setTimeout(() => report({ isConnected, isInternetReachable } as NetInfoState), second * 1000);
  }

  await jest.advanceTimersByTimeAsync(10_000);
  expect(listener.mock.calls.flat()).toEqual(told);
  stop();
});

test('nobody hears of a failure after they stopped to listen', async () => {
  const listener = jest.fn();
  const stop = onConnectivity(listener);
  jest
    .mocked(NetInfo.addEventListener)
    .mock.lastCall![0]({ isConnected: true, isInternetReachable: false } as NetInfoState);
  stop();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(listener).not.toHaveBeenCalled();
});
