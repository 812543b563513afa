import { fireEvent, render, screen } from '@testing-library/react-native';
import { haptics } from '@/platform/input/haptics';
import { PillButton } from './PillButton';
import { RadioButtonGroup } from './RadioButtonGroup';
import { ToggleSwitch } from './ToggleSwitch';

const { Group, Button } = RadioButtonGroup;
const heard = jest.fn();
const pulse = jest.spyOn(haptics, 'trigger').mockImplementation();
beforeEach(() => jest.clearAllMocks());

test.each([
  [1, 1, [2]],
  ['1', 0, [1, 2]],
])('a group on %j marks %i buttons, and a press on each reports %j', (value, marked, reported) => {
  render(
    <Group value={value} onChange={heard}>
      <Button value={1} text="Un" onChange={() => heard('own')} />
      <Button value={2} text="Deux" />
    </Group>,
  );
  screen.getAllByRole('radio').forEach((button) => fireEvent.press(button));
  expect(screen.queryAllByRole('radio', { checked: true })).toHaveLength(marked);
  expect([heard.mock.calls.flat(), pulse.mock.calls.flat()]).toEqual([reported, ['soft', 'soft']]);
});

test.each([
  [false, [false], ['impactLight']],
  [true, [], []],
])('a switch that is on, disabled: %s, reports %j', (disabled, reported, pulses) => {
  render(<ToggleSwitch label="Visible" value disabled={disabled} onToggle={heard} />);
  fireEvent.press(screen.getByText('Visible'));
  expect([heard.mock.calls.flat(), pulse.mock.calls.flat()]).toEqual([reported, pulses]);
});

test.each([false, true])('the cross of a pill only deletes, also when disabled: %s', (isDisabled) => {
  render(<PillButton text="Maçon" isDisabled={isDisabled} onPress={() => heard('pill')} deleteAction={heard} />);
  fireEvent.press(screen.getByRole('button', { name: 'Supprimer Maçon' }));
  expect(heard.mock.calls).toEqual([[]]);
});
