/*
 * Reads the address of a search page into typed query parameters. `splitAddress` separates the raw
 * parameters from the last part of the path, `parametersOf` converts them by kind of filter, and
 * `placeOf` reads what describes the place. `readSearchLink` lays these over the raw parameters in
 * that order and omits whatever ended up without a value.
 */
import { getCategoryIdFromSeoFriendlyId } from '@/domain/classified/model/categories/categorySlugs';
import { ClassifiedSearchFiltersConfigHelper } from '../filters/ClassifiedSearchFiltersConfigHelper';
import { createExhaustiveFilterGetter } from '../filters/createExhaustiveFilterGetter';
import type { ClassifiedSearchFiltersConfig } from '../filters/FilterConfig';
import { omitAbsent, type SearchQuery } from '../query/SearchQuery';

type Value = string | string[] | undefined;

interface Link {
  query: Record<string, Value>;
  lastSegment: string;
}

function splitAddress(address: string): Link {
  // Each part of the pattern may be empty, so it matches any text and the assertion holds.
  // `/ui/results?type=offering#top` gives the path `/ui/results` and the search `type=offering`.
  const [, path, search = ''] = /^([^?#]*)(?:\?([^#]*))?/.exec(address)!;
  const values = new Map<string, string[]>();
  new URLSearchParams(search).forEach((value, key) => values.set(key, [...(values.get(key) ?? []), value]));
  // `language[]=en&language[]=fr` becomes a list under `language`, whereas a single
  // `language[]=en` becomes plain text. The readers below therefore have to accept both.
  const entries = [...values].map(([key, all]) => [key.replace(/\[\]$/, ''), all.length > 1 ? all : all[0]]);
  // Without a slash, `lastIndexOf` gives -1 and the whole path is taken. A path that ends in a
  // slash gives empty text.
  return { query: Object.fromEntries(entries), lastSegment: path.slice(path.lastIndexOf('/') + 1) };
}

/** Of a list, its first member. */
function numberOf(value: Value) {
  // `['4', '5']` turns into the text "4,5", of which `parseFloat` reads 4. A missing value reads
  // as NaN and so becomes undefined.
  const number = parseFloat(String(value));
  return Number.isFinite(number) ? number : undefined;
}

const textOf = (value: Value) => (typeof value === 'string' && value ? value : undefined);

/**
 * Empty choices vanish, because `flatMap` flattens the empty array away: "en, fr," gives `['en',
 * 'fr']`.
 */
const choicesOf = (value: Value) =>
  typeof value === 'string' ? value.split(',').flatMap((choice) => choice.trim() || []) : value;

/**
 * An absent or empty switch is undefined and sets nothing, while "0" or "false" is an explicit
 * false.
 */
const switchOf = (value: Value) => (value ? value === '1' || value === 'true' : undefined);

const listOf = <Item>(value?: Item | Item[]) => (value === undefined || value === '' ? undefined : [value].flat());

/**
 * Every name gets a key, even for an unreadable value. That undefined overwrites the raw text in
 * `readSearchLink`, so "abc" for a number is dropped instead of passing through.
 */
const readParameters = ({ query }: Link, valueOf: (value: Value) => unknown, ...names: string[]): SearchQuery =>
  Object.fromEntries(names.map((name) => [name, valueOf(query[name])]));

/**
 * Returning no key leaves the raw parameter of the link in place.
 */
const leaveUnchanged = () => ({});

const parametersOf = createExhaustiveFilterGetter<Link, SearchQuery>({
  select: leaveUnchanged,
  string: leaveUnchanged,
  date_range: leaveUnchanged,
  number: (filter, link) => readParameters(link, numberOf, filter.queryParameterName),
  int_range: (filter, link) =>
    readParameters(link, numberOf, filter.minQueryParameterName, filter.maxQueryParameterName),
  multi_select: (filter, link) => readParameters(link, choicesOf, filter.queryParameterName),
  toggle: (filter, link) => readParameters(link, switchOf, filter.queryParameterName),
  // Ids end up as lists even when the link has one: "ChIJabc" becomes `['ChIJabc']`. Platform ids
  // are numbers, so "1003" becomes `[1003]`, and of several only the first is kept.
  location: (filter, link) => ({
    ...readParameters(link, listOf, filter.exactGoogleLocationQueryParameterName),
    ...readParameters(link, (ids) => listOf(numberOf(ids)), filter.exactQvlLocationQueryParameterName),
    ...readParameters(link, numberOf, filter.latitudeQueryParameterName, filter.longitudeQueryParameterName),
    ...readParameters(link, numberOf, filter.radiusQueryParameterName),
  }),
  category(filter, { query, lastSegment }) {
    // The explicit parameter goes before the path, whose last part is tried as an id and then as a
    // readable name. The first that the configuration knows wins; if none is known, the parameter
    // is dropped.
    const named = [textOf(query[filter.queryParameterName]), lastSegment, getCategoryIdFromSeoFriendlyId(lastSegment)];
    const id = named.find((one) => ClassifiedSearchFiltersConfigHelper.getCategoryInfoById(one, [filter]));
    return { [filter.queryParameterName]: id };
  },
});

function placeOf(link: Link): SearchQuery {
  const { location_id: id, googlePlaceIds } = link.query;
  // A numeric id such as "1003" becomes a number, another stays text, and without either the first
  // Google id stands in.
  return {
    location_id: numberOf(id) ?? textOf(id) ?? listOf(googlePlaceIds)?.[0],
    ...readParameters(link, textOf, 'location_name', 'location_display_name', 'location_type', 'locationDisplayName'),
    ...readParameters(link, textOf, 'country', 'postcode', 'state'),
    ...readParameters(link, numberOf, 'location_radius', 'locationBaseRadius'),
    ...readParameters(link, textOf, 'latitudeMin', 'latitudeMax', 'longitudeMin', 'longitudeMax'),
  };
}

/** The parameters of a search page of the web site, whole or from its path on. What can't be read is left out. */
export function readSearchLink(address: string, { filters }: ClassifiedSearchFiltersConfig): SearchQuery {
  const link = splitAddress(address);
  const configured = filters.map((filter) => parametersOf(filter, link));
  return omitAbsent(Object.assign({ ...link.query }, ...configured, placeOf(link)));
}
