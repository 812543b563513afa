import { act, fireEvent, screen } from '@testing-library/react-native';
import { useReducer } from 'react';
import type { StatusType } from '@/core/StatusType';
import { NavigationActions } from '@/navigation/actions';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { NetworkSlice } from '@/services/connectivity/NetworkSlice';
import { Text } from '@/theme/Text';
import { renderScreen } from '@test/renderScreen';
import { useKnown, usePressOnceKnown } from './useKnown';

/** A screen whose button hangs on a record that the sign-in failed to bring. */
async function open() {
  const asked = jest.fn();
  const pressed = jest.fn();
  let answer!: (status: StatusType) => void;
  function Deciding() {
    const [status, setStatus] = useReducer((_: StatusType, next: StatusType) => next, 'REJECTED');
    answer = setStatus;
    const ask = () => {
      asked();
      setStatus('PENDING');
    };
    const known = useKnown({ isKnown: status === 'RESOLVED', status, ask });
    const { press, isWaiting } = usePressOnceKnown(known, pressed);
    return <Text onPress={press}>{`${known.status} ${isWaiting}`}</Text>;
  }
  const screens = { HELP: () => ({ default: Deciding }), ALL_SPONSORS: () => ({ default: () => null }) };
  const { dispatch } = await renderScreen('HELP', { rows: { screens } });
  return { asked, pressed, dispatch, answer: (status: StatusType) => act(async () => answer(status)) };
}

test('what failed at the sign-in is asked for once, and again at the press that needs it', async () => {
  const { asked, pressed, dispatch, answer } = await open();
  expect(asked).toHaveBeenCalledTimes(1);
  screen.getByText('PENDING false');

  await answer('REJECTED');
  expect(asked).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('REJECTED false'));
  screen.getByText('PENDING true');
  await answer('REJECTED');
  screen.getByText(/erreur inconnue/);

  await dispatch(NetworkSlice.actions.setNetworkStatus(false));
  fireEvent.press(screen.getByText('REJECTED false'));
  await answer('REJECTED');
  screen.getByText(/connexion Internet/);

  fireEvent.press(screen.getByText('REJECTED false'));
  expect(pressed).not.toHaveBeenCalled();
  await answer('RESOLVED');
  expect(pressed).toHaveBeenCalledTimes(1);
  expect(asked).toHaveBeenCalledTimes(4);
  screen.getByText('RESOLVED false');
});

test.each([false, true])(
  'who has gone elsewhere (and is back: %s) is not led on, by a press nor by a worker',
  async (isBack) => {
    const { pressed, dispatch, answer } = await open();
    const isStillHere = fromThisScreen();
    fireEvent.press(screen.getByText('PENDING false'));
    expect(isStillHere()).toBe(true);

    await dispatch(NavigationActions.navigate({ routeName: 'ALL_SPONSORS' }));
    expect(isStillHere()).toBe(false);
    if (isBack) await dispatch(NavigationActions.back());
    await answer('RESOLVED');
    expect(pressed).not.toHaveBeenCalled();
  },
);
