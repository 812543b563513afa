import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { becomeMember } from '@test/becomeMember';
import type { FlagName } from '@test/flagsOn';
import { startStore } from '@test/startStore';
import * as category from '../fields/categoryFields';
import * as general from '../fields/generalFields';
import * as holiday from '../fields/holidayFields';
import * as estate from '../fields/realEstateFields';
import { stepsFrom, type AdValues } from './AdCreationStep';
import { getAdCreationSchema } from './getAdCreationSchema';

const creation = ClassifiedCreationSlice.actions;

const NAMES = new Map<unknown, string>(
  Object.entries({ ...category, ...general, ...holiday, ...estate }).map(([name, field]) => [
    field,
    name.replace(/Field$|RealEstate/g, '').replace('PublicAndAllNetwork', 'Wide'),
  ]),
);

interface Given extends NewClassified {
  flag?: FlagName;
  country?: string;
  source?: 'pro_profile';
  values?: AdValues;
}

function stepsOf({ flag, country = 'FR', source, values, ...given }: Given) {
  const { store } = startStore({ clients: { platform: { createClassified: () => new Promise(() => {}) } } });
  becomeMember(store, { country });
  // The SMS flag isn't among those that can be forced.
  jest
    .spyOn(FeatureFlagService, 'isFeatureFlagUsed')
    .mockImplementation((id) => !!flag && id === NewFeaturesEnum[flag]);
  if (source) store.dispatch(creation.createClassifiedRequest({ classified: {}, source }));
  return stepsFrom(getAdCreationSchema({ type: 'offering', ownerType: 'INDIVIDUAL', ...given }), values);
}

const sale = { category: 'realestate__sale' } as const;
const rent = { category: 'realestate__rent' } as const;
const rental = { category: 'vacations__rentals' } as const;
const job = { category: 'job__internship', ownerType: 'PRO', flag: 'PRO_PROFILE__JOB_CATEGORY_MIGRATION' } as const;
const agency = { ...sale, flag: 'PRO_PROFILE__MANDATORY_AGENCY_CALLS' } as const;
const sms = { ...rental, flag: 'VACATION_RENTAL_SMS_BOOKING' } as const;
const network = { ...job, flag: 'PRO_PROFILE__BRELLAN_NETWORK_JOB' } as const;
const EMPLOYER = 'MinimumExperience EducationLevel WorkingTimeType Description';
const STAY = 'Equipments ArrivalTime DepartureTime';

// prettier-ignore
const CASES: Record<string, [Given, string][]> = {
  adDetails: [
    [{ category: 'animals' }, 'Price Description'],
    [{ category: 'vehicles__cars', type: 'give' }, 'Description Kilometers YearOfCirculation'],
    [{ category: 'service__childcare' }, 'PriceHours Description Birthday'],
    [{ category: 'service__childcare', type: 'give' }, 'PriceHours Description Children'],
    [{ category: 'service__one_time' }, 'ServicePrice Description'],
    [{ category: 'event__travel' }, 'Price Description Tickets EventTravelDate'],
    [{ ...rent, type: 'lending' }, 'Description'],
    [{ ...rent, type: 'exchange' }, 'PriceMensual Charges Description'],
    [rental, 'DefaultPricePerNight DefaultMinimumNights SecureBooking Description'],
    [{ ...rental, type: 'looking_for' }, 'DefaultPricePerNight DefaultMinimumNights Description'],
    [{ ...rental, type: 'exchange' }, 'DefaultMinimumNights Description'],
    [{ ...rental, type: 'exchange', country: 'CH' }, 'DefaultPriceType DefaultPrice Description'],
    [{ ...rental, country: '' }, 'DefaultPriceType DefaultPrice Description'],
    [{ category: 'vacations__guest_rooms', type: 'give' }, 'PriceNight Description'],
    [job, `ContractType BusinessSector ${EMPLOYER}`],
    [{ ...job, source: 'pro_profile' }, `ContractType ${EMPLOYER}`],
    [{ ...job, ownerType: 'INDIVIDUAL' }, 'ContractType Description'],
    [{ ...job, flag: undefined }, 'Description'],
    [{ ...job, publicationStatus: 'published' }, 'Description'],
    [{ ...job, publicationStatus: 'published', contractType: 'seasonal' }, `ContractType BusinessSector ${EMPLOYER}`],
  ],
  adComplementaryMore: [
    [sale, 'PropertyTypeAll Pieces Rooms Surface DpeDate Dpe Ges FeeSchedule'],
    [{ ...rent, type: 'lending' }, 'PropertyTypeAll Furnished Pieces Rooms Surface Roomates DpeDate Dpe Ges'],
    [{ ...rent, flag: 'TENANT_MATCHING_MVP' }, 'PropertyTypeAll RentalContractType RentalAvailabilityDate Furnished Pieces Rooms Surface Roomates DpeDate Dpe Ges FeeSchedule'],
    [{ ...rent, flag: 'TENANT_MATCHING_MVP', ownerType: 'PRO' }, 'PropertyTypeAll Furnished Pieces Rooms Surface Roomates DpeDate Dpe Ges FeeSchedule'],
    [{ category: 'realestate__share', type: 'looking_for' }, 'PropertyTypeLiving Furnished Pieces Rooms Surface'],
    [rental, `Bedrooms SleepingPlaces ResidenceType PropertyTypeVacationsRentalsAll ${STAY}`],
    [{ ...rental, type: 'exchange' }, `Bedrooms SleepingPlaces PropertyTypeVacationsRentalsAll ${STAY}`],
    [{ category: 'vacations__guest_rooms' }, `Bedrooms SleepingPlaces ${STAY}`],
  ],
  adComplementaryVisibility: [
    [{ category: 'non_profit' }, 'Location Visibility Advantage'],
    [rental, 'VacationsLocation RegistrationNumber WideVisibility Advantage'],
    [network, 'Location WideVisibility Advantage BrellanNetwork'],
    [{ ...network, ownerType: 'ASSO' }, 'Location WideVisibility Advantage'],
    [{ ...network, type: 'looking_for' }, 'Location WideVisibility Advantage'],
  ],
  adContactDetails: [
    [{ ...sale, ownerType: 'PRO' }, 'Phone Canvassing'],
    [agency, 'Phone'],
    [{ ...agency, ownerType: 'ASSO' }, 'Phone Canvassing'],
    [{ ...rent, ownerType: undefined }, 'Phone Canvassing'],
    [{ ...rent, ownerType: 'PRO' }, 'Phone'],
    [{ ...sms, values: { isSecureBookingActivated: true } }, 'HostPhoneFieldWithSmsOption'],
    [{ ...sms, values: { isSecureBookingActivated: { isChecked: true } } }, 'HostPhoneFieldWithSmsOption'],
    [{ ...sms, values: { isSecureBookingActivated: { isChecked: false } } }, 'HostPhone'],
    [{ ...sms, type: 'exchange', values: { isSecureBookingActivated: true } }, 'HostPhone'],
    [{ ...rental, values: { isSecureBookingActivated: true } }, 'HostPhone'],
    [{ ...sms, country: 'CH' }, 'Phone'],
  ],
};

describe.each(Object.entries(CASES))('%s', (name, cases) => {
  test.each(cases)('of %j asks for %s', (given, expected) => {
    const { fields = [] } = stepsOf(given).find(({ stepName }) => stepName === name)!;
    const names = fields.map((field) => NAMES.get(field)).join(' ');
    expect(names).toBe(name === 'adDetails' ? `AdPicture Title ${expected}` : expected);
  });
});

test('only parents and new-build programmes have no steps', () => {
  startStore();
  const without = Object.values(CategoryEnum).filter((id) => !getAdCreationSchema({ category: id }));
  expect(without.join(' ')).toBe(
    'realestate realestate__sale__new vacations home service vehicles clothing hobbies event',
  );
  expect(getAdCreationSchema()).toBeNull();
});

test.each([
  ['week', undefined],
  ['day', 700],
] as const)(
  'with online booking, a price of 700 by the %s becomes %s by the night',
  (defaultPriceType, defaultPrice) => {
    const ad = { defaultPriceType, defaultPrice: 700 };
    const action = stepsOf(rental)[0].setDefaultValuesForStep!(creation.setFields, ad);
    const state = { ...ClassifiedCreationSlice.getInitialState(), item: ad };
    const { item } = action ? ClassifiedCreationSlice.reducer(state, action) : state;
    expect([item, !!action]).toEqual([{ defaultPriceType: 'day', defaultPrice }, defaultPriceType === 'week']);
  },
);
