import { act, fireEvent, screen } from '@testing-library/react-native';
import { useLayoutEffect, useState, type ReactElement } from 'react';
import { DeviceEventEmitter, StatusBar } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { isIos } from '@/core/flavour';
import { NavigationActions } from '@/navigation/actions';
import { Text } from '@/theme/Text';
import { renderScreen } from '@test/renderScreen';
import { BackButton } from '../header/BackButton';
import { bottomInsets } from './bottomInsets';
import { Loaded } from './Loaded';
import { Screen } from './Screen';

const row = (view: ReactElement) => () => ({ default: () => view });
const show = (view: ReactElement, next = view) =>
  renderScreen('HELP', { rows: { screens: { HELP: row(view), ABOUT_SCREEN: row(next) } } });

beforeEach(() => jest.useFakeTimers());

test.each([
  ['no keyboard', 0, 0, false, { keyboard: 0, inset: 34 }],
  ['no keyboard, over a tab bar', 0, 80, false, { keyboard: 0, inset: 0 }],
  ['an iPhone’s keyboard', 300, 0, false, { keyboard: 300, inset: 0 }],
  ['an Android keyboard', 300, 0, true, { keyboard: 334, inset: 0 }],
  ['a keyboard that covers the tab bar', 300, 80, false, { keyboard: 220, inset: 0 }],
])('room at the bottom: %s', (_, keyboardHeight, gapBelow, isAndroid, room) => {
  expect(bottomInsets({ keyboardHeight, gapBelow, isAndroid, inset: 34 })).toEqual(room);
});

test('a screen makes room for the keyboard, and takes it back', async () => {
  await show(<Screen>{null}</Screen>);
  for (const [move, height] of [
    ['Show', 300],
    ['Hide', 0],
  ] as const) {
    const event = `keyboard${isIos() ? 'Will' : 'Did'}${move}`;
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } }));
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(getAnimatedStyle(screen.getByTestId('keyboard-room'))).toMatchObject({ height });
  }
});

test.each([
  ['stays', 'never', 300],
  ['slides away', 'before', 0],
  ['slides away, as told between the drawing and its effects', 'meanwhile', 0],
])('a screen that opens over a keyboard that %s', async (_, hides, height) => {
  const tell = (event: string) => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } });
  const hide = () => tell(`keyboard${isIos() ? 'Will' : 'Did'}Hide`);
  function Thanks() {
    useLayoutEffect(() => (hides === 'meanwhile' ? hide() : undefined), []);
    return <Screen>{null}</Screen>;
  }
  const { dispatch } = await show(<Text>Form</Text>, <Thanks />);
  act(() => ['keyboardWillShow', 'keyboardDidShow'].forEach(tell));
  if (hides === 'before') act(hide);
  await dispatch(NavigationActions.navigate({ routeName: 'ABOUT_SCREEN' }));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(getAnimatedStyle(screen.getByTestId('keyboard-room'))).toMatchObject({ height });
});

test('VoiceOver’s escape gesture does what the back button does', async () => {
  const leave = jest.fn();
  await show(<Screen left={<BackButton onBackAction={leave} />}>{null}</Screen>);
  fireEvent(screen.getByTestId('keyboard-room'), 'accessibilityEscape');
  expect(leave).toHaveBeenCalledTimes(1);
});

test('a double tap presses the button of one step, and nothing of the next, which comes in under the finger', async () => {
  const pressed: string[] = [];
  const finger = () => {
    const button = screen.getByText('Next');
    fireEvent(button, 'startShouldSetResponderCapture');
    fireEvent.press(button);
  };
  function Steps() {
    const [step, setStep] = useState('address');
    const goOn = () => {
      pressed.push(step);
      setStep('visibility');
    };
    return (
      <Screen step={step} footer={<Text onPress={goOn}>Next</Text>}>
        {null}
      </Screen>
    );
  }
  await show(<Steps />);
  finger();
  finger();
  expect(pressed).toEqual(['address']);
  act(() => jest.advanceTimersByTime(300));
  finger();
  expect(pressed).toEqual(['address', 'visibility']);
});

test('only the screen in front sets the status bar', async () => {
  const { dispatch } = await show(<Screen>{null}</Screen>, <Text>Next</Text>);
  const styles = () => screen.UNSAFE_getAllByType(StatusBar).map(({ props }) => props.barStyle);
  expect(styles()).toEqual(['light-content', 'dark-content']);
  await dispatch(NavigationActions.navigate({ routeName: 'ABOUT_SCREEN' }));
  expect(styles()).toEqual(['light-content']);
  await dispatch(NavigationActions.back());
  expect(styles()).toEqual(['light-content', 'dark-content']);
});

describe.each([
  ['as a whole screen', (view: ReactElement) => view],
  ['within a screen', (view: ReactElement) => <Screen>{view}</Screen>],
])('Loaded, %s', (_, frame) => {
  const loaded = (value: string | undefined, status: Parameters<typeof Loaded>[0]['status']) =>
    frame(
      <Loaded value={value} status={status} missing={<Text aria-label="gone">Gone</Text>}>
        {(text) => <Text>{text}</Text>}
      </Loaded>,
    );

  test.each([
    [undefined, 'Chargement'],
    ['REJECTED', 'gone'],
    ['RESOLVED', 'gone'],
  ] as const)('without a value and %s, shows "%s" and one way back', async (status, label) => {
    await show(loaded(undefined, status));
    expect(screen.getByLabelText(label)).toBeOnTheScreen();
    expect(screen.getAllByRole('button', { name: 'Retour' })).toHaveLength(1);
  });

  test('keeps a value whose refresh has failed', async () => {
    await show(loaded('The ad', 'REJECTED'));
    expect(screen.getByText('The ad')).toBeOnTheScreen();
  });
});
