import { fireEvent, render, screen } from '@testing-library/react-native';
import { MaterialPhoneInput } from './MaterialPhoneInput';
import { PhoneInput } from './PhoneInput';
import type { PhoneProps } from './usePhoneNumber';

const mockLoaded = jest.fn();
jest.mock('libphonenumber-js', () => mockLoaded() ?? jest.requireActual('libphonenumber-js'));

const INPUTS = {
  plain: (props: PhoneProps) => <PhoneInput {...props} label="Mobile" />,
  material: (props: PhoneProps) => <MaterialPhoneInput {...props} placeholder="Mobile" />,
};
const heard = jest.fn();
beforeEach(() => heard.mockClear());

test.each([
  ['plain', undefined, 'Indicatif, +33', ''],
  ['plain', { countryCode: '+33', number: '639981234' }, 'Indicatif, +33', '0639981234'],
  ['plain', { countryCode: '33', number: '639981234' }, 'Indicatif, +33', '639981234'],
  ['material', { countryCode: '+33', number: '639981234' }, 'Indicatif, +33', '639981234'],
  ['material', { countryCode: '1264' }, 'Indicatif, +1 264', ''],
  ['material', { countryCode: '999' }, 'Indicatif', ''],
] as const)('the %s input given %j shows %j and %j, reports nothing and loads nothing', (kind, value, code, number) => {
  render(INPUTS[kind]({ value, onChange: heard }));
  screen.rerender(INPUTS[kind]({ value: { countryCode: '49', number: '1' }, onChange: heard }));
  expect(screen.getByRole('button', { name: code })).toBeOnTheScreen();
  expect(screen.getByLabelText('Mobile')).toHaveDisplayValue(number);
  expect([heard.mock.calls, mockLoaded.mock.calls]).toEqual([[], []]);
});

test.each([
  ['plain', '33', '0639981234', '33', '0639981234', '+33639981234'],
  ['plain', '39', '0236618300', '39', '0236618300', '+390236618300'],
  ['plain', '1 264', '4971234', '1264', '4971234', '+12644971234'],
  ['plain', '33', '6', '33', '6', '+336'],
  ['plain', '33', '', '33', '', null],
  ['plain', '999', '639981234', null, '639981234', null],
  ['material', '33', '0639981234', '33', '0639981234', '+330639981234'],
  // As it is pasted.
  ['plain', '33', ' 06 39.98-12\u00a034 ', '33', '0639981234', '+33639981234'],
  ['material', '44', '020 7946 0958', '44', '02079460958', '+4402079460958'],
  ['material', '33', '+44 20 7946 0958', '44', '2079460958', '+442079460958'],
  ['material', '44', '0033 6 39 98 12 34', '33', '639981234', '+33639981234'],
  ['material', '33', '12345678901234567', '33', '123456789012345', '+33123456789012345'],
] as const)(
  'in the %s input behind %s, %j is reported as %s and %s',
  (kind, code, typed, countryCode, number, whole) => {
    render(INPUTS[kind]({ value: { countryCode: code, number: '1' }, onChange: heard }));
    const field = screen.getByLabelText('Mobile');
    fireEvent.changeText(field, typed);
    expect(heard.mock.calls).toMatchObject([[{ countryCode, number, formatedNumber: whole }]]);
    expect([field.props.maxLength, field.props.value]).toEqual([undefined, number]);
  },
);
