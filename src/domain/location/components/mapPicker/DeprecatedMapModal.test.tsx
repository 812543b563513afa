import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { pressButton } from '@test/gestures';
import { mapCommands } from '@test/mapView';
import { googlePlace, qvlPlace } from '@test/places';
import { renderScreen } from '@test/renderScreen';
import { GeolocationServiceQVLLocation as geocoder } from '../../geocoding/GeolocationServiceQVLLocation';
import { getDeltas } from '../../model/geometry';
import { FocusType, type LocationValue } from '../../model/LocationValue';
import type { PlaceInfos } from '../../model/PlaceInfos';
import { DeprecatedMapModal, type DeprecatedMapModalProps } from './DeprecatedMapModal';

jest.useFakeTimers();

type Props = Partial<DeprecatedMapModalProps>;

const lyon = qvlPlace('Lyon');
const APPLY = 'Valider cette localisation';
const ERASE = 'Effacer la localisation';
const field = () => screen.getByLabelText('Rechercher');
const tap = () =>
  act(async () =>
    fireEvent(screen.getByTestId('map-surface'), 'press', { nativeEvent: { coordinate: lyon.coordinate } }),
  );

async function open(props: Props) {
  const told = { onChange: jest.fn(), goBackAction: jest.fn() };
  const Page = () => <DeprecatedMapModal {...told} {...props} />;
  await renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: Page }) } },
    given: [CurrentUserSlice.actions.updateProfile({ city: 'Paris', zip: '75011', latitude: 48.86, longitude: 2.38 })],
  });
  return told;
}

test.each([
  ['UI_ONLY', 20, 0, 20],
  ['LOCATION_ONLY', 8, 8, 0],
  [undefined, 28, 8, 20],
] as const)('in the mode %s the circle is %d km', async (radiusMode, km, ownRadius, radius) => {
  const { onChange, goBackAction } = await open({ radiusMode, value: { locationValue: lyon, radius: 20 } });
  expect(screen.getByTestId('map-circle').props.radius).toBe(km * 1000);
  const region = { ...lyon.coordinate, ...getDeltas(lyon.coordinate, km * 1500) };
  expect(mapCommands.animateToRegion).toHaveBeenLastCalledWith(region, 800);
  expect(!!screen.queryByText('Dans un rayon de')).toBe(radiusMode !== 'LOCATION_ONLY');

  await pressButton(APPLY);
  const locationValue = { ...lyon, radius: ownRadius, focusType: FocusType.PREV_SEARCH };
  expect(onChange.mock.calls).toEqual([[{ locationValue, radius }]]);

  await pressButton('Effacer la recherche');
  expect(screen.queryByText('Dans un rayon de')).toBeNull();
  await pressButton(ERASE);
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  await pressButton('Retour');
  expect([onChange.mock.calls.length, goBackAction.mock.calls.length]).toEqual([2, 3]);
});

test('a place without a name is no place', async () => {
  await open({ value: { locationValue: { ...lyon, name: '' }, radius: 5 } });
  expect([screen.queryByTestId('pin'), screen.queryByText(ERASE), screen.queryByText(APPLY)]).toEqual([
    null,
    null,
    null,
  ]);
});

const area: Partial<PlaceInfos> = { geojson: { type: 'Polygon', coordinates: [] } };

test.each<[string, Partial<PlaceInfos>, Props, number, string]>([
  ['an area', area, {}, 0, 'map-outline'],
  ['an area with a radius', area, {}, 1, 'map-circle'],
  ['an area, unasked', area, { zeroRadiusMode: 'NONE' }, 0, 'map-circle'],
  ['an island', { ...area, type: 'island' }, {}, 0, 'map-circle'],
  ['a point', { geojson: { type: 'Point', coordinates: [] } }, {}, 0, 'map-circle'],
])('how %s is drawn', async (_, infos, props, radius, shape) => {
  await open({ zeroRadiusMode: 'GEO_JSON', value: { locationValue: qvlPlace('Ré', infos), radius }, ...props });
  expect(screen.getAllByTestId(/^map-(outline|circle)/).map(({ props }) => props.testID)).toEqual([shape]);
});

test('a tapped point gets a kilometre; the outline of an earlier tap doesn’t replace it', async () => {
  let complete!: (result: { ok: true; value: typeof lyon }) => void;
  jest.spyOn(geocoder, 'getLocationDetails').mockReturnValue(new Promise((end) => (complete = end)));
  jest
    .spyOn(geocoder, 'retrieveMarkerDataFromCoordinate')
    .mockResolvedValueOnce({ ok: true, value: qvlPlace('Rhône', { osmType: 'relation' }) })
    .mockResolvedValueOnce({ ok: true, value: { ...lyon, radius: 0 } });
  const { onChange } = await open({});
  await tap();
  await tap();
  await act(async () => complete({ ok: true, value: qvlPlace('Rhône', area) }));

  screen.getByDisplayValue('Lyon, France');
  await pressButton(APPLY);
  expect(onChange).toHaveBeenCalledWith({
    locationValue: { ...lyon, radius: 0, focusType: FocusType.CLICKED },
    radius: 1,
  });
});

test('the former place isn’t taken while the outline of the next is on its way', async () => {
  let complete!: (result: { ok: true; value: typeof lyon }) => void;
  jest.spyOn(geocoder, 'getLocationDetails').mockReturnValue(new Promise((end) => (complete = end)));
  const value = qvlPlace('Savoie', { osmType: 'relation' });
  jest.spyOn(geocoder, 'retrieveMarkerDataFromCoordinate').mockResolvedValue({ ok: true, value });
  const { onChange } = await open({ value: { locationValue: lyon, radius: 0 } });
  await tap();
  await pressButton(APPLY);
  expect(onChange).not.toHaveBeenCalled();
  await act(async () => complete({ ok: true, value: qvlPlace('Savoie', area) }));
  await pressButton(APPLY);
  expect(onChange.mock.calls[0][0].locationValue.name).toBe('Savoie');
});

describe('the list under the field', () => {
  const list: LocationValue[] = [
    googlePlace('Genève'),
    ...['Lyon', 'Lille', 'Nice', 'Nantes'].map((name) => qvlPlace(name)),
  ];
  const recents = () => screen.queryAllByLabelText(/^Supprimer/).map(({ props }) => props.accessibilityLabel.slice(10));

  test.each([
    [undefined, true, 1],
    ['SEARCH', true, 0],
    ['PRO_EDITION', false, 0],
  ] as const)('in the context %s', async (autoCompleteRecentLocationType, hasOwnPlaces, saves) => {
    const recentLocations = { list, onSave: jest.fn(), onDelete: jest.fn() };
    await open({ provider: 'qvl', autoCompleteRecentLocationType, recentLocations });
    fireEvent(field(), 'focus');
    screen.getByText('Utiliser ma localisation');
    expect(!!screen.queryByText('Paris, 75011')).toBe(hasOwnPlaces);
    expect(recents()).toEqual(hasOwnPlaces ? ['Lyon', 'Lille', 'Nice'] : []);
    if (!hasOwnPlaces) return;

    fireEvent.changeText(field(), 'N');
    expect(recents()).toEqual(['Nice', 'Nantes']);
    await pressButton(/^Nantes/);
    screen.getByDisplayValue('Nantes, France');
    expect(recentLocations.onSave).toHaveBeenCalledTimes(saves);
  });

  test('says so when no place has the typed name, also below one’s own places', async () => {
    jest.spyOn(geocoder, 'autoComplete').mockResolvedValue({ ok: true, value: [] });
    await open({ provider: 'qvl' });
    fireEvent(field(), 'focus');
    fireEvent.changeText(field(), 'zz');
    expect(screen.queryByText('Aucune suggestion')).toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(600));
    screen.getByText('Paris, 75011');
    screen.getByText('Aucune suggestion');
  });
});
