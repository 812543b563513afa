import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { KEYBOARDS } from './KEYBOARDS';
import { MaterialTextInput } from './MaterialTextInput';
import { TextInput, type TextInputProps } from './TextInput';
import { UrlInput } from './UrlInput';

jest.mock('@/tracking/trackUserInteraction');

const heard = jest.fn();
beforeEach(() => heard.mockClear());

const BOTH = { hasError: true, errorText: 'wrong', isHighlighted: true, highlightText: 'free' };

test.each<[TextInputProps, string, string[]]>([
  [BOTH, COLORS.ERROR, ['wrong']],
  [{ ...BOTH, errorText: '' }, COLORS.ERROR, ['free']],
  [{ ...BOTH, hasError: false }, COLORS.BRAND, ['free']],
  [{ ...BOTH, isDisabled: true }, COLORS.GREY_2, []],
])('%j has the line %s and says %j', (props, color, messages) => {
  render(<TextInput {...props} />);
  expect(screen.getByTestId('underline')).toHaveStyle({ backgroundColor: color });
  expect(['wrong', 'free'].filter((text) => screen.queryByText(text))).toEqual(messages);
});

test.each([
  [false, 1],
  [true, 0],
])('an input that is a button takes no typing; disabled: %s, it is pressed %i times', (isDisabled, presses) => {
  render(<TextInput label="Ville" value="Lyon" isDisabled={isDisabled} onPress={heard} />);
  expect(screen.getByDisplayValue('Lyon', { includeHiddenElements: true })).toHaveProp('editable', false);
  const activation = Platform.OS === 'ios' ? 'accessibilityTap' : 'accessibilityAction';
  fireEvent(screen.getByRole('button', { name: 'Ville, Lyon' }), activation);
  expect(heard).toHaveBeenCalledTimes(presses);
});

test.each([
  ['Titre', 'obligatoire'],
  ['Titre (Obligatoire)', undefined],
])('"%s" is said to be mandatory once', (label, hint) => {
  render(<TextInput isRequired label={label} />);
  expect(screen.getByLabelText(label).props.accessibilityHint).toBe(hint);
});

test('the blanks around an e-mail address are seen, and not handed on', () => {
  function Field() {
    const [email, setEmail] = useState('');
    heard(email);
    return <TextInput {...KEYBOARDS.email} label="E-mail" value={email} onChangeText={setEmail} />;
  }
  render(<Field />);
  fireEvent.changeText(screen.getByLabelText('E-mail'), ' lea@example.fr ');
  expect(screen.getByLabelText('E-mail')).toHaveDisplayValue(' lea@example.fr ');
  expect(heard).toHaveBeenLastCalledWith('lea@example.fr');
});

test('the counter follows the value, also when its owner empties it, and else what is typed', () => {
  render(<TextInput label="Titre" maxLength={50} />);
  fireEvent.changeText(screen.getByLabelText('Titre'), 'Vélo');
  expect(screen.getByText('4/50')).toBeOnTheScreen();
  screen.rerender(<TextInput label="Titre" maxLength={50} value="" />);
  expect(screen.getByText('0/50')).toBeOnTheScreen();
});

test.each([
  ['', 'focus', [['https://']]],
  ['exemple.fr', 'focus', []],
  ['https://', 'blur', [['']]],
  ['https://e', 'blur', []],
])('the address %j on %s becomes %j', (value, event, changes) => {
  render(<UrlInput label="Site" value={value} onChangeText={heard} />);
  fireEvent(screen.getByLabelText('Site'), event);
  expect(heard.mock.calls).toEqual(changes);
});

test.each([
  ['https://avora.example.com', 'https://avora.example.com'],
  ['https://https://avora.example.com', 'https://avora.example.com'],
  ['https:// http://avora.example.com?to=https://b.example.com', 'http://avora.example.com?to=https://b.example.com'],
])('an address typed or pasted as %s is %s', (text, address) => {
  render(<UrlInput label="Site" value="https://" onChangeText={heard} />);
  fireEvent.changeText(screen.getByLabelText('Site'), text);
  expect(heard.mock.calls).toEqual([[address]]);
});

test("a material input's action is reported and run", () => {
  render(<MaterialTextInput actionText="Copier" actionLabel="COPY" onActionPressed={heard} />);
  fireEvent.press(screen.getByRole('button', { name: 'Copier' }));
  expect([jest.mocked(trackUserInteraction).mock.calls, heard.mock.calls]).toEqual([[['COPY']], [[]]]);
});
