/*
 * Imitates Google's geocoding, place details and autocompletion over the gazetteer. Each handler
 * is wrapped by `google`, which checks that a key is there and sends the body; the handler only
 * turns a query into an object with a status. `placesOf` narrows the places first, so entries
 * without a Google id never come back.
 */
import type { Context } from 'hono';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { gazetteer } from './gazetteer';
import { GOOGLE_TYPES, toGooglePlace, toGoogleSuggestion } from './googleForms';
import { matching, nearest } from './lookUp';

const MAX_SUGGESTIONS = 5;

/** `types` is a list such as "locality|route"; without it, all that Google knows. */
const placesOf = (types?: string) =>
  gazetteer.filter(
    ({ googleId, kind }) => googleId && (!types || types.split('|').some((type) => GOOGLE_TYPES[kind].includes(type))),
  );

/** Google answers 200 whatever happens: the outcome is in the body. */
const google = (answer: (query: Record<string, string | undefined>) => object) => (c: Context) =>
  c.json(c.req.query('key') ? answer(c.req.query()) : { status: 'REQUEST_DENIED' });

/**
 * A type fixed by the route overrides the one in the query. Empty input matches nothing and so
 * gives ZERO_RESULTS.
 */
const autocomplete = (onlyTypes?: string) =>
  google(({ input, types, language }) => {
    const found = matching(placesOf(onlyTypes ?? types), input).slice(0, MAX_SUGGESTIONS);
    const predictions = found.map((place) => toGoogleSuggestion(place, language));
    return { status: found.length ? 'OK' : 'ZERO_RESULTS', predictions };
  });

const geocode = google(({ latlng = '', result_type: types, language }) => {
  // Without `latlng` this gives 0 and undefined; no box holds such a point and its distances are
  // NaN, so `nearest` finds nothing.
  const [latitude, longitude] = latlng.split(',').map(Number);
  const allowed = placesOf(types);
  // The finest answer comes first: a point of France is near some town before it is in France.
  const local = allowed.filter(({ zip }) => zip);
  // The fallback serves requests whose `result_type` leaves no place with a postcode.
  const place = nearest(local.length ? local : allowed, { latitude, longitude });
  return place ? { status: 'OK', results: [toGooglePlace(place, language)] } : { status: 'ZERO_RESULTS', results: [] };
});

const details = google(({ place_id: id, fields, language }) => {
  const place = placesOf().find(({ googleId }) => googleId === id);
  if (!place) return { status: 'NOT_FOUND' };
  // `fields` picks top-level names: "place_id,geometry" keeps just these two, and no `fields`
  // keeps everything.
  const asked = Object.entries(toGooglePlace(place, language)).filter(
    ([name]) => !fields || fields.split(',').includes(name),
  );
  return { status: 'OK', result: Object.fromEntries(asked) };
});

export default sandboxModule(({ services }) => {
  for (const host of ['/google', '/maps-api-proxy']) {
    services.get(`${host}/maps/api/geocode/json`, geocode);
    services.get(`${host}/maps/api/place/details/json`, details);
    services.get(`${host}/maps/api/place/autocomplete/json`, autocomplete());
  }
  services.get('/maps-api-proxy/search-autocomplete/json', autocomplete());
  // Only houses and streets carry these types, so towns are never suggested here.
  services.get('/maps-api-proxy/search-precise-address-autocomplete/json', autocomplete('street_address|route'));
});
