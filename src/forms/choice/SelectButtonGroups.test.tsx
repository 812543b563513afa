import { fireEvent, render, screen } from '@testing-library/react-native';
import { SelectButtonCheckboxGroup, SelectButtonRadioGroup } from './SelectButtonGroups';

const options = ['a', 'b', 'c'].map((value) => ({ label: value.toUpperCase(), value }));
const heard = jest.fn();
beforeEach(() => heard.mockClear());

test.each([
  [undefined, 'B', ['b']],
  [['c'], 'A', ['c', 'a']],
  [['c', 'a'], 'C', ['a']],
])('among %j, a press on %s gives %j', (value, name, next) => {
  render(<SelectButtonCheckboxGroup options={options} value={value} onSetValue={heard} />);
  expect(screen.queryAllByRole('checkbox', { checked: true })).toHaveLength(value?.length ?? 0);
  fireEvent.press(screen.getByRole('checkbox', { name }));
  expect(heard.mock.calls).toEqual([[next]]);
});

test('a single choice is reported again, never undone', () => {
  render(<SelectButtonRadioGroup options={options} value="b" onSetValue={heard} />);
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  expect(heard.mock.calls).toEqual([['b']]);
});
