import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, type TextInput } from 'react-native';
import { IncrementalNumberInput } from './IncrementalNumberInput';
import { SearchBar, type SearchBarProps } from './SearchBar';

const heard = jest.fn();
beforeEach(() => heard.mockClear());

test.each([
  [{ value: 2, min: 1, max: 3 }, [1, 3]],
  [{ value: 0, min: 0 }, [1]],
  [{ value: 0, max: 0 }, [-1]],
  [{ value: 120, min: 1, max: 90 }, [119]],
  [{ min: 1 }, [1]],
  [{ value: null, min: 0, max: 0 }, [0]],
  [{}, [undefined]],
])('"-" then "+" on the stepper %j give %j', (props, values) => {
  render(<IncrementalNumberInput {...props} onChange={heard} />);
  fireEvent.press(screen.getByRole('button', { name: 'Diminuer' }));
  fireEvent.press(screen.getByRole('button', { name: 'Augmenter' }));
  expect(heard.mock.calls).toEqual(values.map((value) => [value]));
});

test.each([
  ['120', 120],
  ['0', 0],
  ['012,5', 12],
  ['', undefined],
  [',', undefined],
  ['-', undefined],
])('the typed text %j gives %j, whatever the bounds', (text, value) => {
  render(<IncrementalNumberInput enabledKeyboardInput value={5} min={1} max={90} onChange={heard} />);
  fireEvent.changeText(screen.getByDisplayValue('5'), text);
  expect(heard.mock.calls).toEqual([[value]]);
});

test.each<[SearchBarProps, string[]]>([
  [{ value: '' }, []],
  [{ value: 'vélo' }, ['Effacer la recherche']],
  [{ value: 'vélo', editable: false }, []],
  [{ value: 'vélo', isLoading: true }, ['Recherche en cours']],
])('the search bar %j ends with %j', (props, labels) => {
  render(<SearchBar {...props} />);
  expect(
    screen
      .queryAllByLabelText(/Effacer|en cours/)
      .map((end) => end.props['aria-label'] ?? end.props.accessibilityLabel),
  ).toEqual(labels);
  expect(screen.getByLabelText('Rechercher')).toHaveProp('editable', true);
});

test('a press beside the field focuses it, and the ref reaches it', () => {
  const ref = createRef<TextInput>();
  render(<SearchBar ref={ref} isLoading />);
  fireEvent.press(screen.getByLabelText('Recherche en cours'));
  expect(ref.current?.focus).toHaveBeenCalledTimes(1);
});

test('to a screen reader a read-only bar is a button, and no field', () => {
  render(<SearchBar value="vélo" onPress={heard} />);
  expect(screen.queryByRole('searchbox')).toBeNull();
  const activation = Platform.OS === 'ios' ? 'accessibilityTap' : 'accessibilityAction';
  fireEvent(screen.getByRole('button', { name: 'Rechercher, vélo' }), activation);
  expect(heard).toHaveBeenCalledTimes(1);
});
