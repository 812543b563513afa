import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { isAndroid } from '@/core/flavour';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { MapModalProps } from '@/forms/location/MapModalProps';
import { NO_RADIUS_MODE, RADIUS_MODE } from '@/forms/location/radiusModes';
import type { MapHandle } from '@/platform/map/MapProps';
import { Circle, Outline } from '@/platform/map/mapShapes';
import { MapView } from '@/platform/map/MapView';
import type { Coordinate } from '@/platform/position/Coordinate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { useKeyboard } from '@/ui/hooks/useKeyboard';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { TargetViewPortal } from '@/ui/overlay/TargetViewPortal';
import { Unit } from '@/ui/slider/Unit';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { NothingFound } from '../../geocoding/GeocodingResult';
import { placeAt } from '../../geocoding/placeAt';
import type { LocationSearchTypes } from '../../model/LocationSearchTypes';
import { FocusType, type LocationSelection, type LocationValue } from '../../model/LocationValue';
import { INITIAL_REGION_FRANCE } from '../../model/mapDefaults';
import { formatAddress, outlineOf } from '../../model/pickedPlace';
import { AREA_PAINT } from '../map/AREA_PAINT';
import { PinMarker } from '../map/PinMarker';
import { t as searchT } from '../search/texts';
import { usePicks } from '../search/usePicks';
import { AnimatedRadiusBottomSheet, RADIUS_SHEET_HEIGHT } from './AnimatedRadiusBottomSheet';
import { AutoCompleteHeader } from './AutoCompleteHeader';
import type { RecentLocations } from './ownPlaces';
import { useMapAnimationEffect, useMinRadius, useSelectedLocation } from './selectionHooks';
import { suggestionViewT, t } from './texts';

const MAX_RADIUS = 300;
const RADIUS_STEPS = [1, 10];

/** What each mode makes of the place and the slider's value. The circle is the sum of the two radii that it gives. */
const SELECTION_BY_MODE: Record<RADIUS_MODE, (place: LocationValue, extra: number) => LocationSelection> = {
  UI_ONLY: (place, radius) => ({ locationValue: { ...place, radius: 0 }, radius }),
  LOCATION_ONLY: (locationValue) => ({ locationValue, radius: 0 }),
  MIXED: (locationValue, radius) => ({ locationValue, radius }),
};

function initialLocationOf(location?: LocationValue): LocationValue | undefined {
  const isWhole = location?.name && location.coordinate?.latitude != null && location.coordinate.longitude != null;
  return isWhole ? { ...location, focusType: FocusType.PREV_SEARCH } : undefined;
}

export interface DeprecatedMapModalProps extends MapModalProps<LocationValue, LocationSearchTypes> {
  recentLocations?: RecentLocations;
}

/** A place and its radius, chosen on a map. It fills its parent: a `LayerPortal`, which also hears the system's back. */
export function DeprecatedMapModal(props: DeprecatedMapModalProps) {
  const { value, onChange, goBackAction, provider, searchType: searchTypes, radiusPredefinedValues } = props;
  const { radiusMode = RADIUS_MODE.MIXED, zeroRadiusMode } = props;
  const hasSlider = radiusMode !== RADIUS_MODE.LOCATION_ONLY;
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const field = useRef<TextInput>(null);
  const [isMapReady, setIsMapReady] = useState(false);

  const initial = initialLocationOf(value?.locationValue);
  const [selected, select, isSelecting] = useSelectedLocation(initial);
  const [search, setSearch] = useState({ text: initial?.name ?? '', selected });
  if (search.selected !== selected) setSearch({ text: formatAddress(selected), selected });
  const picks = usePicks((failure) =>
    dispatch(ToastSlice.actions.pushError({ message: { text: suggestionViewT(`error.${failure}`) } })),
  );

  // A search around a mere point would find nothing.
  const minRadius = props.minRadius ?? (selected?.radius === 0 || selected?.provider === 'local' ? 1 : 0);
  const [extraRadius, setExtraRadius] = useMinRadius(hasSlider ? value?.radius : selected?.radius, minRadius);
  const selection = selected && SELECTION_BY_MODE[radiusMode](selected, extraRadius);
  const circleMetres = selection ? (selection.locationValue.radius + selection.radius) * 1000 : 0;
  const outline = zeroRadiusMode === NO_RADIUS_MODE.GEO_JSON && extraRadius === 0 ? outlineOf(selected) : undefined;
  useMapAnimationEffect(
    selected && outline ? selected.radius * 1000 : circleMetres,
    map,
    selected?.coordinate,
    isMapReady,
  );

  // Android's back button puts the keyboard away, and leaves the focus in the field.
  useKeyboard(
    () => {},
    () => isAndroid() && field.current?.blur(),
  );

  async function selectAt(coordinate: Coordinate) {
    field.current?.blur();
    const isAtSea = (error: Error) => error instanceof NothingFound;
    const place = await picks.resolve(placeAt(coordinate, { provider, searchTypes }), isAtSea);
    if (place) await select({ ...place, focusType: FocusType.CLICKED });
  }

  function submit(answer?: LocationSelection) {
    onChange(answer);
    goBackAction();
  }

  const button = search.text ? (
    <Pill
      text={t('defaultaddressplaceholder')}
      label={TOUCH.FULLSCREEN_APPLY_LOCATION}
      isLoading={picks.isPicking || isSelecting}
      onPress={() => submit(selection)}
    />
  ) : (
    initial && <Pill text={t('erase')} label={TOUCH.RESET_LOCATION_FILTER} onPress={() => submit()} />
  );
  const coveredEdges = {
    top: insets.top + DEFAULT_HEADER_HEIGHT,
    bottom: insets.bottom + (hasSlider ? RADIUS_SHEET_HEIGHT + METRICS.SCALED.SPACING_32 : 0),
  };

  return (
    <View style={styles.picker}>
      <FocusedStatusBar />
      <MapView
        ref={map}
        aria-label={searchT('map')}
        style={StyleSheet.absoluteFill}
        initialRegion={INITIAL_REGION_FRANCE}
        mapPadding={{ ...coveredEdges, left: 0, right: 0 }}
        onMapReady={() => setIsMapReady(true)}
        onPress={selectAt}
      >
        {outline && <Outline geometry={outline} {...AREA_PAINT} />}
        {selected && !outline && <Circle center={selected.coordinate} radius={circleMetres} {...AREA_PAINT} />}
        {selected && <PinMarker coordinate={selected.coordinate} />}
      </MapView>

      <View style={styles.toastRoom}>
        <TargetViewPortal />
      </View>
      {hasSlider ? (
        <AnimatedRadiusBottomSheet
          isVisible={!!selected && !!search.text}
          marginMin={0}
          marginMax={0}
          unit={Unit.Radius}
          values={[extraRadius]}
          onChanged={([radius]) => setExtraRadius(radius)}
          shouldHavePlusSign={false}
          {...(radiusPredefinedValues
            ? { predefinedValues: radiusPredefinedValues }
            : { range: [minRadius, MAX_RADIUS], step: RADIUS_STEPS })}
          radiusText={props.radiusText}
          resetRadiusText={props.resetRadiusText}
          resetRadiusAction={() => setExtraRadius(0)}
        >
          {button}
        </AnimatedRadiusBottomSheet>
      ) : (
        <View style={[styles.permeable, { paddingBottom: insets.bottom }]}>{button}</View>
      )}

      <AutoCompleteHeader
        {...{ provider, searchTypes, picks }}
        context={props.autoCompleteRecentLocationType}
        recentLocations={props.recentLocations}
        fieldRef={field}
        formattedAddress={search.text}
        onFormattedAddressChange={(text) => setSearch({ text, selected })}
        // A copy, so that picking the same place again brings its name and the map back.
        setSelectedLocationInfo={(place) => select({ ...place, coordinate: { ...place.coordinate } })}
        onNavigateBack={goBackAction}
      />
    </View>
  );
}

function Pill({
  text,
  isLoading,
  ...touchable
}: {
  text: string;
  label: string;
  isLoading?: boolean;
  onPress(): void;
}) {
  return (
    <TrackedTouchableOpacity {...touchable} disabled={isLoading} activeOpacity={0.8} style={styles.pill}>
      {isLoading && <ActivityIndicator color={COLORS.WHITE} />}
      <Text fontWeight={600} style={styles.pillText}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.GREY_1 },
  toastRoom: { flex: 1, pointerEvents: 'none' },
  permeable: { pointerEvents: 'box-none' },
  pill: {
    alignSelf: 'center',
    marginBottom: METRICS.SPACING_24,
    paddingVertical: METRICS.SPACING_12,
    paddingHorizontal: METRICS.SPACING_24,
    borderRadius: METRICS.GRID_24,
    backgroundColor: COLORS.BRAND,
    boxShadow: SHADOWS[3],
  },
  pillText: { lineHeight: 24, textAlign: 'center', color: COLORS.WHITE },
});
