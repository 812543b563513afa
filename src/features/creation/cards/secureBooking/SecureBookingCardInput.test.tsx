import { screen } from '@testing-library/react-native';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressBack } from '@test/pressBack';
import { card, heard, isOpen, open, press, show } from '@test/showCard';
import { SecureBookingCardInput } from './SecureBookingCardInput';

jest.mock('@/tracking/trackQvlEvent');
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const nbEvents = () => jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.includes('disabled popup')).length;

function flipAndConfirm() {
  press(/J’active/, 'switch');
  press('Valider');
}

test('switching off asks first, and only "Désactiver" does it; switching on asks nothing', async () => {
  await show(SecureBookingCardInput, { value: { isChecked: true }, isRequired: false });
  expect(nbEvents()).toBe(1);
  open();
  for (const keep of [() => press('Conserver l’option gratuite'), pressBack]) {
    flipAndConfirm();
    await keep();
    screen.getByRole('switch', { checked: true });
  }
  expect(heard).not.toHaveBeenCalled();

  flipAndConfirm();
  press('Désactiver');
  expect(isOpen()).toBe(false);
  expect(card()).toHaveTextContent('GratuitChampDésactivéModifier');
  open();
  flipAndConfirm();
  expect([heard.mock.calls.flat(), nbEvents()]).toEqual([[{ isChecked: false }, { isChecked: true }], 1]);
});

test('an ad that must keep online booking has no card, and counts for no event', async () => {
  await show(SecureBookingCardInput, { value: { isChecked: true, mustHaveSecureBooking: true } });
  expect([screen.queryByText('Champ'), nbEvents()]).toEqual([null, 0]);
});
