/*
 * Draws the rows that a list of places is made of: one that asks for the phone's position, and one
 * for a single place, be it stored or suggested. Neither row keeps state: the caller passes the
 * loading flag and the handlers, and decides what a press leads to. For a place, the type chooses
 * the icon and whether a cross for deleting stands beside the row. Both rows share the styles at
 * the end, which give them the same minimum height and the same square tile.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconCross, IconGeolocation, IconHouse, IconLocationPinOutline } from '@/theme/icons/icons';
import { Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import type { LocationValue } from '../../model/LocationValue';
import { isGooglePrediction, type Prediction } from '../../model/Prediction';
import { t as searchT } from '../search/texts';
import { autoCompleteSuggestionT } from './texts';

/** A recent pick, a geocoder's suggestion, or the member's own address. */
export enum LocationInfoType {
  /**
   * The one type whose row has the cross, and so the one that makes use of `onDelete`.
   */
  SAVED = 0,
  /**
   * Has the same pin as `SAVED`, but no cross.
   */
  NEW = 1,
  /**
   * Swaps the pin for a house; has no cross either.
   */
  HOME = 2,
}

/**
 * The spinner takes the icon's place inside the tile, so the row keeps its size while loading.
 * `onPress` is passed on unchanged during that time, so ignoring a second press is up to the
 * caller.
 */
export function GeolocationInfoItem({ onPress, isLoading }: { onPress(): void; isLoading: boolean }) {
  return (
    <TrackedTouchableOpacity label={TOUCH.GEOLOCATION_ITEM} aria-busy={isLoading} onPress={onPress} style={styles.row}>
      <View style={[styles.tile, styles.brandTile]}>
        {isLoading ? <ActivityIndicator color={COLORS.BRAND} /> : <IconGeolocation size={16} color={COLORS.BRAND} />}
      </View>
      <Text fontWeight={600} style={styles.brand}>
        {autoCompleteSuggestionT('geolocation')}
      </Text>
    </TrackedTouchableOpacity>
  );
}

interface Props {
  locationInfo: LocationValue | Prediction;
  type: LocationInfoType;
  onPress(): void;
  /**
   * Without it, a press on the cross of a `SAVED` row does nothing.
   */
  onDelete?(): void;
  /** An administrator sees what kind of place Google takes it for. */
  isAdmin?: boolean;
  isLoading?: boolean;
}

/**
 * The cross is a sibling of the pressable row, not a child, so that deleting is a press target of
 * its own. Both handlers are wrapped in arrow functions, which keeps the press event from reaching
 * the caller.
 */
export function LocationInfoItem({ locationInfo, type, onPress, onDelete, isAdmin = false, isLoading }: Props) {
  const { name, infos } = locationInfo;
  const Icon = type === LocationInfoType.HOME ? IconHouse : IconLocationPinOutline;
  // Stays undefined unless an administrator looks at a Google prediction, and then no labels are
  // drawn. The labels are positioned absolutely and take no room from the name: the first has
  // `top` 0, the second 16, the third 32.
  const kinds = isAdmin && isGooglePrediction(locationInfo) ? locationInfo.rawInfos.types : undefined;

  return (
    <View style={styles.line}>
      <RipplePressable
        backgroundRippleColor={BackgroundRippleColor.WHITE}
        onPress={() => onPress()}
        style={[styles.row, styles.growing]}
      >
        <View style={styles.tile}>
          {isLoading ? (
            <ActivityIndicator color={COLORS.BLACK} />
          ) : (
            <Icon size={METRICS.SCALED.SPACING_16} color={COLORS.BLACK} />
          )}
        </View>
        <View style={styles.growing}>
          <Text fontWeight={700} numberOfLines={upToLines(1)} style={styles.name}>
            {name}
          </Text>
          {!!infos && (
            <Text size="small" numberOfLines={upToLines(1)} style={styles.infos}>
              {infos}
            </Text>
          )}
        </View>
        {kinds?.map((kind, index) => (
          <Text key={kind} size={10} style={[styles.kind, { top: 16 * index }]}>
            {kind}
          </Text>
        ))}
      </RipplePressable>
      {type === LocationInfoType.SAVED && (
        <RipplePressable
          aria-label={searchT('remove', { name })}
          backgroundRippleColor={BackgroundRippleColor.WHITE}
          android_ripple={{ borderless: true, radius: 24 }}
          onPress={() => onDelete?.()}
          style={styles.cross}
        >
          <IconCross size={METRICS.SCALED.SPACING_12} />
        </RipplePressable>
      )}
    </View>
  );
}

/**
 * The `lineHeight` of 16 in `kind` equals the step of `16 * index` in the row above: change both
 * together, or the labels overlap or drift apart.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  growing: { flex: 1 },
  row: {
    minHeight: METRICS.GRID_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    paddingHorizontal: METRICS.SPACING_16,
  },
  tile: {
    width: METRICS.GRID_40,
    height: METRICS.GRID_40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: METRICS.GRID_8,
    backgroundColor: COLORS.GREY_1,
  },
  brandTile: { backgroundColor: COLORS.BRAND_LIGHTER },
  brand: { color: COLORS.BRAND },
  name: { lineHeight: 22, color: COLORS.BLACK },
  infos: { lineHeight: 20, color: COLORS.GREY_3 },
  kind: { position: 'absolute', right: METRICS.SPACING_8, lineHeight: 16, color: COLORS.GREY_3 },
  cross: { justifyContent: 'center', paddingHorizontal: METRICS.SPACING_24 },
});
