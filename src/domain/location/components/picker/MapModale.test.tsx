/*
 * Tests the place picker as a whole page, from presses and typing to what `onChange` and `onError`
 * receive. The geocoder's two requests are mocked where a test searches. `open` shows the page and
 * returns the two spies, `type` fills the field, and `search` also hands out the means to answer
 * each request for details. A test can thus let the answers arrive in an order of its choosing.
 * Buttons and messages are found by their French texts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { logger } from '@/core/logger';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { qvlPlace } from '@test/places';
import { renderScreen } from '@test/renderScreen';
import type { GeocodingResult } from '../../geocoding/GeocodingResult';
import { GeolocationServiceQVLLocation as geocoder } from '../../geocoding/GeolocationServiceQVLLocation';
import type { QvlLocationValue } from '../../model/LocationValue';
import { MapModale } from './MapModale';

// The delay before a search passes only when `type` moves the clock.
jest.useFakeTimers();

type Props = Partial<ComponentProps<typeof MapModale>>;

const lyon = qvlPlace('Lyon');
const lille = qvlPlace('Lille');
/**
 * A region, for which validating gives a radius of 0.
 */
const brittany = qvlPlace('Bretagne', { type: 'state' });
/**
 * `getByRole` throws unless exactly one button matches, so each press also checks that the button
 * is there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * `props` is spread last, so a test can replace any default, the spies included. The flag for the
 * search map is on unless a case turns it off.
 */
async function open(props: Props, hasSearchMap = true) {
  const told = { onChange: jest.fn(), onError: jest.fn() };
  const Page = () => <MapModale searchedCategory={undefined} onNavigateBack={() => {}} {...told} {...props} />;
  const featureId = NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY;
  await renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: Page }) } },
    given: [FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: hasSearchMap })],
  });
  return told;
}

/**
 * Waits exactly the `debounceDelay` of `MapBody`. The asynchronous `act` lets the mocked answer
 * arrive and render before the test goes on.
 */
async function type(text: string) {
  fireEvent.changeText(screen.getByLabelText('Rechercher'), text);
  await act(() => jest.advanceTimersByTimeAsync(300));
}

/** Types, and gives the way to end the request for the details of each place that is then picked. */
async function search() {
  // Filled in the order of the requests: `details[0]` answers the first pick, `details[1]` the
  // second.
  const details: ((result: GeocodingResult<QvlLocationValue>) => void)[] = [];
  // The suggestions go without a coordinate; the complete place comes with the answer to the
  // request for details.
  const value = [lyon, lille].map((place) => ({ ...place, coordinate: undefined }));
  jest.spyOn(geocoder, 'autoComplete').mockResolvedValue({ ok: true, value });
  jest.spyOn(geocoder, 'getLocationDetails').mockImplementation(() => new Promise((end) => details.push(end)));
  await type('L');
  return details;
}

// Each row holds a name, the props laid over Lyon with 30 km, the state of the map flag, and the
// radius expected in `onChange`.
test.each<[string, Props, boolean, number]>([
  ['a town keeps its radius', {}, true, 30],
  ['a radius of 0 isn’t the default', { value: { locationValue: lyon, radius: 0 }, defaultRadius: 10 }, true, 0],
  ['a region has none', { value: { locationValue: brittany, radius: 30 } }, true, 0],
  ['the caller wants none', { enableRadius: false }, true, 0],
  ['rentals on the map have none', { searchedCategory: 'vacations__rentals' }, true, 0],
  ['rentals without the map have one', { searchedCategory: 'vacations__rentals' }, false, 30],
])('validating: %s', async (_, given, hasSearchMap, radius) => {
  // A `value` in `given` replaces the whole default. In the second case the radius is 0 and
  // `defaultRadius` 10: `??` in `MapHost` passes over null and undefined only, so 0 is kept.
  const props = { value: { locationValue: lyon, radius: 30 }, ...given };
  const { onChange } = await open(props, hasSearchMap);
  press('Valider la localisation');
  expect(onChange.mock.calls).toEqual([[{ ...props.value, radius }]]);
});

test('a recent region returns with its radius as it was stored', async () => {
  const recent = { locationValue: brittany, radius: 30 };
  const { onChange } = await open({ recentLocationSearchList: [recent], isEverywhereOptionEnable: false });
  expect(screen.queryByText('Partout')).toBeNull();
  press(/^Bretagne - 30 km/);
  // Validating a selected region would give 0. A recent selection is handed over as it is, so its
  // 30 remains.
  expect(onChange.mock.calls).toEqual([[recent]]);
});

test('a text that names no place says so, also to a member who has recent ones', async () => {
  jest.spyOn(geocoder, 'autoComplete').mockResolvedValue({ ok: true, value: [] });
  await open({ recentLocationSearchList: [{ locationValue: lyon, radius: 0 }] });
  await type('zz');
  screen.getByText('Aucun résultat pour “zz”');
  // Recent places belong to the empty field and have to disappear once something is typed.
  expect(screen.queryByText('Lyon')).toBeNull();
});

test('a place without a name opens on the lists, from which it can be cleared', async () => {
  // With neither name nor infos the address is empty, so `MapHost` starts without a selection and
  // the lists are shown.
  const { onChange } = await open({ value: { locationValue: { ...lyon, name: '', infos: '' }, radius: 0 } });
  press('Partout');
  expect(onChange.mock.calls).toEqual([[undefined]]);
});

test('the last pick wins, and starts at the default radius', async () => {
  const { onChange } = await open({ defaultRadius: 10 });
  const details = await search();
  // Three presses make two requests, as the second one on Lille comes while the first is still
  // running.
  [/^Lyon/, /^Lille/, /^Lille/].forEach(press);
  expect(details).toHaveLength(2);
  await act(async () => details[1]({ ok: true, value: lille }));
  // Lyon's answer arrives last although it was asked for first; it has been overtaken and must not
  // replace Lille.
  await act(async () => details[0]({ ok: true, value: lyon }));
  press('Valider la localisation');
  expect(onChange.mock.calls).toEqual([[{ locationValue: lille, radius: 10 }]]);
});

test('the former place isn’t taken while the picked one is on its way', async () => {
  const { onChange } = await open({ value: { locationValue: lyon, radius: 0 } });
  const details = await search();
  press(/^Lille/);
  press('Valider la localisation');
  // Lyon is still the selection at this point, and the button holds it back as long as a pick is
  // running.
  expect(onChange).not.toHaveBeenCalled();
  await act(async () => details[0]({ ok: true, value: lille }));
  press('Valider la localisation');
  expect(onChange.mock.calls).toEqual([[{ locationValue: lille, radius: 0 }]]);
});

test('details that fail are told, and leave the text and the suggestions', async () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  const { onError } = await open({});
  const details = await search();
  press(/^Lyon/);
  await act(async () => details[0]({ ok: false, error: new Error('Network Error') }));
  expect(onError.mock.calls).toEqual([['Une erreur est survenue']]);
  screen.getByDisplayValue('L');
  press(/^Lyon/);
  // A second request shows that the failure has freed the row for another press.
  expect(details).toHaveLength(2);
});
