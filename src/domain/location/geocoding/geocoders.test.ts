/*
 * Runs the three geocoders against a sandbox that answers their HTTP requests and records them.
 * Most tests check both sides: the value a caller gets, unwrapped by `valueOf` or `failureOf`, and
 * the request that went out, often read with `lastQuery`. Suggestions from one call are passed on
 * to the next, as a picker would do. The last tests give the same faults to all three geocoders,
 * which must fail with a reason instead of throwing.
 */
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { SEARCH_TYPES } from '../model/LocationSearchTypes';
import { searchOsmTags, type LocationType } from '../model/LocationType';
import { getAddressPartFromGoogleLocation } from '../model/LocationValue';
import type { GeocodingResult } from './GeocodingResult';
import { GeolocationServiceGoogle as google } from './GeolocationServiceGoogle';
import { GeolocationServiceLocationIQ as locationIQ } from './GeolocationServiceLocationIQ';
import { GeolocationServiceQVLLocation as platform } from './GeolocationServiceQVLLocation';

const sandbox = withSandbox();
const nearLyon = { latitude: 45.78, longitude: 4.84 };
/**
 * A point in the middle of the Atlantic, for a search that finds nothing.
 */
const atSea = { latitude: 40, longitude: -40 };
/**
 * What `searchOsmTags` becomes in a query. The platform and LocationIQ must both send this very
 * text, order included.
 */
const TAGS =
  'place:city,place:country,place:village,place:town,place:island,place:suburb,place:state,boundary:administrative,place:county';

let store: ReturnType<typeof startStore>['store'];
// Language is set back each time because one test switches to English, and the names and queries
// expected elsewhere are French.
beforeEach(async () => {
  ({ store } = startStore({ sandbox }));
  await changeLanguage('fr');
});

/**
 * Rethrows the geocoder's own error, so a test that fails shows the cause rather than a missing
 * value.
 */
async function valueOf<Value>(request: Promise<GeocodingResult<Value>>) {
  const result = await request;
  if (!result.ok) throw result.error;
  return result.value;
}

/**
 * A success gives undefined, which can't match an expected message.
 */
const failureOf = (request: Promise<GeocodingResult<unknown>>) =>
  request.then((result) => (result.ok ? undefined : result.error.message));

/**
 * Values read back from a query are text, hence `'45.78'` for a latitude sent as a number.
 */
const lastQuery = async () => (await sandbox.requests()).at(-1)?.query;

describe('the platform’s geocoder', () => {
  // The parameters that go with every request to the platform. The origin depends on the device,
  // so any text will do.
  const always = { provider: 'locationiq', language: 'fr', appVersion: '1.2.3.45', appOrigin: expect.any(String) };

  test('suggests Lyon once, as an area, without its county and before its suburb', async () => {
    const suggestions = await valueOf(platform.autoComplete({ input: 'Lyo', types: searchOsmTags }));
    expect(await lastQuery()).toEqual({ ...always, q: 'Lyo', tag: TAGS });
    // The suburb is named by its postcode, with its town as subtitle. The comparison is exact, so
    // a second Lyon or a county would fail it.
    expect(suggestions.map(({ name, infos }) => [name, infos])).toEqual([
      ['Lyon', 'Auvergne-Rhône-Alpes, France'],
      ['Lyons-la-Forêt', 'Normandie, France'],
      ['69003', 'Lyon'],
    ]);
    // The id is the text of `osmId`, and `postCode` is the platform's `postalCode` renamed. The
    // radius isn't sent by the platform: `normalizePlaceInfos` works it out from the bounding box.
    expect(suggestions[0]).toMatchObject({
      id: '1003',
      provider: 'qvl',
      rawInfos: { osmId: 1003, latitude: 45.7699, radius: 8, class: 'place', address: { postCode: '69006' } },
    });
  });

  test('is told the language and the environment’s credentials, never the member', async () => {
    // The member is signed in first, so that a session token leaking into the request would show
    // up below.
    store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: 'the-session' }));
    await changeLanguage('en_GB');
    expect(await valueOf(platform.autoComplete({ input: 'suisse', types: [] }))).toMatchObject([
      { name: 'Switzerland' },
    ]);

    const [{ query, headers }] = await sandbox.requests('geocoding');
    // `en_GB` goes out as `en-GB`, and an empty list of types sends no `tag` at all.
    expect(query).toEqual({ ...always, q: 'suisse', language: 'en-GB' });
    // The second colon belongs to the password, since a user name in Basic authentication can't
    // hold one.
    expect(headers.authorization).toBe(`Basic ${btoa('staff:pass:word')}`);
    // Searching the headers as one text catches names as well as values, in either case.
    expect(JSON.stringify(headers)).not.toMatch(/the-session|device/i);
  });

  // Undefined options fall back to `enableGeoJson = true`. With false, both polygon parameters
  // must be gone, and the sandbox answers with a mere point.
  test.each([
    [undefined, 'Polygon', { 'extra[polygon_geojson]': '1', 'extra[polygon_threshold]': '100' }],
    [{ enableGeoJson: false }, 'Point', {}],
  ])('completes a suggestion: with %j its outline is a %s', async (options, type, polygon) => {
    const [{ rawInfos, id }] = await valueOf(platform.autoComplete({ input: 'finist' }));
    // The names and the point come from the suggestion; the answer adds only the outline, and the
    // radius of 3 is fixed.
    expect(await valueOf(platform.getLocationDetails(rawInfos, options))).toMatchObject({
      id,
      name: 'Finistère',
      infos: 'Bretagne, France',
      radius: 3,
      coordinate: { latitude: 48.2451, longitude: -4.0441 },
      rawInfos: { ...rawInfos, geojson: { type } },
    });
    expect(await lastQuery()).toEqual({ ...always, type: 'relation', ...polygon });
  });

  test('asks nothing about a place without id, and says so when it doesn’t know the type', async () => {
    // `nearLyon` has no `osmId`, so the method stops before any request, as the empty list proves.
    expect(await failureOf(platform.getLocationDetails(nearLyon))).toBe('Missing osmId');
    expect(await sandbox.requests()).toEqual([]);

    // `Not Found` is the title in the answer: without one the message would begin with `Status`.
    expect(await failureOf(platform.getLocationDetails({ ...nearLyon, osmId: 1003 }))).toBe('Not Found');
    // Spelled as the app sends it for a missing `osmType`.
    expect(await lastQuery()).toMatchObject({ type: 'unknwown' });
  });

  // The columns are the kind asked for, the zoom sent and the kind found. `village` is searched as
  // `city`, at 10. With no kind there is no zoom, and `house` can only come from the answer, as
  // `ZOOMS` doesn't have it.
  test.each<[LocationType | undefined, string | undefined, string]>([
    ['village', '10', 'city'],
    ['state', '5', 'state'],
    ['street', '16', 'street'],
    [undefined, undefined, 'house'],
  ])('looks for a %s at zoom %s, and keeps the point asked for', async (type, zoom, found) => {
    const location = await valueOf(platform.retrieveMarkerDataFromCoordinate(nearLyon, { type }));
    expect(location).toMatchObject({ radius: 0, coordinate: nearLyon, rawInfos: { type: found, radius: 0 } });
    // `toEqual` takes an undefined zoom for an absent one, so the last row checks that none was
    // sent.
    expect(await lastQuery()).toEqual({ ...always, latitude: '45.78', longitude: '4.84', 'extra[zoom]': zoom });
  });

  test('takes a place without kind for the kind asked for', async () => {
    // The answer has neither type nor id: the type falls back from `town` to `city`, and the id to
    // an empty text.
    await sandbox.fault({ path: 'reverse', body: { details: { name: 'Caluire' }, latitude: 45, longitude: 4 } });
    const location = await valueOf(platform.retrieveMarkerDataFromCoordinate(nearLyon, { type: 'town' }));
    expect(location).toMatchObject({ id: '', name: 'Caluire', infos: '', rawInfos: { type: 'city' } });
  });
});

describe('Google', () => {
  const proxied = '/maps-api-proxy/maps/api';
  // Without the search routes, the three kinds of autocompletion share one path.
  const plain = (base: string) => Array(3).fill(`${base}/place/autocomplete/json`);
  // In the order of the calls below: default, creation, precise creation. Only the first and last
  // have a route of their own.
  const routed = [
    '/maps-api-proxy/search-autocomplete/json',
    `${proxied}/place/autocomplete/json`,
    '/maps-api-proxy/search-precise-address-autocomplete/json',
  ];

  // The two flags act separately. The first decides the base of details and geocoding; the second
  // sends autocompletion through the proxy even when the first is off.
  test.each([
    [true, true, proxied, routed],
    [false, true, '/google/maps/api', routed],
    [true, false, proxied, plain(proxied)],
    [false, false, '/google/maps/api', plain('/google/maps/api')],
  ])('with the proxy %s and the search routes %s', async (hasProxy, hasRoutes, base, autocompletes) => {
    // Flags must be set before the first call, since they decide the path of each request.
    const set = (featureId: NewFeaturesEnum, value: boolean) =>
      store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }));
    set(NewFeaturesEnum.ENABLE_GOOGLE_MAP_QVL_PROXY, hasProxy);
    set(NewFeaturesEnum.SEARCH_CLASSIFIED__AUTOCOMPLETE_SEARCH_ROUTE, hasRoutes);

    const [street] = await valueOf(google.autoComplete({ input: 'vitton' }));
    await valueOf(google.autoComplete({ input: 'vitton', autoCompleteType: 'creation' }));
    await valueOf(google.autoComplete({ input: 'vitton', autoCompleteType: 'preciseCreation' }));
    await valueOf(google.getLocationDetails({ placeId: street.id, sessionToken: 'token' }, street));
    await valueOf(google.retrieveMarkerDataFromCoordinate(nearLyon));

    const requests = await sandbox.requests();
    expect(requests.map(({ path }) => path)).toEqual([
      ...autocompletes,
      `${base}/place/details/json`,
      `${base}/geocode/json`,
    ]);
    // Keeps the requests that carry credentials or a filter of types. Comparing with an empty list
    // shows the offending ones when it fails.
    expect(requests.filter(({ headers, query }) => headers.authorization || query.types || query.result_type)).toEqual(
      [],
    );
  });

  test('a completed suggestion keeps its names, and gains its point, extent and address', async () => {
    const session = { key: 'places-key', language: 'fr', sessiontoken: 'token' };
    // The empty type must be dropped, or the query would hold `street_address||route`.
    const types = ['street_address', '', 'route'];
    const [house] = await valueOf(google.autoComplete({ input: '27 tilleuls', sessionToken: 'token', types }));
    expect(await lastQuery()).toEqual({ ...session, input: '27 tilleuls', types: 'street_address|route' });

    const location = await valueOf(google.getLocationDetails({ placeId: house.id, sessionToken: 'token' }, house));
    // No name is among the fields asked for, so the names of the completed place have to come from
    // `house`.
    const fields = 'geometry,place_id,types,address_components';
    expect(await lastQuery()).toEqual({ ...session, place_id: house.id, fields });
    // `closeTo` compares to two decimals by default, so the point may differ by less than 0.005.
    expect(location).toMatchObject({
      id: house.id,
      name: '27 Rue des Tilleuls',
      infos: 'Lyon, France',
      provider: 'google',
      radius: 1,
      coordinate: { latitude: expect.closeTo(45.75), longitude: expect.closeTo(4.88) },
    });
    const parts = ['postal_code', 'locality', 'country'].map((type) =>
      getAddressPartFromGoogleLocation(location, type),
    );
    // The country comes back as its code, not as `France`.
    expect(parts).toEqual(['69003', 'Lyon', 'FR']);
  });

  test('a country has an empty subtitle, and its details go out without a session token too', async () => {
    // Mocked to keep the output quiet and to check the warning below.
    const warned = jest.spyOn(logger, 'warn').mockImplementation();
    const [italy] = await valueOf(google.autoComplete({ input: 'ital' }));
    expect(await valueOf(google.getLocationDetails({ placeId: italy.id }, italy))).toMatchObject({ infos: '' });
    // A missing token is sent as an empty one and logged, but doesn't stop the request.
    expect(await lastQuery()).toMatchObject({ sessiontoken: '' });
    expect(warned).toHaveBeenCalledWith('[Important]: No session token used for google map request !');
  });

  test('a point takes the name of its town and stays where it is', async () => {
    const location = await valueOf(
      google.retrieveMarkerDataFromCoordinate(nearLyon, { types: SEARCH_TYPES.filter.google }),
    );
    // The coordinate is the one asked for, not that of the town found.
    expect(location).toMatchObject({ name: '69006 Lyon, France', infos: '', radius: 0, coordinate: nearLyon });
    expect(location.id).toBe(location.rawInfos?.place_id);
    // The point is joined by a comma, latitude first, and the types by bars.
    expect(await lastQuery()).toEqual({
      key: 'places-key',
      language: 'fr',
      latlng: '45.78,4.84',
      result_type: 'political|postal_code|neighborhood|natural_feature',
    });
  });

  test('finding nothing is a failure', async () => {
    // A real suggestion is needed as second argument of the details call, so that only the id
    // `gone` is at fault.
    const [lyon] = await valueOf(google.autoComplete({ input: 'lyon' }));
    // Each method has its own message, which tells which of the calls failed.
    expect([
      await failureOf(google.retrieveMarkerDataFromCoordinate(atSea)),
      await failureOf(google.autoComplete({ input: 'zzz' })),
      await failureOf(google.getLocationDetails({ placeId: 'gone', sessionToken: 'token' }, lyon)),
    ]).toEqual(['Google Map marker error', 'Google map autocomplete error', 'Google map location Details error']);
  });
});

describe('LocationIQ', () => {
  const always = { key: '', format: 'json' };
  // Suggestions and details ask for the address and names; the reverse search doesn't, so its test
  // uses `always`.
  const detailed = { ...always, 'accept-language': 'fr', addressdetails: '1', namedetails: '1' };

  test('suggests what the platform does, and adds an outline to a place', async () => {
    const places = await valueOf(locationIQ.autoComplete({ input: 'Lyo' }));
    expect(await lastQuery()).toEqual({ ...detailed, q: 'Lyo', limit: '10', tag: TAGS, source: 'v3p2' });
    expect(places).toMatchObject([
      { name: 'Lyon', osmId: 1003, placeId: '321003', radius: 8, address: { postCode: '69006', countryCode: 'fr' } },
      { name: 'Lyons-la-Forêt' },
      { displayName: '69003 (Lyon)' },
    ]);

    const completed = await valueOf(locationIQ.getLocationDetails(places[0]));
    // An exact comparison: apart from the outline, the place must come back unchanged.
    expect(completed).toEqual({ ...places[0], geojson: expect.objectContaining({ type: 'Polygon' }) });
    const polygon = { polygon_geojson: '1', polygon_threshold: '0.1' };
    // The type goes out just as the place holds it, where the platform's geocoder converts it
    // first.
    expect(await lastQuery()).toEqual({ ...detailed, ...polygon, osmid: '1003', osmtype: 'relation' });
  });

  test('a caller’s parameters replace the fixed ones', async () => {
    const place = await valueOf(locationIQ.retrieveMarkerDataFromCoordinate(nearLyon, { zoom: 10, key: 'own' }));
    expect(place).toMatchObject({ name: 'Lyon', radius: 0 });
    // `own` has replaced the fixed key, and `zoom` is simply added.
    expect(await lastQuery()).toEqual({ ...always, lat: '45.78', lon: '4.84', zoom: '10', key: 'own' });
  });

  test('an error in the body is a failure, whatever the status', async () => {
    // The fault sets no status, so the `error` field alone has to make the call fail.
    await sandbox.fault({ path: 'search.php', body: { error: 'Rate Limited' } });
    expect(await failureOf(locationIQ.autoComplete({ input: 'Lyo' }))).toBe('Rate Limited');
  });
});

// The object in the last row has no `map`, so for the platform and LocationIQ the reason is the
// TypeError of `found.map`. A page of HTML fails while it is parsed, so its reason speaks of JSON
// and not of the 502.
test.each([
  ['a cut connection', { abort: true }, /socket hang up|Network/],
  ['a page in place of JSON', { status: 502, body: '<html>' }, /JSON/],
  ['an answer of another shape', { body: { status: 'OK' } }, /map/],
])('%s is a failure that tells why, for every geocoder', async (_, fault, reason) => {
  // With no `times`, the fault lasts for all three geocoders.
  await sandbox.fault({ path: '/', ...fault });
  for (const geocoder of [platform, google, locationIQ]) {
    expect(await failureOf(geocoder.autoComplete({ input: 'Lyo' }))).toMatch(reason);
  }
});
