import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { TextInput } from 'react-native';
import { DateInput } from './DateInput';

const LABELS = { day: 'Jour', month: 'Mois', year: 'Année' };
const EMPTY = { day: '', month: '', year: '' };
const focus = jest.mocked(TextInput.prototype.focus);
const focused = () => focus.mock.contexts.map((box) => (box as TextInput).props.placeholder);
const heard = jest.fn();
beforeEach(() => jest.clearAllMocks());

test.each<[keyof typeof LABELS, string, string | null, string[]]>([
  ['day', '4', '04', ['Mois']],
  ['day', '3', '3', []],
  ['day', '31', '31', ['Mois']],
  ['day', '00', '00', ['Mois']],
  ['day', '32', null, []],
  ['day', '001', null, []],
  ['month', '1', '1', []],
  ['month', '2', '02', ['Année']],
  ['month', '13', null, []],
  ['month', '', '', []],
  ['year', '1999', '1999', []],
  ['year', '19999', null, []],
  ['year', '1e1', null, []],
])('in the %s box, %j is reported as %j and moves the focus to %j', (part, typed, reported, boxes) => {
  render(<DateInput value={{ year: '20' }} onChange={heard} />);
  fireEvent.changeText(screen.getByLabelText(LABELS[part]), typed);
  expect(heard.mock.calls).toEqual(reported === null ? [] : [[{ ...EMPTY, year: '20', [part]: reported }]]);
  expect(focused()).toEqual(boxes);
});

test('without its day box, a date starts at the month, and backspace stops there', () => {
  const ref = createRef<TextInput>();
  render(<DateInput ref={ref} inputDisplayedList={['YEAR', 'MONTH']} />);
  expect(ref.current?.props.placeholder).toBe('Mois');
  for (const label of ['Année', 'Mois']) {
    fireEvent(screen.getByLabelText(label), 'keyPress', { nativeEvent: { key: 'Backspace' }, preventDefault() {} });
  }
  expect(focused()).toEqual(['Mois']);
});
