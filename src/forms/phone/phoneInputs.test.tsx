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
  ['plain', '33', '06 39 98 12 34', '33', '+33639981234'],
  ['plain', '39', '0236618300', '39', '+390236618300'],
  ['plain', '1 264', '4971234', '1264', '+12644971234'],
  ['plain', '33', '6', '33', '+336'],
  ['plain', '33', '', '33', null],
  ['plain', '999', '639981234', null, null],
  ['material', '33', '0639981234', '33', '+330639981234'],
] as const)('in the %s input behind %s, %j is reported with %s as %s', (kind, code, number, countryCode, whole) => {
  render(INPUTS[kind]({ value: { countryCode: code, number: '1' }, onChange: heard }));
  fireEvent.changeText(screen.getByLabelText('Mobile'), number);
  expect(heard.mock.calls).toMatchObject([[{ countryCode, number, formatedNumber: whole }]]);
});
