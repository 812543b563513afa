import { fireEvent, screen } from '@testing-library/react-native';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { pressBack } from '@test/pressBack';
import { card, heard, isOpen, open, press, show, type } from '@test/showCard';
import { ChargesCardInput, CurrencyCardInput, DefaultPriceCardInput, PriceCardInput } from './priceCardInputs';

jest.mock('@/tracking/trackUserInteraction');
jest.useFakeTimers();
beforeEach(() => {
  jest.clearAllMocks();
  changeLanguage('fr');
});

test('a price keeps its digits and its currency over a dismissal, until they are confirmed', async () => {
  await show(PriceCardInput);
  open();
  type('12,50 €');
  press('CHF', 'radio');
  await pressBack();
  expect(heard).not.toHaveBeenCalled();
  open();
  press('Valider');
  expect([heard.mock.calls, isOpen()]).toEqual([[[{ price: '1250', currency: 'CHF' }]], false]);
  expect(jest.mocked(trackUserInteraction).mock.calls.flat()).toEqual(
    expect.arrayContaining(['CREATE_AD_SELECT_CURRENCY', 'CREATE_AD_CONFIRM_PRICE']),
  );
  expect(card()).toHaveTextContent('Champ1 250 CHFModifier');
});

test.each([
  ['GBP', 4, PriceCardInput, undefined],
  ['EUR', 0, DefaultPriceCardInput, undefined],
  ['EUR', 0, DefaultPriceCardInput, { price: '', currency: 'EUR' }],
  ['CHF', 4, DefaultPriceCardInput, { price: '', currency: 'CHF' }],
])('in Britain an empty figure is 0 %s, among %i currencies (%#)', async (currency, offered, Input, value) => {
  changeLanguage('en_GB');
  await show(Input, { value });
  press('Add');
  expect(screen.queryAllByRole('radio')).toHaveLength(offered);
  fireEvent(screen.getByDisplayValue(''), 'submitEditing');
  expect(heard.mock.calls).toEqual([[{ price: '0', currency }]]);
  expect(card()).toHaveTextContent(/0Edit$/);
});

test('a nightly price has five digits at most, and the total of a week while it has any', async () => {
  await show(DefaultPriceCardInput, { usePricePerNightModal: true, dependency: 'day' });
  open();
  screen.getByText('€ / nuit');
  type('80');
  screen.getByText('Ex : total pour une semaine : 80 € x 7 nuits = 560 €');
  type('123456', '80');
  expect(screen.getByDisplayValue('12345')).toHaveStyle({ fontSize: 64 });
  type('', '12345');
  expect(screen.queryByText(/7 nuits/)).toBeNull();
});

const inEuros = (price: string) => ({ price, currency: 'EUR' });

test.each([
  ['price', PriceCardInput, inEuros('92.86'), inEuros('9'), inEuros('92')],
  ['price a night', DefaultPriceCardInput, inEuros('92.86'), inEuros('9'), inEuros('92')],
  ['amount of charges', ChargesCardInput, 92.86, 9, 92],
])(
  'a %s with cents keeps them until another is typed, and never turns them into euros',
  async (_, Input, value, ...typed) => {
    const { actions } = await show(Input as typeof PriceCardInput, { value, usePricePerNightModal: true });
    open();
    screen.getByDisplayValue('92');
    press('Valider');
    expect([heard.mock.calls, isOpen()]).toEqual([[], false]);
    // It may be confirmed again because its save was lost.
    expect(actions.filter(ClassifiedCreationSlice.actions.repeatLostSaveRequest.match)).toHaveLength(1);
    expect(card()).toHaveTextContent(/92,86/);

    open();
    type('9', '92');
    press('Valider');
    open();
    type('92', '9');
    press('Valider');
    expect(heard.mock.calls.flat()).toEqual(typed);
  },
);

test('a price that was refused is judged anew, as it came', async () => {
  await show(PriceCardInput, { value: inEuros('92.86'), errorMessage: 'Trop cher' });
  open();
  press('Valider');
  expect(heard.mock.calls).toEqual([[inEuros('92.86')]]);
});

test('charges are in the currency of the ad, and emptying them clears them', async () => {
  const classified = { price: { price: '900', currency: 'CHF' } };
  await show(ChargesCardInput, {
    value: 120,
    actions: [ClassifiedCreationSlice.actions.getClassifiedSuccess({ classified })],
  });
  expect(card()).toHaveTextContent('Champ120 CHFModifier');
  open();
  screen.getByText('CHF');
  type('', '120');
  press('Valider');
  expect(heard.mock.calls).toEqual([[undefined]]);
});

test('a currency counts once it is confirmed', async () => {
  await show(CurrencyCardInput);
  press('Ajouter');
  press('$', 'radio');
  press('Valider');
  expect(heard.mock.calls).toEqual([['USD']]);
  expect(screen.getByLabelText('Vos tarifs et disponibilités')).toHaveTextContent(/\$.*Modifier$/);
});
