import { AppState, type AppStateStatus } from 'react-native';
import { NetworkSlice } from '@/services/connectivity/NetworkSlice';
import { startStore } from '@test/startStore';
import { onLongAbsence } from './onLongAbsence';

const MINUTE = 60_000;

test('a long absence is told once, as soon as there is a network, unless its screen has gone', () => {
  jest.useFakeTimers();
  const { store } = startStore();
  const setOnline = (isOnline: boolean) => store.dispatch(NetworkSlice.actions.setNetworkStatus(isOnline));
  const listener = jest.fn();
  const subscription = onLongAbsence(listener);
  const tell = jest.mocked(AppState.addEventListener).mock.lastCall![1] as (state: AppStateStatus) => void;
  function leaveFor(minutes: number) {
    tell('background');
    jest.setSystemTime(Date.now() + minutes * MINUTE);
    tell('active');
  }

  leaveFor(4);
  expect(listener).toHaveBeenCalledTimes(0);
  leaveFor(5);
  expect(listener).toHaveBeenCalledTimes(1);

  setOnline(false);
  leaveFor(600);
  leaveFor(600);
  leaveFor(1);
  expect(listener).toHaveBeenCalledTimes(1);
  setOnline(true);
  setOnline(true);
  expect(listener).toHaveBeenCalledTimes(2);

  setOnline(false);
  leaveFor(600);
  subscription.remove();
  setOnline(true);
  expect(listener).toHaveBeenCalledTimes(2);
});
