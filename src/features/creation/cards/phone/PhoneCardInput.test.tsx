import { fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { pressBack } from '@test/pressBack';
import { card, heard, open, press, show, type Given } from '@test/showCard';
import { PhoneCardInput } from './PhoneCardInput';

jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const phone = { countryCode: '33', number: '639981234' };
const inProfile = CurrentUserSlice.actions.updateProfile({ phone });
const typeNumber = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Numéro de mobile'), text);
const untouched = { isPhoneNumberHidden: false, shouldUpdateProfile: true, isSmsNotificationEnabled: false };

test.each<[Given, string | undefined, number, object]>([
  [{}, '0639981234', 2, { ...untouched, ...phone }],
  [{}, ' 06 39.98-12 34', 2, { ...untouched, ...phone }],
  [{}, '00123456789', 2, { ...untouched, ...phone, number: '0123456789' }],
  [
    { value: { ...phone, isPhoneNumberHidden: true, isSmsNotificationEnabled: false } },
    '',
    2,
    { isSmsNotificationEnabled: false },
  ],
  [
    { value: { number: phone.number }, isSmsNotificationOptionAvailable: true },
    undefined,
    3,
    { ...untouched, ...phone, isSmsNotificationEnabled: true },
  ],
  [
    { value: { isPhoneNumberHidden: true }, isPhoneVisibleOptionAvailable: false, actions: [inProfile] },
    '0639981234',
    0,
    { ...untouched, ...phone, isPhoneNumberHidden: true, shouldUpdateProfile: false },
  ],
])('what the sheet offers, and what it hands on (%#)', async (given, typed, nbChoices, handed) => {
  await show(PhoneCardInput, given);
  open();
  expect(screen.queryAllByRole('checkbox')).toHaveLength(nbChoices);
  if (typed !== undefined) typeNumber(typed);
  press('Valider');
  expect(heard.mock.calls).toEqual([[handed]]);
});

test('entry and choices outlive a dismissal, and a profile that has got its number is left alone', async () => {
  const { dispatch } = await show(PhoneCardInput, { value: { isPhoneNumberHidden: false } });
  open();
  typeNumber('0639981234');
  press('Afficher votre numéro sur l’annonce', 'checkbox');
  await pressBack();
  expect(card()).toHaveTextContent(/Non renseignéAjouter$/);
  open();
  press('Valider');
  expect(card()).toHaveTextContent(/\+33 6 39 98 12 34.*Numéro non visible/);

  await dispatch(inProfile);
  open();
  press('Valider');
  expect(heard.mock.calls.map(([value]) => value.shouldUpdateProfile)).toEqual([true, false]);
});

test('whoever hides a foreign number, and gives another one, stays hidden and abroad', async () => {
  const abroad = { countryCode: '41', number: '781234567', isPhoneNumberHidden: true };
  await show(PhoneCardInput, { value: { ...abroad, number: '791234567' } });
  for (const number of ['', abroad.number]) {
    open();
    typeNumber(number);
    press('Valider');
  }
  expect(heard).toHaveBeenLastCalledWith(expect.objectContaining(abroad));
});

test('the profile’s number is offered, and called visible only once the ad has it', async () => {
  const proposed = { ...phone, isProposed: true, isSmsNotificationEnabled: false };
  await show(PhoneCardInput, { value: proposed, actions: [inProfile] });
  expect(card()).toHaveTextContent(/Non renseigné.*votre profil : \+33 6 39 98 12 34Ajouter$/);
  open();
  press('Valider');
  expect(card()).toHaveTextContent(/Champ\+33 6 39 98 12 34.*Numéro visible sur l’annonceModifier$/);
});
