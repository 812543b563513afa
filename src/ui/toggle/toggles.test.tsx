import { fireEvent, render, screen } from '@testing-library/react-native';
import { COLORS } from '@/theme/tokens';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { Checkbox } from './Checkbox';
import { Chips } from './Chips';
import { ControlledToggleSwitch } from './ControlledToggleSwitch';
import { UncontrolledToggleSwitch } from './UncontrolledToggleSwitch';

jest.mock('@/tracking/trackUserInteraction');
beforeEach(jest.clearAllMocks);

const heard = jest.fn();

test('a controlled switch reports its label and the other value, and waits for its caller', () => {
  render(<ControlledToggleSwitch label="Urgent" onToggle={heard} />);
  fireEvent.press(screen.getByText('Urgent'));
  fireEvent.press(screen.getByRole('switch', { name: 'Urgent' }));
  expect(heard.mock.calls).toEqual([[true]]);
  expect(jest.mocked(trackUserInteraction).mock.calls).toEqual([['Urgent']]);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('an uncontrolled switch takes its value once, and speaks only of presses', () => {
  render(<UncontrolledToggleSwitch value onToggle={heard} />);
  screen.rerender(<UncontrolledToggleSwitch value={false} onToggle={heard} />);
  expect(screen.getByRole('switch')).toBeChecked();
  fireEvent.press(screen.getByRole('switch'));
  fireEvent.press(screen.getByRole('switch'));
  expect(heard.mock.calls).toEqual([[false], [true]]);
});

test('a check box gives the other state, and is disabled without a handler', () => {
  render(<Checkbox label="Wifi" isActive onPress={heard} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Wifi', checked: true }));
  expect(heard.mock.calls).toEqual([[false]]);
  screen.rerender(<Checkbox label="Wifi" />);
  expect(screen.getByRole('checkbox', { checked: false })).toBeDisabled();
});

test('the cross of a chip only deletes, and reports no touch', () => {
  render(<Chips text="Lyon" label="MAP_RADIUS" onPress={() => heard('press')} onDelete={() => heard('delete')} />);
  fireEvent.press(screen.getByRole('button', { name: 'Supprimer Lyon' }));
  expect(trackUserInteraction).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Lyon' }));
  expect(trackUserInteraction).toHaveBeenCalledWith('MAP_RADIUS');
  expect(heard.mock.calls).toEqual([['delete'], ['press']]);
});

test.each([
  [false, COLORS.WHITE, COLORS.BLACK],
  [true, COLORS.BLACK, COLORS.GREY_1],
])('a secondary chip can be read, selected: %s', (isSelected, color, backgroundColor) => {
  render(<Chips type="secondary" text="Lyon" isSelected={isSelected} onPress={heard} />);
  expect(screen.getByRole('button', { selected: isSelected })).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Lyon')).toHaveStyle({ color });
});
