/*
 * Checks which guards accept which values, so that no value passes for both a location and a
 * prediction, and then what the ads API is told about a place. The fixtures build on one another:
 * `named` has what a prediction needs, and `located` adds the coordinate that makes it a location.
 */
import {
  getAddressPartFromGoogleLocation,
  isGoogleLocation,
  isLocalLocation,
  isLocation,
  isLocationSelection,
  isQvlLocation,
  toNewClassifiedLocationResponse,
  type GoogleLocationValue,
} from './LocationValue';
import { isGooglePrediction, isPrediction, isQvlPrediction } from './Prediction';

/**
 * Zeros on purpose: the guards look for the coordinate object, not for its numbers.
 */
const coordinate = { latitude: 0, longitude: 0 };
const named = { id: '1', name: 'Lyon', infos: '' };
const located = { ...named, coordinate, radius: 0 };
/**
 * Keyed by name, so that a row can list the guards it expects, in the order they have here.
 */
const guards = {
  isLocation,
  isQvlLocation,
  isGoogleLocation,
  isLocalLocation,
  isPrediction,
  isQvlPrediction,
  isGooglePrediction,
  isLocationSelection,
};

// A selection needs a place with a coordinate and a name, and a radius that is a number: "10"
// fails. Its place may come without a provider. Null, undefined and plain text must fail every
// guard without throwing.
test.each([
  [{ ...located, provider: 'qvl' }, ['isLocation', 'isQvlLocation']],
  [{ ...located, provider: 'google' }, ['isLocation', 'isGoogleLocation']],
  [{ ...located, provider: 'local' }, ['isLocation', 'isLocalLocation']],
  [{ ...named, provider: 'qvl' }, ['isPrediction', 'isQvlPrediction']],
  [{ ...named, provider: 'google' }, ['isPrediction', 'isGooglePrediction']],
  [{ ...named, id: 1, provider: 'qvl' }, []],
  [{ locationValue: located, radius: 0 }, ['isLocationSelection']],
  [{ locationValue: located, radius: '10' }, []],
  [{ locationValue: named, radius: 10 }, []],
  [null, []],
  [undefined, []],
  ['Lyon', []],
])('%j passes %j', (value, passed) => {
  expect(Object.entries(guards).flatMap(([name, guard]) => (guard(value) ? [name] : []))).toEqual(passed);
});

// The second place holds an id in its own record, but under another provider, so it is not sent.
// `toEqual` treats the undefined `placeId` as absent.
test('only a place of Google tells the ads API its id', () => {
  const sent = { address: 'Lyon', ...coordinate };
  const google = { ...located, provider: 'google', rawInfos: { place_id: 'ChIJ' } } as const;
  const ofAnAd = { ...located, provider: 'qvl', rawInfos: { ...coordinate, placeId: 'ChIJ' } } as const;
  expect(toNewClassifiedLocationResponse(google)).toEqual({ ...sent, placeId: 'ChIJ' });
  expect(toNewClassifiedLocationResponse(ofAnAd)).toEqual(sent);
});

// The record is optional for Google, so both readers must give undefined rather than throw.
test('a place of Google without its record has neither id nor address parts', () => {
  const ofAProfile: GoogleLocationValue = { ...located, provider: 'google' };
  expect(toNewClassifiedLocationResponse(ofAProfile).placeId).toBeUndefined();
  expect(getAddressPartFromGoogleLocation(ofAProfile, 'locality')).toBeUndefined();
});
