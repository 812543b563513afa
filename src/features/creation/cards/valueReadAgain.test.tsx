import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { card, open, press } from '@test/showCard';
import { EquipmentsSelectMultipleCardInput } from './genericCardInputs';
import { PhoneCardInput } from './phone/PhoneCardInput';

jest.useFakeTimers();
beforeEach(() => heard.mockClear());

const heard = jest.fn();
let readAgain: (value: unknown) => void;

function show(Input: ComponentType<any>, atOpening: unknown) {
  function Step() {
    const [value, setValue] = useState(atOpening);
    readAgain = (next) => act(() => setValue(next));
    return <Input title="Champ" value={value} onChange={(next: unknown) => [heard(next), setValue(next)]} />;
  }
  return renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Step }) } } });
}

const phone = { countryCode: '33', number: '639981234', isPhoneNumberHidden: false };
const otherPhone = { countryCode: '33', number: '611223344', isPhoneNumberHidden: true };

test.each<[string, ComponentType<any>, unknown, unknown, RegExp, object]>([
  ['amenities', EquipmentsSelectMultipleCardInput, ['bedding'], ['garden', 'sauna'], /Jardin/, ['garden', 'sauna']],
  ['phone', PhoneCardInput, phone, otherPhone, /11 22 33 44/, expect.objectContaining(otherPhone)],
  [
    'phone from abroad that was deleted',
    PhoneCardInput,
    { ...phone, countryCode: '41' },
    { ...otherPhone, countryCode: undefined, isProposed: true },
    /votre profil/,
    expect.objectContaining(otherPhone),
  ],
])('%s: after the ad was read again, the sheet opens on what its card shows', async (...given) => {
  const [, Input, before, now, text, handed] = given;
  await show(Input, before);
  open();
  await pressBack();

  readAgain(now);
  expect(card()).toHaveTextContent(text);
  open();
  press('Valider');
  expect(heard.mock.calls).toEqual([[handed]]);
});

test('a number that was erased here, and came back hidden from the site, stays hidden', async () => {
  await show(PhoneCardInput, phone);
  open();
  fireEvent.changeText(screen.getByPlaceholderText('Numéro de mobile'), '');
  press('Valider');
  readAgain(otherPhone);
  open();
  press('Valider');
  expect(heard).toHaveBeenLastCalledWith(expect.objectContaining(otherPhone));
});
