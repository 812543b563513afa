/*
 * Shows the address section of a rental: a title, a map of the area around it and, while the exact
 * address is hidden, a note about that. `AddressBlock` checks that it has a full pair of
 * coordinates and hands them to `LocationPreview`, which draws the map only if its feature flag is
 * on. The title and the separator stay in either case.
 */
import { StyleSheet } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { AdMarker } from '@/domain/location/components/map/AdMarker';
import { getDeltas } from '@/domain/location/model/geometry';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { MapView } from '@/platform/map/MapView';
import type { Coordinate } from '@/platform/position/Coordinate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { SectionTitle, Separator } from '../sectionLayout';

/**
 * Passed to `getDeltas` with the point, to work out how much of the surroundings the map's region
 * spans.
 */
const AREA_METRES = 1000;

interface AddressBlockProps {
  /**
   * May be missing, null or lack one half; the map needs both halves.
   */
  coordinate?: Partial<Coordinate> | null;
  /** False for a guest who has booked, and so has the exact address. */
  isAddressHidden?: boolean;
}

/**
 * The address counts as hidden unless the caller says otherwise, so leaving the prop out shows the
 * note.
 */
export function AddressBlock({ coordinate, isAddressHidden = true }: AddressBlockProps) {
  // The fallback to `{}` makes null and undefined read like a pair with nothing in it, which
  // leaves out the preview.
  const { latitude, longitude } = coordinate ?? {};
  return (
    <>
      <Column gap={METRICS.SPACING_12}>
        <SectionTitle>{t('address.title')}</SectionTitle>
        {!!latitude && !!longitude && <LocationPreview {...{ latitude, longitude, isAddressHidden }} />}
      </Column>
      <Separator />
    </>
  );
}

/** The surroundings alone: the map never zooms in far enough to tell the house. */
function LocationPreview({
  latitude,
  longitude,
  isAddressHidden,
}: Coordinate & Pick<AddressBlockProps, 'isAddressHidden'>) {
  const hasMap = useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY)?.isUsed;
  // A flag that is off or absent removes the note along with the map, since both belong to this
  // component.
  if (!hasMap) return null;

  const coordinate = { latitude, longitude };
  // The map opens on 0.1 degrees each way, about 11 km from north to south, while `region` carries
  // the span computed for the area. Scrolling is off, so the rental's surroundings can't be
  // dragged out of view.
  return (
    <Column gap={METRICS.SPACING_12}>
      <MapView
        initialRegion={{ ...coordinate, latitudeDelta: 0.1, longitudeDelta: 0.1 }}
        region={{ ...coordinate, ...getDeltas(coordinate, AREA_METRES) }}
        scrollEnabled={false}
        maxZoomLevel={13}
        style={styles.map}
      >
        <AdMarker markerProps={{ coordinate }} showCircle />
      </MapView>
      {isAddressHidden && <Text style={[styles.text, styles.centred]}>{t('address.information')}</Text>}
    </Column>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  map: { height: 184, borderRadius: METRICS.GRID_8 },
});
