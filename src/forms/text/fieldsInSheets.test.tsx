import { act, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode, type Ref } from 'react';
import { FiguresInput } from '@/ui/input/FiguresInput';
import { SearchBar } from '@/ui/input/SearchBar';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { renderScreen } from '@test/renderScreen';
import { TextInput } from './TextInput';

const mockSetText = jest.fn();

/** The phone's own field, under React Native's real component. */
function mockPhoneField() {
  const { createElement, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  function PhoneField({ ref, ...props }: { ref: Ref<object> }) {
    useImperativeHandle(ref, () => ({ focus() {}, blur() {} }));
    return createElement('PhoneField', props);
  }
  const setTextAndSelection = (_field: unknown, _eventCount: number, ...change: unknown[]) => mockSetText(...change);
  return { __esModule: true, default: PhoneField, Commands: { setTextAndSelection } };
}

jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
jest.mock('react-native/Libraries/Components/TextInput/RCTSingelineTextInputNativeComponent', () => mockPhoneField());
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => mockPhoneField());

const field = () => screen.UNSAFE_getByType('PhoneField' as never);

interface FieldProps {
  value: string;
  onChangeText(text: string): void;
}

test.each<[string, (props: FieldProps) => ReactNode]>([
  ['TextInput', (props) => <TextInput {...props} />],
  ['FiguresInput', (props) => <FiguresInput {...props} fontSize={80} />],
  ['SearchBar', (props) => <SearchBar {...props} />],
])('a keyboard types undisturbed into a %s in a sheet, though the screen holds the text', async (_name, draw) => {
  function Page() {
    const [text, setText] = useState('');
    const takeThree = (typed: string) => void (typed.length <= 3 && setText(typed));
    return <BottomSheetModal title="Prix">{draw({ value: text, onChangeText: takeThree })}</BottomSheetModal>;
  }
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });

  const type = (text: string) => act(() => field().props.onChange({ nativeEvent: { text, eventCount: text.length } }));
  mockSetText.mockClear();
  ['1', '12', '120'].forEach(type);
  expect([field().props.text, mockSetText.mock.calls]).toEqual(['120', []]);
  // Only what the screen refuses is taken back.
  type('1205');
  expect([field().props.text, mockSetText.mock.calls]).toEqual(['120', [['120', -1, -1]]]);
});

test('a price is selected as its field takes the focus, so that the next one takes its place', () => {
  render(<FiguresInput value="120" fontSize={80} />);
  act(() => field().props.onFocus({}));
  expect(mockSetText).toHaveBeenLastCalledWith(null, 0, 3);
});
