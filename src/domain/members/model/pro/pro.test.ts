/*
 * Takes professional profiles from the service's flat answer to the app's form and back, and
 * checks what each direction keeps, drops or derives. `normalizeProProfile` splits the phone
 * number and nests the place, and `toProProfileResponse` undoes both. The remaining tests cover
 * the visibility switch, the renewal date and the ad volume of a plan.
 */
import { mergeStateDeepRight } from '@/core/merge';
import { computeRenewalDate, getPlanExtraInformations } from './plans';
import { getVisibilityProSearchFromFormData, type ProProfileLocation } from './ProProfile';
import { normalizeProProfile, toProProfileResponse, type ProProfileResponse } from './ProProfileResponse';

const place = { address: '8 cours Vitton, Lyon', latitude: 45.77, longitude: 4.85, placeId: 'g1', radius: 20 };
const answer: ProProfileResponse = {
  id: 'p',
  legalName: 'Lefèvre SARL',
  activeSubscriptionId: 's',
  phoneNumber: '+33639981234',
  location: { ...place, provider: 'locationiq', postalCode: '69006', city: 'Lyon' },
};

test('a profile is written back as it came, less what the service derives', () => {
  // A field that the types don't know must survive both directions, hence the cast.
  const profile = normalizeProProfile({ ...answer, unheardOf: 1 } as ProProfileResponse);
  expect(profile).toMatchObject({
    phoneNumber: { countryCode: '+33', number: '639981234' },
    location: { radius: 20, city: 'Lyon', postalCode: '69006', locationValue: { id: 'g1', radius: 0 } },
  });
  // The postal code and city are gone, and the provider comes back as "google" although the answer
  // said "locationiq".
  expect(toProProfileResponse(profile)).toEqual({
    ...answer,
    unheardOf: 1,
    location: { ...place, provider: 'google' },
  });
});

test('what was erased stays so when the saved profile is merged over the held one', () => {
  // Normalizing turns a null name into '' and a missing phone number into empty parts, so the
  // merge has values to write over the held ones.
  const saved = mergeStateDeepRight(normalizeProProfile(answer), normalizeProProfile({ id: 'p', legalName: null }));
  expect(saved).toEqual({ id: 'p', legalName: '', phoneNumber: { countryCode: '', number: '' } });
  expect(toProProfileResponse(saved)).toEqual({ id: 'p', legalName: '' });
});

test.each([{ address: '' }, { latitude: 0 }, { longitude: undefined }, { placeId: undefined }])(
  'a location with %p is none',
  (gap) => expect(normalizeProProfile({ location: { ...place, ...gap } }).location).toBeUndefined(),
);

// The radius sent is the sum of both: 20 around the place and 5 of its own make 25. Without a name
// there is no location to send.
test.each([
  ['Lyon', { address: 'Lyon', latitude: 45.7, longitude: 4.8, placeId: '1003', radius: 25, provider: 'locationiq' }],
  ['', undefined],
])('a picked place named %j is sent with both radii', (name, sent) => {
  const coordinate = { latitude: 45.7, longitude: 4.8 };
  const location: ProProfileLocation = {
    radius: 20,
    locationValue: { provider: 'local', id: '1003', name, infos: '', radius: 5, coordinate },
  };
  expect(toProProfileResponse({ location }).location).toEqual(sent);
});

test('an untouched switch keeps the visibility', () => {
  const values = [true, false, 'denied', undefined] as const;
  expect(values.map(getVisibilityProSearchFromFormData)).toEqual(['visible', 'hidden', 'denied', undefined]);
});

// Months count from 0, so 2 is March. The anniversary itself already gives the next year, whereas
// the day before it still gives the current one.
test.each([
  [new Date(2022, 2, 11), 2023],
  [new Date(2024, 2, 10), 2025],
  [new Date(2025, 2, 9), 2025],
])('on %p a subscription of 10 March 2022 renews in %i', (now, year) => {
  jest.useFakeTimers({ now });
  expect(computeRenewalDate(new Date(2022, 2, 10))).toEqual(new Date(year, 2, 10));
});

test('only the fixed plans have a volume of ads', () => {
  const ids = ['2021-11-monthly-5880', '2023-02-monthly-14280', '2023-03-monthly-23880', 'unknown'];
  const plans = ids.map((id) => getPlanExtraInformations(`professional-profile__realestate--${id}`));
  // `plan &&` tells an unknown plan, left undefined, from a known one without a volume, shown as
  // 'none'.
  expect(plans.map((plan) => plan && (plan.adVolume ?? 'none'))).toEqual([10, 30, 'none', undefined]);
});
