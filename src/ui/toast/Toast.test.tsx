import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions } from 'react-native';
import { GestureHandlerRootView, State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import type { ToastMessageType } from '@/core/toast/ToastSlice';
import { Toast } from './Toast';

jest.useFakeTimers();

function show(type: ToastMessageType) {
  const onDismiss = jest.fn();
  render(<Toast type={type} uuid="a" text="Bonjour" onDismiss={onDismiss} />, { wrapper: GestureHandlerRootView });
  return onDismiss;
}

test.each([
  [0.29, 999, State.END, false],
  [0.31, 0, State.END, true],
  [-0.31, 0, State.END, true],
  [0.05, -1001, State.END, true],
  [0.5, 0, State.CANCELLED, false],
])(
  'a swipe over %d of the window at speed %d (ending %d) dismisses: %s',
  async (share, velocityX, state, isDismissed) => {
    const onDismiss = show('info');
    const finger = { translationX: share * Dimensions.get('window').width, velocityX };
    fireGestureHandler<PanGesture>(getByGestureTestId('swipe-a'), [finger, finger, { ...finger, state }]);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(onDismiss.mock.calls).toEqual(isDismissed ? [['a']] : []);
  },
);

test('a screen reader says the words, not their markup', () => {
  render(<Toast type="info" uuid="a" title="Bravo" text="C’est <b>fait</b>" onDismiss={jest.fn()} />, {
    wrapper: GestureHandlerRootView,
  });
  expect(jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.at(-1)![0]).toBe(
    'Bravo. C’est fait',
  );
});

test('only an error has a cross', () => {
  show('success');
  expect(screen.queryByRole('button')).toBeNull();

  const onDismiss = show('error');
  fireEvent.press(screen.getByRole('button', { name: 'Fermer le message' }));
  expect(onDismiss).toHaveBeenCalledWith('a');
});
