import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect, useRef } from 'react';
import { Platform, Text } from 'react-native';
import { NavigationActions } from '@/navigation/actions';
import { routeInFront } from '@/navigation/routeInFront';
import { NestedStack } from '@/navigation/view/NestedStack';
import { mapCommands, markerCommands } from '@test/mapView';
import { renderScreen } from '@test/renderScreen';
import type { MapHandle } from './MapProps';
import { Marker } from './mapShapes';
import { MapView } from './MapView';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const coordinate = { latitude: 45.77, longitude: 4.85 };
const region = { ...coordinate, latitudeDelta: 1, longitudeDelta: 1 };

test('a move asked for before the map is ready is made once it is', () => {
  const callsBeforeReady: number[] = [];
  function Early({ map }: { map: { current: MapHandle | null } }) {
    useEffect(() => {
      map.current!.animateToRegion(region, 0);
      callsBeforeReady.push(mapCommands.animateToRegion.mock.calls.length);
    }, [map]);
    return null;
  }
  function Page() {
    const map = useRef<MapHandle>(null);
    return (
      <>
        <Early map={map} />
        <MapView ref={map} initialRegion={region} />
      </>
    );
  }
  render(<Page />);
  expect(callsBeforeReady).toEqual([0]);
  expect(mapCommands.animateToRegion.mock.calls).toEqual([[region, 0]]);
});

test('a map that Android makes anew goes where it was last sent, unless the member has moved it since', () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} initialRegion={region} />);
  const surface = screen.getByTestId('map-surface');
  const movesOfNewMap = () => {
    mapCommands.animateToRegion.mockClear();
    fireEvent(surface, 'mapReady');
    return mapCommands.animateToRegion.mock.calls;
  };

  map.current!.animateToRegion(region);
  fireEvent(surface, 'regionChangeComplete', region, { isGesture: false });
  expect(movesOfNewMap()).toEqual([[region, 500]]);
  fireEvent(surface, 'regionChangeComplete', { ...region, latitude: 44 }, { isGesture: true });
  expect(movesOfNewMap()).toEqual([]);
  map.current!.animateToRegion(region, 0);
  expect(movesOfNewMap()).toEqual([[region, 0]]);
});

test.each([
  ['android', 'HELP'],
  ['android', 'FORM_BUILDER_AD_CREATION_STEP'],
  ['ios', 'HELP'],
] as const)('%s: a map on %s that another screen has covered comes back where it was', async (system, route) => {
  jest.replaceProperty(Platform, 'OS', system);
  const blank = () => ({ default: () => null });
  const map = () => ({ default: () => <MapView initialRegion={region} /> });
  const { dispatch } = await renderScreen(route, {
    rows: {
      screens: { [route]: map, OPTIONS_MODAL: blank, ALL_SPONSORS: blank },
      hosts: { AD_CREATION_FLOW: () => ({ default: NestedStack }) },
    },
  });
  const surface = () => screen.queryByTestId('map-surface', { includeHiddenElements: true });
  const moved = { ...region, latitude: 44 };
  fireEvent(surface()!, 'regionChangeComplete', moved, { isGesture: true });

  async function cover(...routes: ('OPTIONS_MODAL' | 'ALL_SPONSORS')[]) {
    for (const routeName of routes) await dispatch(NavigationActions.navigate({ routeName } as never));
    expect(surface()).not.toBeNull();
    act(() => jest.advanceTimersByTime(1000));
    const isKept = !!surface();
    await dispatch(NavigationActions.back());
    expect(routeInFront()?.name).toBe(route);
    return [isKept, surface()!.props.initialRegion];
  }
  expect(await cover('OPTIONS_MODAL')).toEqual([true, region]);
  expect(await cover('OPTIONS_MODAL', 'ALL_SPONSORS')).toEqual(system === 'ios' ? [true, region] : [false, moved]);
});

test('a map that is given a region starts there', () => {
  const closer = { ...region, latitudeDelta: 0.1 };
  render(<MapView initialRegion={region} region={closer} />);
  expect(screen.getByTestId('map-surface').props.initialRegion).toEqual(closer);
});

test('a map that can’t tell its boundaries gives none', async () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} initialRegion={region} />);
  mapCommands.getMapBoundaries.mockRejectedValueOnce(new Error('Not laid out'));
  expect(await map.current!.getMapBoundaries()).toBeUndefined();
});

test('a tap on a marker is no tap on the map, however the system tells it', () => {
  const onPress = jest.fn();
  render(<MapView initialRegion={region} onPress={onPress} />);
  const surface = screen.getByTestId('map-surface');

  fireEvent(surface, 'press', { nativeEvent: { action: 'marker-press', coordinate } });
  fireEvent(surface, 'markerPress');
  jest.advanceTimersByTime(350);
  fireEvent(surface, 'press', { nativeEvent: { coordinate } });
  expect(onPress).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1000);
  fireEvent(surface, 'press', { nativeEvent: { coordinate } });
  expect(onPress.mock.calls).toEqual([[coordinate]]);
});

test('a marker stands on its anchor on Apple’s map, and Android draws it again when it changes', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const chip = (price: string) => (
    <Marker identifier="chip" coordinate={coordinate}>
      <Text>{price}</Text>
    </Marker>
  );
  render(chip('95 €'));
  fireEvent(screen.getByText('95 €'), 'layout', { nativeEvent: { layout: { width: 40, height: 30 } } });
  expect(screen.getByTestId('chip').props.centerOffset).toEqual({ x: 0, y: -15 });

  markerCommands.redraw.mockClear();
  screen.rerender(chip('80 €'));
  expect(markerCommands.redraw).toHaveBeenCalledTimes(1);
});

test('a place without coordinates has no map, where the library would throw', () => {
  render(<MapView initialRegion={{ ...region, latitude: NaN }} />);
  expect(screen.queryByTestId('map')).toBeNull();
});
