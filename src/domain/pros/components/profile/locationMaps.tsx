/*
 * Draws a professional's working area in two forms: a still picture on the profile, and a map that
 * can be moved inside a bottom sheet. Both get their centre, radius and region from the same
 * helper, so they frame a location alike. Neither holds state: a press on the picture and the
 * closing of the sheet are reported through callbacks.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from '@/core/flavour';
import { AREA_PAINT } from '@/domain/location/components/map/AREA_PAINT';
import { PinMarker } from '@/domain/location/components/map/PinMarker';
import { getDeltas } from '@/domain/location/model/geometry';
import type { ProProfileLocation } from '@/domain/members/model/pro/ProProfile';
import { Circle } from '@/platform/map/mapShapes';
import { MapView } from '@/platform/map/MapView';
import { COLORS, METRICS } from '@/theme/tokens';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { proT } from '../../texts';
import { t } from './texts';

/**
 * Spans in degrees for a location that has no area to frame.
 */
const AROUND_A_POINT = { latitudeDelta: 0.0422, longitudeDelta: 0.0221 };
/**
 * The region is computed for a radius 30% larger than the circle's, which leaves a margin around
 * it.
 */
const ROOM_AROUND_AREA = 1.3;
const FLAT_PAINT = { fillColor: COLORS.BRAND_OPACITY_50, strokeColor: COLORS.TRANSPARENT, strokeWidth: 1 };

/**
 * The radius comes in kilometres and the map wants metres: 20 becomes 20000, framed as 26000. A
 * radius of 0 is a plain point, which takes the fixed spans instead.
 */
function areaOf({ locationValue: { coordinate }, radius }: ProProfileLocation) {
  const metres = radius * 1000;
  const spans = metres > 0 ? getDeltas(coordinate, metres * ROOM_AROUND_AREA) : AROUND_A_POINT;
  return { center: coordinate, metres, region: { ...coordinate, ...spans } };
}

interface Props {
  location: ProProfileLocation;
  setMapModalVisible(isVisible: boolean): void;
}

/** A picture of where a professional works. Its screen holds the sheet that a press asks for. */
export function ProfileLocation({ location, setMapModalVisible }: Props) {
  // The picture is given region, not initialRegion, so it follows the location prop; with
  // scrolling and zooming off, a touch serves only as a press.
  const { center, metres, region } = areaOf(location);
  return (
    <MapView
      aria-label={t('enlarge')}
      region={region}
      scrollEnabled={false}
      zoomEnabled={false}
      onPress={() => setMapModalVisible(true)}
      style={styles.picture}
    >
      {metres > 0 ? <Circle center={center} radius={metres} {...FLAT_PAINT} /> : <PinMarker coordinate={center} />}
    </MapView>
  );
}

interface SheetProps {
  isVisible: boolean;
  setModalVisible(isVisible: boolean): void;
  location: ProProfileLocation;
}

export function ProProfileMapModal({ isVisible, setModalVisible, location }: SheetProps) {
  // The sheet's map takes the region only as its initial one, so a later render does not undo the
  // member's dragging. Unlike the picture, it keeps the pin even when a circle is drawn.
  const { center, metres, region } = areaOf(location);
  const { top } = useSafeAreaInsets();
  return (
    <BottomSheet
      aria-label={proT('location')}
      isVisible={isVisible}
      onClose={() => setModalVisible(false)}
      topInset={Math.max(top, METRICS.SPACING_60)}
      // On Android the sheet would take every drag from the map.
      enableContentPanningGesture={isIos()}
      enableHandlePanningGesture={isIos()}
    >
      <MapView initialRegion={region} style={styles.filling}>
        {metres > 0 && <Circle center={center} radius={metres} {...AREA_PAINT} />}
        <PinMarker coordinate={center} />
      </MapView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 380, borderRadius: 8 },
  filling: { flex: 1 },
});
