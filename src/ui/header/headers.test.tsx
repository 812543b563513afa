/*
 * Tests the bar, its back and close buttons, the options and the step header through what a user
 * sees, hears or sets off. Tests that need navigation mount their view as a whole screen with
 * `show` and read the dispatched actions; the others render the component alone. Expected labels
 * are in French, the language the tests run in.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle, useState, type ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { storeAccess } from '@/core/storeAccess';
import { NavigationActions } from '@/navigation/actions';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { Header } from './Header';
import { HeaderOptions } from './HeaderOptions';
import { HeaderStep } from './HeaderStep';

/**
 * The view takes the place of the HELP screen, so the buttons run with what `renderScreen` sets
 * up.
 */
const show = (view: ReactElement) =>
  renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: () => view }) } } });
const button = (name: string) => screen.getByRole('button', { name });

// An absolute bar has a shadow by default, which `hasShadow: false` removes; `isVisible: false`
// wins over `hasShadow: true`.
test.each([
  [{}, false],
  [{ hasShadow: true }, true],
  [{ isAbsolute: true }, true],
  [{ isAbsolute: true, hasShadow: false }, false],
  [{ hasShadow: true, isVisible: false }, false],
])('a bar with %j casts a shadow: %s, and keeps its height under the status bar', (props, hasShadow) => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <Header {...props} style={{ height: 10 }} />
    </SafeAreaInsetsContext>,
  );
  // Merges the style list as React Native does, later entries over earlier ones; the outer array
  // lets a lone object pass through the same `flat`.
  const style = Object.assign({}, ...[screen.root.props.style].flat(3));
  // 80 is the inset of 24 plus 56 of bar: the height of 10 given in `style` must not win.
  expect([style.height, style.paddingTop, !!style.boxShadow]).toEqual([80, 24, hasShadow]);
});

test('the back button goes back, unless it is given something else to do', async () => {
  const onBackAction = jest.fn();
  const { actions } = await show(
    <>
      <BackButton />
      <BackButton aria-label="Leave" onBackAction={onBackAction} />
    </>,
  );
  fireEvent.press(button('Leave'));
  expect(onBackAction).toHaveBeenCalled();
  // Has to come before the other press, because `actions` goes on filling and that press adds the
  // back action.
  expect(actions).not.toContainEqual(NavigationActions.back());

  fireEvent.press(button('Retour'));
  expect(actions).toContainEqual(NavigationActions.back());
});

/**
 * Dispatches the same action as the back button, so one count serves both rows.
 */
const Cross = () => <CloseButton onClose={() => storeAccess.dispatch(NavigationActions.back())} />;

test.each([
  ['Retour', BackButton],
  ['Fermer', Cross],
])('a second press on "%s", handled while the screen is leaving, does not close the next one', async (name, View) => {
  const { actions } = await show(<View />);
  const pressed = button(name);
  // One `act` around both presses keeps React from drawing between them, so a guard that waited
  // for a render would let the second through.
  act(() => {
    fireEvent.press(pressed);
    fireEvent.press(pressed);
  });
  expect(actions.filter(({ type }) => type === NavigationActions.BACK)).toHaveLength(1);
});

const optionsOf = (...texts: string[]) => texts.map((text) => ({ text, icon: null, onPress: jest.fn() }));

// `undefined` brings the default limit of 2, so 3 options overflow; `null` lifts the limit; 0 puts
// even a single option behind the dots.
test.each([
  [['A', 'B'], undefined, ['A', 'B']],
  [['A', 'B', 'C'], undefined, ['Plus d’options']],
  [['A'], 0, ['Plus d’options']],
  [['A', 'B', 'C'], null, ['A', 'B', 'C']],
])('the options %j, limited to %s, show as %j', async (texts, maxOptions, shown) => {
  await show(<HeaderOptions options={optionsOf(...texts)} maxOptions={maxOptions} />);
  const labels = screen.getAllByLabelText(/^([ABC]|Plus d’options)$/).map(({ props }) => props.accessibilityLabel);
  expect(labels).toEqual(shown);
});

test('a sheet of options that went as they became few does not come back with more of them', async () => {
  // Gives the test the component's own setter, to change the limit while the sheet is open.
  const limit = createRef<(maxOptions: number) => void>();
  function Options() {
    const [maxOptions, setMaxOptions] = useState(0);
    useImperativeHandle(limit, () => setMaxOptions);
    return <HeaderOptions options={optionsOf('Modifier')} maxOptions={maxOptions} />;
  }
  await show(<Options />);
  fireEvent.press(button('Plus d’options'));
  expect(screen.getByText('Modifier')).toBeOnTheScreen();

  act(() => limit.current!(1));
  act(() => limit.current!(0));
  expect(screen.queryByText('Modifier')).toBeNull();
});

// With 2 left the index is 3 - 2 - 1 = 0, spoken as step 1. With 3 left, or with none given, it is
// -1: there is no image to find, and the label reads as undefined.
test.each([
  [2, 'Étape 1 sur 3'],
  [0, 'Étape 3 sur 3'],
  [3, undefined],
  [undefined, undefined],
])('with %s of three steps left, the dots say %s', (remainingStep, spoken) => {
  render(<HeaderStep totalStep={3} remainingStep={remainingStep} />);
  expect(screen.queryByRole('img')?.props['aria-label']).toBe(spoken);
});
