import type { Polygon } from 'geojson';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapHandle } from '@/platform/map/MapProps';
import { Circle, Marker, Outline } from '@/platform/map/mapShapes';
import { MapView } from '@/platform/map/MapView';
import type { Coordinate } from '@/platform/position/Coordinate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { getDeltas } from '../../model/geometry';
import { INITIAL_REGION_FRANCE } from '../../model/mapDefaults';
import { AdMarker } from './AdMarker';
import { AREA_PAINT } from './AREA_PAINT';
import { PinMarker } from './PinMarker';

const LYON = { latitude: 45.7699, longitude: 4.8506 };
const BIARRITZ = { latitude: 43.4832, longitude: -1.5586 };
const PRICES = [
  { price: '120 €', coordinate: BIARRITZ },
  { price: '95 €', coordinate: { latitude: 43.47, longitude: -1.53 } },
  { price: '210 €', coordinate: { latitude: 43.39, longitude: -1.66 } },
];
const BRITTANY: Polygon = {
  type: 'Polygon',
  // prettier-ignore
  coordinates: [[[-4.8, 48.55], [-3.2, 48.88], [-1.05, 48.5], [-1.1, 47.8], [-2.5, 47.45], [-4.37, 47.8], [-4.8, 48.55]]],
};
const PADDING = { top: 40, right: 0, bottom: 0, left: 0 };
const STILL = { scrollEnabled: false, zoomEnabled: false };

const around = (centre: Coordinate, km: number) => ({ ...centre, ...getDeltas(centre, km * 1000) });
const write = ({ latitude, longitude }: Coordinate) => `${latitude.toFixed(2)}, ${longitude.toFixed(2)}`;

function SearchMap() {
  const map = useRef<MapHandle>(null);
  const isDragged = useRef(false);
  const [selected, setSelected] = useState<string>();
  const [event, setEvent] = useState('Loading');

  async function searchArea() {
    const wasDragged = isDragged.current;
    isDragged.current = false;
    const box = await map.current?.getMapBoundaries();
    if (box) setEvent(`${wasDragged ? 'Dragged' : 'Moved'} to ${write(box.southWest)} – ${write(box.northEast)}`);
  }

  return (
    <Specimen name="Search">
      <MapView
        ref={map}
        style={[styles.map, { height: 340 }]}
        initialRegion={INITIAL_REGION_FRANCE}
        mapPadding={PADDING}
        onPanDrag={() => (isDragged.current = true)}
        onRegionChangeComplete={searchArea}
        onPress={(coordinate) => {
          setSelected(undefined);
          setEvent(`Tap at ${write(coordinate)}`);
        }}
      >
        <Outline geometry={BRITTANY} {...AREA_PAINT} />
        {PRICES.map(({ price, coordinate }) => (
          <Marker
            key={price}
            coordinate={coordinate}
            zIndex={price === selected ? 10 : 5}
            aria-label={price === selected ? `${price}, selected` : price}
            onPress={() => setSelected(price)}
          >
            <View style={[styles.chip, price === selected && { backgroundColor: COLORS.BLACK }]}>
              <Text size="small" fontWeight={700} style={{ color: price === selected ? COLORS.WHITE : COLORS.BLACK }}>
                {price}
              </Text>
            </View>
          </Marker>
        ))}
      </MapView>
      <Text size="tiny">{event}</Text>
      <View style={styles.buttons}>
        <Button
          size="small"
          text="Fly to Biarritz"
          onPress={() => map.current?.animateToRegion(around(BIARRITZ, 16))}
        />
        <Button size="small" text="Jump to Lyon" onPress={() => map.current?.animateToRegion(around(LYON, 10), 0)} />
      </View>
    </Specimen>
  );
}

export default function MapGallery() {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <GalleryPage title="Map">
      <SearchMap />
      <Specimen name="Zoom alone">
        <MapView style={[styles.map, { height: 140 }]} region={around(LYON, 1)} scrollEnabled={false} maxZoomLevel={13}>
          <AdMarker markerProps={{ coordinate: LYON }} showCircle />
        </MapView>
      </Specimen>
      <Specimen name="Still">
        <MapView style={[styles.map, { height: 180 }]} region={around(BIARRITZ, 5)} {...STILL}>
          <AdMarker markerProps={{ coordinate: BIARRITZ }} />
        </MapView>
      </Specimen>
      <Specimen name="Still, to press">
        <MapView
          style={[styles.map, { height: 240 }]}
          region={around(LYON, 26)}
          {...STILL}
          aria-label="Open the map"
          onPress={() => setIsSheetOpen(true)}
        >
          <Circle center={LYON} radius={20_000} {...AREA_PAINT} fillColor={COLORS.BRAND_OPACITY_50} />
        </MapView>
      </Specimen>
      <BottomSheetModal title="In a sheet" isVisible={isSheetOpen} onClose={() => setIsSheetOpen(false)}>
        <MapView style={{ height: 480 }} initialRegion={around(LYON, 26)}>
          <Circle center={LYON} radius={20_000} {...AREA_PAINT} />
          <PinMarker coordinate={LYON} />
        </MapView>
      </BottomSheetModal>
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  map: { borderRadius: METRICS.GRID_8 },
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  chip: {
    paddingVertical: METRICS.SPACING_4,
    paddingHorizontal: METRICS.SPACING_8,
    borderRadius: METRICS.GRID_8,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS[2],
  },
});
