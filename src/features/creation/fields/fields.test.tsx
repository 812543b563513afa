/*
 * Tests the creation fields at two levels. Some tests draw real cards inside a small form, pick
 * options as a member would, and then compare the form's validity, the store's ad and the
 * dispatched actions. The others skip drawing: they fill a store with `storeWith` and call a
 * field's save callback, state selector or validator directly. Both levels start from `holding`,
 * which puts a member and an ad into the store before any field reads them.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { ClassifiedForm, NewClassified } from '@/domain/classified/model/records/NewClassified';
import { toNewClassifiedResponse } from '@/domain/classified/model/records/toNewClassifiedResponse';
import type { AdsVisibility } from '@/domain/classified/model/statuses/AdsVisibility';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ProfileDetailsSlice } from '@/domain/members/store/ProfileDetailsSlice';
import { flagsOn } from '@test/flagsOn';
import { renderScreen } from '@test/renderScreen';
import { press } from '@test/showCard';
import { startStore } from '@test/startStore';
import type { FieldOptions } from '../binding/FieldOptions';
import { stepsFrom, type AdField } from '../schemas/AdCreationStep';
import { getAdCreationSchema } from '../schemas/getAdCreationSchema';
import * as category from './categoryFields';
import * as general from './generalFields';
import * as holiday from './holidayFields';
import * as estate from './realEstateFields';

// Time moves only when a test advances it, which `settle` does after each step that may start
// delayed work.
jest.useFakeTimers();

const creation = ClassifiedCreationSlice.actions;
const member = { country: 'FR', street: '3 rue Duguesclin', fullAddress: 'Lyon', latitude: 45.7, longitude: 4.8 };
/**
 * Keys passed in come last and override the base, so `{ street: undefined }` takes the street away
 * from the member and `{ type: 'give' }` replaces "offering".
 */
const holding = (ad: NewClassified, user: Partial<User> = {}) => [
  CurrentUserSlice.actions.updateProfile({ ...member, ...user }),
  creation.getClassifiedSuccess({ classified: { type: 'offering', ownerType: 'INDIVIDUAL', ...ad } }),
];

/** A step that never draws itself again for the ad's sake. */
async function show(fieldsOf: () => AdField[], given: Action[]) {
  // Reading `isValid` during render subscribes to it in react-hook-form, so this text follows the
  // form's validity.
  function Validity({ form }: { form: ReturnType<typeof useForm> }) {
    return <Text testID="validity">{form.formState.isValid ? 'valid' : 'invalid'}</Text>;
  }
  // Nothing here reads the store, so a card that must appear, vanish or change with the ad has to
  // subscribe for itself.
  function Step() {
    const form = useForm({ mode: 'onChange' });
    return (
      <FormProvider {...form}>
        {fieldsOf().map((Field) => (
          <Field key={Field.displayName} />
        ))}
        <Validity form={form} />
      </FormProvider>
    );
  }
  const { store, actions, dispatch } = await renderScreen('HELP', {
    given,
    rows: { screens: { HELP: () => ({ default: Step }) } },
  });
  // Lets the defaults that cards write on first showing reach the store before a test looks at it.
  await settle();
  return { actions, dispatch, state: () => store.getState().ClassifiedCreation };
}

/**
 * The async variant also lets promises run between timers, and `act` applies the resulting React
 * updates before the next assertion.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
/**
 * Returns null for a card that isn't drawn, which the tests use to assert that a card is hidden.
 */
const card = (title: string) => screen.queryByLabelText(title);
const isValid = () => screen.getByTestId('validity').props.children === 'valid';
/**
 * The button reads "Ajouter" or "Modifier", so both are accepted. The card must be on screen, or
 * the lookup inside it fails. Settling at the end lets the choice be saved and dependent cards
 * react.
 */
async function pick(title: string, option: string | RegExp) {
  fireEvent.press(within(card(title)!).getByRole('button', { name: /Ajouter|Modifier/ }));
  press(option, 'radio');
  await settle();
}

/**
 * Collects the cards of all steps of the ad's schema; a step without fields adds nothing.
 */
const everyField = (ad: NewClassified) => () => stepsFrom(getAdCreationSchema(ad)).flatMap(({ fields = [] }) => fields);
/**
 * The name is the member's street and full address joined by a comma, as the location card's
 * default builds it.
 */
const home = { name: '3 rue Duguesclin, Lyon', coordinate: { latitude: 45.7, longitude: 4.8 } };
/**
 * Defaults expected in each row below, whatever the category, from the visibility and advantage
 * cards.
 */
const usual = { visibility: 'PUBLIC', advantage: 'exclusivity' };

// The last column lists only what comes on top of `usual`. A member without a street gets no
// default location, and neither do the rentals, although their member has one. The two vacation
// rows differ in the member's country alone.
test.each<[CategoryEnum, Partial<User>, object]>([
  ['home__furniture', {}, { location: expect.objectContaining(home) }],
  ['clothing__men', { street: undefined }, {}],
  ['service__childcare', { street: undefined, birthdate: '1999-03-04' }, { birthday: '1999-03-04' }],
  ['realestate__rent', {}, { openToRoomates: true, openToAgencyCalls: false }],
  ['vacations__rentals', {}, { isSecureBookingActivated: true }],
  ['vacations__rentals', { country: 'CH' }, { defaultPriceType: 'day' }],
])('the cards of a new ad in %s, of a member with %j, write their defaults', async (id, user, defaults) => {
  const ad = { category: id, type: 'offering', ownerType: 'INDIVIDUAL' } as const;
  const { state } = await show(everyField(ad), holding(ad, user));
  // Compares the whole ad, so a default that a row doesn't list makes it fail. Keys that are
  // undefined are ignored by `toEqual`.
  expect(state().item).toEqual({ ...ad, ...usual, ...defaults });
  // Defaults don't answer everything: the member still has required cards to fill in.
  expect(isValid()).toBe(false);
});

test('the energy values reach the ad together, then one by one, and leave together', async () => {
  const fields = [estate.DpeDateField, estate.DpeField, estate.GesField];
  // For land the energy group is optional: the form starts valid, and the class card stays hidden
  // until a date is picked.
  const { state, actions } = await show(() => fields, holding({ category: 'realestate__sale', propertyType: 'land' }));
  // Keeps only the writes to the ad, so their number, order and content can be checked together.
  const saves = () => actions.filter((one) => creation.setField.match(one) || creation.setFields.match(one));
  expect([isValid(), card('Classe énergie')]).toEqual([true, null]);

  await pick('Date de réalisation du DPE', /Avant/);
  await pick('Classe énergie', /^C/);
  // Changes the date while the group is still incomplete; only this later choice may show up in
  // the first save.
  await pick('Date de réalisation du DPE', /Après/);
  // With date and class but no emission value, the form is invalid and nothing has been written to
  // the ad yet.
  expect([isValid(), saves()]).toEqual([false, []]);
  await pick('Emission de gaz à effet de serre', /^B/);
  expect([isValid(), state().itemTmp]).toEqual([true, undefined]);

  await pick('Classe énergie', /^D/);
  // Picks the option that is already chosen, which takes the answer back and with it the whole
  // group.
  await pick('Date de réalisation du DPE', /Après/);
  // `toStrictEqual` tells a key set to undefined from a missing one, so the last action has to
  // name all three properties in order to clear them.
  expect(saves()).toStrictEqual([
    creation.setFields({ dpeDate: '>30-06-2021', dpe: 'C', ges: 'B' }),
    creation.setField({ dpe: 'D' }),
    creation.setFields({ dpeDate: undefined, dpe: undefined, ges: undefined }),
  ]);
  expect([isValid(), card('Classe énergie')]).toEqual([true, null]);
});

test('a flat must say whether it is furnished, and land forgets the answer', async () => {
  const fields = [estate.PropertyTypeRealEstateAllField, estate.FurnishedField];
  // No flag is named here, in contrast to the next test, which turns tenant matching on.
  const { state } = await show(() => fields, [...flagsOn(), ...holding({ category: 'realestate__rent' })]);
  await pick('Type de bien', 'Appartement');
  expect(isValid()).toBe(false);
  await pick('Aménagement', 'Non meublé');
  // "Non meublé" is stored as false, and false counts as an answer: the form is valid.
  expect([isValid(), state().item?.isFurnished]).toEqual([true, false]);
  await pick('Type de bien', 'Terrain');
  expect([isValid(), state().item?.isFurnished, card('Aménagement')]).toEqual([true, undefined, null]);
  // The earlier answer was dropped for land, not just hidden, so a house asks for it again.
  await pick('Type de bien', 'Maison');
  expect(isValid()).toBe(false);
});

test('with tenant matching a lease stands in for that question, and goes with the property type', async () => {
  const fields = [
    estate.PropertyTypeRealEstateAllField,
    estate.RentalContractTypeRealEstateField,
    estate.RentalAvailabilityDateRealEstateField,
    estate.FurnishedField,
  ];
  const lease = { rentalContractType: 'sublease', rentalAvailabilityDate: '2031-01-03' } as const;
  const given = holding({ category: 'realestate__rent', propertyType: 'home', ...lease });
  const { state } = await show(() => fields, [...flagsOn('TENANT_MATCHING_MVP'), ...given]);
  // The ad holds the ISO day 2031-01-03, and the card shows it day first.
  expect(card('Date de disponibilité du logement')).toHaveTextContent(/03\/01\/2031/);
  // The lease is complete, so the form is valid without the furnished card, which isn't drawn at
  // all.
  expect([isValid(), card('Aménagement')]).toEqual([true, null]);

  await pick('Type de bien', 'Appartement');
  expect(card('Type de contrat')).toHaveTextContent(/Non renseigné/);
  // The new property type clears both lease answers, and the missing ones make the form invalid
  // again.
  expect([isValid(), state().item?.rentalAvailabilityDate]).toEqual([false, undefined]);
});

test('the price of a night is a night’s also in an ad by the week, and goes when the week’s does', async () => {
  // A week at 700 gives 700 / 7 = 100 a night, the amount that the card and its sheet must show.
  const ad = { category: 'vacations__rentals', defaultPriceType: 'week', defaultPrice: 700 } as const;
  const { dispatch } = await show(() => [holiday.DefaultPricePerNightField], holding(ad));
  const night = card('Prix à la nuit par défaut')!;
  expect(night).toHaveTextContent(/100 €/);
  fireEvent.press(within(night).getByRole('button', { name: 'Modifier' }));
  screen.getByText('€ / nuit');
  screen.getByText(/100 € x 7 nuits = 700 €/);

  // What the first step of a draft does.
  await dispatch(creation.setFields({ defaultPriceType: 'day', defaultPrice: undefined }));
  await settle();
  // The week's price was the only source of the 100, so the card is empty once that price is gone.
  expect(night).toHaveTextContent(/Non renseigné/);
});

/**
 * Gives the direct tests access to a field's options without its exact value type, so one table
 * can hold fields of different kinds.
 */
type Bound = { options: FieldOptions<any, any> };

function storeWith(ad: NewClassified, user?: Partial<User>) {
  // The profile request never resolves, so a test sees the dispatched update without any answer
  // changing the store afterwards.
  const started = startStore({ clients: { platform: { updateUser: () => new Promise(() => {}) } as never } });
  holding(ad, user).forEach(started.store.dispatch);
  return started;
}

/**
 * Has no postal code component, so the save is expected to add only the city and the country code.
 */
const google = {
  provider: 'google',
  coordinate: {},
  rawInfos: {
    address_components: [
      { types: ['locality'], short_name: 'Lyon' },
      { types: ['country'], short_name: 'FR' },
    ],
  },
};
const hidden = { phoneNumber: '+33639981234', isPhoneNumberHidden: true };

// prettier-ignore
test.each<[string, Bound, unknown, NewClassified, object]>([
  ['eventDate', category.EventDateField, { day: '3', month: '1', year: '2031' }, {}, { eventDate: '2031-01-03' }],
  ['eventDate', category.EventDateField, { day: '', month: '', year: '' }, { eventDate: '2031-01-03' }, {}],
  ['defaultPrice', holiday.DefaultPriceField, { price: '120', currency: 'CHF' }, { price: { price: '9', currency: 'EUR' } },
    { defaultPrice: 120, price: { price: '', currency: 'CHF' } }],
  ['defaultPrice', holiday.DefaultPricePerNightField, { price: '120', currency: 'EUR' }, { defaultPriceType: 'week', defaultPrice: 700 },
    { defaultPriceType: 'day', defaultPrice: 120, price: { price: '', currency: 'EUR' } }],
  ['location', general.LocationField, google, {}, { location: { ...google, city: 'Lyon', countryCode: 'FR' } }],
  ['phoneNumber', general.PhoneField, { isSmsNotificationEnabled: false }, hidden, { isPhoneNumberHidden: true, isSmsNotificationEnabled: false }],
  ['size', category.ClothingSizeMenField, { value: 'xs' }, {}, { size: 'xs' }],
  // An ad that holds a part of the energy group gets the rest.
  ['ges', estate.GesField, 'B', { dpeDate: '>30-06-2021', dpe: 'A' }, { dpeDate: '>30-06-2021', dpe: 'A', ges: 'B' }],
])('%s writes what its card reports (%#)', (name, { options }, reported, ad, written) => {
  const { store } = storeWith(ad);
  // Hands over the value under the field's name, as the form does, but without running the
  // validator first.
  options.saveState!.onSaveState!({ [name]: reported });
  // The type and owner come from `holding`. In the row with blank date parts the save sets
  // `eventDate` to undefined, which `toEqual` treats like an absent key.
  expect(store.getState().ClassifiedCreation.item).toEqual({ type: 'offering', ownerType: 'INDIVIDUAL', ...written });
});

test('a confirmed number goes to the profile when the member wants it', () => {
  const { store, actions } = storeWith({});
  const phoneNumber = { countryCode: '33', number: '639981234', isPhoneNumberHidden: true, shouldUpdateProfile: true };
  (general.PhoneField as Bound).options.saveState!.onSaveState!({ phoneNumber });
  // Country code 33 and number 639981234 must be joined to +33639981234, and the hidden flag must
  // be kept.
  expect(store.getState().ClassifiedCreation.item).toMatchObject(hidden);
  expect(actions).toContainEqual(ProfileDetailsSlice.actions.update({ user: { cellphone: '+33639981234' } }));
});

test('an ad that was opened to all and then to the owner’s network alone is open to no one else', () => {
  const { store } = storeWith({ visibility: 'ONLY_NETWORK', servedAudiences: ['members', 'friends'] });
  // Saves a choice through the field, then converts the stored ad to the form in which it is sent,
  // where the audiences are listed.
  const sentAfter = (visibility: AdsVisibility) => {
    (general.VisibilityField as Bound).options.saveState!.onSaveState!({ visibility });
    return toNewClassifiedResponse(store.getState().ClassifiedCreation.item as ClassifiedForm).visibility;
  };
  // The choice equals the one already held, so the list that came with the ad is sent unchanged.
  expect(sentAfter('ONLY_NETWORK')).toEqual(['members', 'friends']);
  expect(sentAfter('PUBLIC')).toEqual(['public', 'members', 'friends']);
  // The same choice as in the first check now gives friends alone, because the change to public
  // dropped the old list.
  expect(sentAfter('ONLY_NETWORK')).toEqual(['friends']);
});

/**
 * The night price of 110 differs on purpose from 700 / 7 = 100, so the rows show which of the two
 * a card uses.
 */
const byWeek = { defaultPriceType: 'week', defaultPrice: 700, defaultPricePerNight: 110 } as const;
const ofProfile = { countryCode: '41', number: '791234567' };

// prettier-ignore
test.each<[string, Bound, NewClassified, unknown]>([
  ['phoneNumber', general.PhoneField, hidden, { countryCode: '33', number: '639981234', isPhoneNumberHidden: true, isSmsNotificationEnabled: false }],
  ['phoneNumber', general.PhoneFieldWithSmsOption, { phoneNumber: '0612' }, { ...ofProfile, isProposed: true, isPhoneNumberHidden: false }],
  ['isSecureBookingActivated', holiday.SecureBookingField, { publicationStatus: 'unpublished', isSecureBookingActivated: false }, { isChecked: true }],
  ['isSecureBookingActivated', holiday.SecureBookingField, { isSecureBookingActivated: false }, { isChecked: false }],
  ['size', category.ClothingSizeMenField, { size: '12m' }, undefined],
  ['defaultPrice', holiday.DefaultPriceField, { defaultPrice: 85 }, { price: '85', currency: 'EUR' }],
  ['defaultPrice', holiday.DefaultPriceField, byWeek, { price: '700', currency: 'EUR' }],
  ['defaultPrice', holiday.DefaultPricePerNightField, byWeek, { price: '110', currency: 'EUR' }],
  ['defaultPrice', holiday.DefaultPricePerNightField, { ...byWeek, defaultPricePerNight: undefined }, { price: '100', currency: 'EUR' }],
  ['defaultPrice', holiday.DefaultPricePerNightField, { ...byWeek, defaultPriceType: 'day', defaultPrice: 120 }, { price: '120', currency: 'EUR' }],
])('%s shows what the ad holds (%#)', (name, { options }, ad, shown) => {
  const { store } = storeWith(ad, { phone: ofProfile });
  // The selector must return the field's name as its single key, holding the card's value rather
  // than the raw property.
  expect(options.saveState!.stateSelector!(store.getState())).toEqual({ [name]: shown });
});

test.each<[Bound, NewClassified, boolean]>([
  [general.PriceField, { category: 'home__furniture' }, true],
  [general.PriceField, { category: 'event__tickets' }, false],
  [estate.PiecesField, { category: 'realestate__sale', type: 'looking_for' }, true],
  [estate.PiecesField, { category: 'realestate__sale', propertyType: 'land' }, false],
  [estate.FurnishedField, { category: 'realestate__share', propertyType: 'other' }, false],
  [category.KilometersField, { category: 'vehicles__cars', type: 'give' }, true],
  [category.YearOfCirculationField, { category: 'vehicles__cars', type: 'give' }, false],
  [category.EventDateField, { category: 'event__tickets' }, true],
])('a field is required or not by its ad (%#)', ({ options }, ad, isRequired) => {
  // The validator reads the ad from the current store when it is called, so the store has to be
  // filled first.
  storeWith(ad);
  // A validator may return false or undefined where no rules apply; both count as not required.
  expect(!!(options.validator!() || undefined)?.required).toBe(isRequired);
});
