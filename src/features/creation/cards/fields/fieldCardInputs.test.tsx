/*
 * Exercises the cards of single fields, first alone and then bound to a form and the store. The
 * simple cases mount a card with `show` and read the calls of `heard`. Those that depend on a step
 * use `showStep`, which puts a bound field in a real form and prints whether that form is valid.
 * There, dispatched actions change the ad, and the saved value goes back into the store, so the
 * whole loop is covered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { storeAccess } from '@/core/storeAccess';
import { NewDpeDate, OldDpeDate } from '@/domain/classified/model/energy/energyClasses';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { rules } from '@/forms/rules/rules';
import { googlePlace } from '@test/places';
import { renderScreen } from '@test/renderScreen';
import { card, error, heard, isOpen, open, press, show, type, type Given } from '@test/showCard';
import { withFormField } from '../../binding/withFormField';
import { DpeCardInput, GesCardInput } from './energyCardInputs';
import * as fields from './fieldCardInputs';
import { FurnishedCardInput } from './FurnishedCardInput';
import { RegistrationNumberCardInput } from './RegistrationNumberCardInput';
import { TitleCardInput } from './TitleCardInput';
import { VisibilityCardInput } from './VisibilityCardInput';

jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const creation = ClassifiedCreationSlice.actions;
/**
 * Puts an ad into the store through the action for a loaded one, so tests need no request.
 */
const holding = (classified: NewClassified) => creation.getClassifiedSuccess({ classified });
const { item } = ClassifiedCreationSelectors;

// The unknown advantage "gift" falls back to the text for none. A furnished answer of false has a
// text of its own, whereas an empty object reads as not filled in. The registration card is given
// an error and must not show it.
test.each<[string, ComponentType<any>, Given]>([
  [
    'ChampNon, pas d’avantage particulier pour les membres QuorvelModifier',
    fields.AdvantageCardInput,
    { value: 'gift' },
  ],
  ['ChampNon renseignéAjouter', fields.CanvassingCardInput, {}],
  ['Champ1 nuitModifier', fields.DefaultMinimumNightsCardInput, { value: 1 }],
  ['ChampNon meubléModifier', FurnishedCardInput, { value: { isChecked: false } }],
  ['ChampNon renseignéAjouter', FurnishedCardInput, { value: {} }],
  ['ChampC91 à 150 KWh/m² par anModifier', DpeCardInput, { value: 'C', dependency: OldDpeDate }],
  ['ChampC11 à 29 kg CO2/m² par anModifier', GesCardInput, { value: 'C', dependency: NewDpeDate }],
  ['ChampViergeModifier', DpeCardInput, { value: 'NA', dependency: NewDpeDate }],
  ['RecommandéChampNon renseignéAjouter', RegistrationNumberCardInput, { errorMessage: 'Refusé' }],
])('a card reads %s', async (text, Input, given) => {
  await show(Input, given);
  expect(card()).toHaveTextContent(text);
});

test('a visibility that is not offered shows nothing, and the offered ones keep their order', async () => {
  // The held value is not among those offered, and the offered ones are given in reverse of their
  // display order.
  await show(VisibilityCardInput, { value: 'ONLY_NETWORK', availableVisibilityOptions: ['ALL_BUT_NETWORK', 'PUBLIC'] });
  expect(card()).toHaveTextContent('ChampModifier');
  open();
  const options = screen.getAllByRole('radio', { checked: false });
  // The second option is ALL_BUT_NETWORK although it was given first. Both options were found
  // unchecked, since the held value matches neither.
  fireEvent.press(options[1]);
  expect([options.length, heard.mock.calls, isOpen()]).toEqual([2, [['ALL_BUT_NETWORK']], false]);
});

test('a description starts with a greeting, which alone is too short', async () => {
  await show(fields.DescriptionCardInput, { validator: rules.ClassifiedCreationDescription });
  open();
  press('Valider');
  // The greeting has 15 characters, fewer than the 20 that the message names.
  expect(error()).toMatch('20');
  // The box is found by the greeting, which shows that the sheet was filled with it although the
  // field has no value.
  type('Chers Quorvel, voici mon vélo', 'Chers Quorvel, ');
  press('Valider');
  expect(heard.mock.calls).toEqual([['Chers Quorvel, voici mon vélo']]);
});

test.each([true, false])('among the steps, the title shows on the overview alone (%s)', async (isOverviewStep) => {
  const Step = () => <TitleCardInput title="Champ" onChange={heard} />;
  // The title reads its step from the navigation parameters, so it needs a real screen; HELP
  // merely hosts it here.
  const params = { step: { title: '', isOverviewStep } };
  await renderScreen('HELP', { params: params as never, rows: { screens: { HELP: () => ({ default: Step }) } } });
  expect(!!screen.queryByText('Champ')).toBe(isOverviewStep);
});

test('outside a card the title is a line, whose sheet judges by the rules that it is given', async () => {
  await show(TitleCardInput, { isFirstStep: true, isEmbeddedInCard: false, rules: rules.ClassifiedCreationTitle });
  press(/Titre de votre annonce/);
  // Looks the box up afresh on each use, as it is replaced or updated between edits.
  const entry = () => screen.getByLabelText(/^Ex/);
  fireEvent.changeText(entry(), 'Vélo bleu');
  press('Valider');
  // "Vélo bleu" has 9 characters, one short of the 10 in the message; "Vélo bleu ciel" has 14 and
  // passes.
  expect(error()).toMatch('10');
  fireEvent.changeText(entry(), 'Vélo bleu ciel');
  fireEvent(entry(), 'submitEditing');
  expect([heard.mock.calls, isOpen()]).toEqual([[['Vélo bleu ciel']], false]);
});

// Undefined stands for a refusal. The first two rows are put in capitals, and an empty entry
// passes because no policy demands a number here. The last three fail on the department 2C, on a
// letter among the digits, and on having 12 characters in place of 13.
test.each([
  ['52749529402jd', '52749529402JD'],
  ['2a749529402J1', '2A749529402J1'],
  ['', ''],
  ['2C749529402JD', undefined],
  ['527495X9402JD', undefined],
  ['52749529402J', undefined],
])('the registration number %j is handed on as %j', async (typed, handed) => {
  await show(RegistrationNumberCardInput, { value: '75111000000AA' });
  open();
  type(typed, '75111000000AA');
  press('Valider');
  expect([heard.mock.calls, !!error()]).toEqual(handed === undefined ? [[], true] : [[[handed]], false]);
});

/**
 * Reading `isValid` during the render subscribes to it, so the printed word follows the form's
 * validity.
 */
async function showStep(Field: ComponentType, ad: NewClassified) {
  function Step() {
    const form = useForm({ mode: 'onChange' });
    return (
      <FormProvider {...form}>
        <Field />
        <Text>{form.formState.isValid ? 'free' : 'blocked'}</Text>
      </FormProvider>
    );
  }
  return renderScreen('HELP', { given: [holding(ad)], rows: { screens: { HELP: () => ({ default: Step }) } } });
}

test('the answer of the town decides whether a missing number blocks the step', async () => {
  const Field = withFormField({
    name: 'registrationNumber',
    component: RegistrationNumberCardInput,
    additionalProps: { title: 'Champ' },
    options: {
      saveState: {
        mode: 'onChange',
        stateSelector: item,
        // Saving writes to the store that `stateSelector` reads, as the field expects to find its
        // new value there.
        onSaveState: (saved) => storeAccess.dispatch(holding(saved)),
      },
    },
  });
  const { dispatch, actions } = await showStep(Field, {});
  const questions = () => actions.filter(creation.registrationNumberPolicyRequest.match).map(({ payload }) => payload);
  expect(questions()).toEqual([]);
  await dispatch(holding({ location: { ...googlePlace('Ici'), countryCode: 'FR' } }));
  await dispatch(holding({ location: { ...googlePlace('À côté'), countryCode: 'FR' } }));
  // The two places share city, postal code and country as far as the request goes, so the second
  // sends no further question. The empty ad before them sent none.
  expect(questions()).toEqual([{ city: '', postalCode: '', countryCode: 'FR' }]);
  screen.getByText('free');

  await dispatch(creation.setRegistrationNumberPolicy({ policy: 'required' }));
  screen.getByText('blocked');
  // The step is blocked, yet the card shows no error text.
  expect(card()).toHaveTextContent('ChampNon renseignéAjouter');
  await dispatch(creation.setRegistrationNumberPolicy({ policy: 'optional' }));
  screen.getByText('free');

  await dispatch(creation.setRegistrationNumberPolicy({ policy: 'required' }));
  open();
  press('Valider');
  // The sheet holds the required rule as well, so an empty confirmation is refused there.
  expect(error()).toMatch('obligatoire');
  type('52749529402JD');
  // Validation of the form settles asynchronously; without the awaited `act` the old "blocked"
  // could still be on screen.
  await act(async () => press('Valider'));
  screen.getByText('free');
});

test('a plot of land loses the answer on furniture, also when its rules change with it', async () => {
  const Field = withFormField({
    name: 'isFurnished',
    component: FurnishedCardInput,
    additionalProps: { title: 'Champ' },
    options: {
      // The answer is required for a home alone, so the change to land removes the rule in the
      // same update that makes the card clear its value.
      validator: () =>
        item(storeAccess.getState()).propertyType === 'home' && rules.ClassifiedCreationFurnishedRequired,
      saveState: {
        mode: 'onChange',
        // The ad stores a bare boolean while the field works with `{ isChecked }`, so it is
        // wrapped here and unwrapped in `onSaveState`.
        stateSelector: (state) => ({ isFurnished: { isChecked: item(state).isFurnished } }),
        // Goes from false to an object when the type becomes land, so the field's dependency
        // changes at the same moment too.
        externalDependencySelector: (state) => item(state).propertyType === 'land' && {},
        onSaveState: ({ isFurnished }) => storeAccess.dispatch(holding({ isFurnished: isFurnished.isChecked })),
      },
    },
  });
  const { dispatch, store } = await showStep(Field, { propertyType: 'home', isFurnished: true });
  expect(card()).toHaveTextContent('ChampMeubléModifier');
  open();
  await dispatch(holding({ propertyType: 'land' }));
  // The open sheet goes with the card, and the earlier true is gone from the store as well as from
  // the screen.
  expect([screen.queryByText('Champ'), isOpen(), item(store.getState()).isFurnished]).toEqual([null, false, undefined]);
  await dispatch(holding({ propertyType: 'other' }));
  // Another type brings the question back, now optional and without the old answer.
  expect(card()).toHaveTextContent('FacultatifChampNon renseignéAjouter');
});

test('where the kind of lease is asked, furniture is not', async () => {
  const dependency = { isRentalContactTypeDisplayed: true };
  await show(FurnishedCardInput, { dependency, actions: [holding({ propertyType: 'home' })] });
  // A home could be furnished, but the dependency rules the question out. The call carries `{
  // isChecked: undefined }`, which `toEqual` treats as equal to `{}`.
  expect([screen.queryByText('Champ'), heard.mock.calls]).toEqual([null, [[{}]]]);
});
