/*
 * Drives the creation cards as a user would, and reads the results from the screen. Cases mount a
 * component with `show`, most of them then open its sheet, type or press, and compare the card's
 * text, the sheet's error, whether the sheet is open and the calls of `heard`. That mock receives
 * what a card hands on, so an empty list of calls means that nothing left the sheet. The last
 * cases also check the tables of clothing sizes, which are plain data.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createRef, type ComponentType } from 'react';
import type { View } from 'react-native';
import { ResidenceTypeOptions } from '@/domain/classified/model/attributes/ResidenceType';
import { applyRules } from '@/forms/rules/applyRules';
import { rules } from '@/forms/rules/rules';
import { translationExists } from '@/i18n/translate';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { pressBack } from '@test/pressBack';
import { card, error, heard, isOpen, open, press, show, type, type Given } from '@test/showCard';
import { cardInput } from './cardInput';
import { ClothingSizeCardInput } from './ClothingSizeCardInput';
import * as sizes from './clothingSizes';
import {
  dateCard,
  EquipmentsSelectMultipleCardInput as Amenities,
  GenericIncrementalNumberCardInput as Counter,
  GenericNumberCardInput as Keypad,
  GenericSelectCardInput as Choice,
  GenericTextCardInput as Line,
  GenericToggleCardInput as YesOrNo,
} from './genericCardInputs';
import {
  RentalAvailabilityDateCardInput,
  RentalContractTypeCardInput,
  RentalContractTypeOptionsList,
} from './rentalCardInputs';

jest.mock('@/tracking/trackUserInteraction');
jest.useFakeTimers();

// `heard` is shared by the tests, and they compare its whole list of calls, so calls left by an
// earlier test would break the next one.
beforeEach(() => jest.clearAllMocks());

const options = ResidenceTypeOptions;
const lease = { options: RentalContractTypeOptionsList, dependency: 'home' };

// The expected text is title, value and button run together: "Champ" + "12000 km" + "Modifier".
// Zero counts as not filled in for the keypad, but is a real value for the counter. The unknown
// choice "retired" leaves the value blank, while the button still says "Modifier". Of the
// amenities, "sauna" is dropped, and the others don't follow the order of the value.
test.each<[string, ComponentType<any>, Given]>([
  ['Champ12000 kmModifier', Keypad, { value: 12000, unit: 'km' }],
  ['ChampNon renseignéAjouter', Keypad, { value: 0, unit: 'km' }],
  ['Champ0Modifier', Counter, { value: 0 }],
  ['FacultatifChampRefuséNon renseignéAjouter', Line, { value: '', isRequired: false, errorMessage: 'Refusé' }],
  ['ChampModifier', Choice, { value: 'retired', options }],
  ['ChampNonModifier', YesOrNo, { errorMessage: 'Refusé' }],
  ['ChampDraps inclus - JardinModifier', Amenities, { value: ['garden', 'sauna', 'bedding'] }],
  ['ChampNon renseignéAjouter', Amenities, { value: [] }],
  ['ChampSous-locationModifier', RentalContractTypeCardInput, { ...lease, value: 'sublease' }],
])('a card reads %s', async (text, Input, given) => {
  await show(Input, given);
  expect(card()).toHaveTextContent(text);
});

// The ref has to be set even where the title is not shown, so a hidden card must still render a
// view that carries it.
test.each([
  [RentalContractTypeCardInput, 'land', false],
  [RentalContractTypeCardInput, undefined, false],
  [RentalAvailabilityDateCardInput, 'other', false],
  [RentalAvailabilityDateCardInput, 'apartment', true],
])('a lease is asked of dwellings only, and its card can always be measured (%#)', async (Input, dependency, shows) => {
  const ref = createRef<View>();
  await show(Input, { ...lease, dependency, ref });
  expect([!!screen.queryByText('Champ'), !!ref.current]).toEqual([shows, true]);
});

// Every row starts with "primary" marked. Pressing the marked option again clears an optional
// field, which hands on undefined, but hands on nothing when the field is required.
test.each([
  ['Secondaire', true, [['secondary']]],
  ['Principale', true, []],
  ['Principale', false, [[undefined]]],
])('picking %s where the first is marked (required: %s) hands on %j, and closes', async (name, isRequired, calls) => {
  await show(Choice, { options, value: 'primary', isRequired });
  open();
  press(name, 'radio');
  expect([heard.mock.calls, isOpen()]).toEqual([calls, false]);
});

test('a year to come is refused in its sheet, and an emptied one passes the rule of its field', async () => {
  const validator = rules.ClassifiedCreationYear;
  await show(Keypad, { validator });
  open();
  type('2 999,');
  // Typing alone brings up no error: the year is judged on confirmation.
  expect(error()).toBeUndefined();
  press('Valider');
  expect([error(), heard.mock.calls]).toEqual(['Veuillez entrer une année antérieure', []]);
  expect(trackUserInteraction).toHaveBeenLastCalledWith('CREATE_AD_CONFIRM_PRICE');

  // The box is found by the text it holds, here "2999": the space and the comma of "2 999," were
  // dropped on entry.
  type('', '2999');
  fireEvent(screen.getByDisplayValue(''), 'submitEditing');
  // Submitting from the keyboard confirms as the button does. The emptied box hands on 0 rather
  // than undefined, so the field's rule has to accept 0, or clearing the year would leave the
  // field in error.
  expect([heard.mock.calls, isOpen(), applyRules(validator, 0)]).toEqual([[[0]], false, true]);
});

test('the message of the server shows in the sheet until an edit, and again for the next value', async () => {
  await show(Line, { value: 'Un lien', externalError: 'Lien refusé' });
  open();
  // Entering the same text again is no edit, so the server's message must stay.
  type('Un lien', 'Un lien');
  expect(error()).toBe('Lien refusé');
  type('Un  autre', 'Un lien');
  expect(error()).toBeUndefined();

  // Going back hands on nothing but keeps the draft: the reopened box reads "Un autre", with the
  // double space reduced to one.
  await pressBack();
  expect(heard).not.toHaveBeenCalled();
  open();
  fireEvent(screen.getByDisplayValue('Un autre'), 'submitEditing');
  expect(heard.mock.calls).toEqual([['Un autre']]);
  open();
  expect(error()).toBe('Lien refusé');
});

const DateCard = cardInput(dateCard);

// A string as outcome is the expected error, with nothing handed on; anything else is the value
// handed on, without an error. "3/1/2131" gets its day and month padded to two digits, and the
// year "85" becomes "1985". "//" splits into three empty parts, which an optional date turns into
// undefined and a required one refuses.
test.each<[string, keyof typeof rules, unknown]>([
  ['3/1/2131', 'ClassifiedCreateRentalAvailabilityDateRequired', { day: '03', month: '01', year: '2131' }],
  ['15/06/85', 'ClassifiedCreationBirthday', { day: '15', month: '06', year: '1985' }],
  ['//', 'ClassifiedCreationEventDate', undefined],
  ['//', 'ClassifiedCreationEventDateRequired', 'Ce champ est obligatoire'],
  ['31/02/2131', 'ClassifiedCreateRentalAvailabilityDateRequired', 'Cette date ne semble pas valide.'],
])('the date %s under %s gives %j', async (typed, rule, outcome) => {
  // The starting date differs from all the rows, so an outcome can't come from boxes left
  // untouched.
  await show(DateCard, { validator: rules[rule], value: { day: '09', month: '09', year: '2100' } });
  open();
  const parts = typed.split('/');
  ['jour', 'mois', 'année'].forEach((box, index) => fireEvent.changeText(screen.getByLabelText(box), parts[index]));
  press('Valider');
  expect([error(), heard.mock.calls]).toEqual(typeof outcome === 'string' ? [outcome, []] : [undefined, [[outcome]]]);
});

test('a counter confirms only a number within its bounds, and keeps it over a dismissal', async () => {
  await show(Counter, { value: 0, minValue: 0, maxValue: 4 });
  open();
  press('Valider');
  type('5');
  press('Valider');
  await pressBack();
  open();
  type('0', '5');
  press('Valider');
  // One call is expected from three confirmations. 5 is above the maximum of 4 and is refused, yet
  // still stands in the box after the dismissal, where the last `type` looks for it. 0 equals the
  // minimum, so it is accepted.
  expect(heard.mock.calls).toEqual([[0]]);
});

test('"no amenities" excludes all others, and stands in when none is left', async () => {
  // "No amenities" is a radio and the others are checkboxes, so both roles are searched to see
  // everything that is marked.
  const marked = () =>
    ['checkbox', 'radio']
      .flatMap((role) => screen.queryAllByRole(role, { checked: true }))
      .map(({ props }) => props.accessibilityLabel);
  const none = ['Pas d’équipements'];
  await show(Amenities);
  open();
  expect([marked(), screen.getAllByRole('checkbox').length]).toEqual([none, 13]);
  press('Jardin', 'checkbox');
  expect(marked()).toEqual(['Jardin']);
  press('Jardin', 'checkbox');
  expect(marked()).toEqual(none);
  press('Draps inclus', 'checkbox');
  press(none[0], 'radio');
  expect(marked()).toEqual(none);

  // One amenity is ticked before the dismissal and the other after it. Both are handed on, so the
  // draft outlives a closed sheet.
  press('Jardin', 'checkbox');
  await pressBack();
  open();
  press('Draps inclus', 'checkbox');
  press('Valider');
  expect(heard.mock.calls).toEqual([[['garden', 'bedding']]]);
});

test.each([
  [sizes.ClothingSizesTypeBabyChild, ['baby: 10, prema to 36m', 'child: 14, 3y to 16y', 'sh: 31, sh12 to sh40']],
  [sizes.ClothingSizesTypeWomen, ['adult: 12, xxxs to 6xl', 'sh: 24, sh35 to sh50+']],
  [sizes.ClothingSizesTypeMen, ['adult: 10, xs to 6xl', 'sh: 24, sh35 to sh50+']],
])('a table of sizes has its groups in order, and a text for every size (%#)', (table, groups) => {
  // Each group is summed up as code, count, first and last size, so a lost size or a changed order
  // at either end fails.
  expect(
    table.map(({ value, subFilters: all }) => `${value}: ${all.length}, ${all[0].value} to ${all.at(-1)?.value}`),
  ).toEqual(groups);
  // Comparing the sizes without a text to an empty list makes a failure name them.
  expect(table.flatMap(({ subFilters }) => subFilters).filter(({ i18nKey }) => !translationExists(i18nKey))).toEqual(
    [],
  );
});

test('a size is marked even as the copy that a form holds, and picking it again keeps it', async () => {
  const size = sizes.FlattenClothingSizesMen.find(({ value }) => value === 'sh42');
  // The spread makes another object with the same content, so an option compared by identity would
  // not appear marked. Although the field is optional, pressing the marked size hands it on again
  // instead of clearing it, unlike the plain choice above.
  await show(ClothingSizeCardInput, { options: sizes.ClothingSizesTypeMen, value: { ...size }, isRequired: false });
  open();
  fireEvent.press(screen.getByRole('radio', { name: 'Pointure 42 (US=8.5, UK=7.5)', checked: true }));
  expect([heard.mock.calls, isOpen()]).toEqual([[[size]], false]);
});
