import { StyleSheet } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { AdMarker } from '@/domain/location/components/map/AdMarker';
import { getDeltas } from '@/domain/location/model/geometry';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { LinkedText } from '@/links/text/LinkedText';
import { MapView } from '@/platform/map/MapView';
import type { Coordinate } from '@/platform/position/Coordinate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Column } from '@/ui/layout/Column';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { SectionTitle, Separator } from '../sectionLayout';

/** What events say of any holiday rental. */
export const RENTAL_TRACKING = { ad_category: CategoryEnum.VACATIONS_RENTALS, ad_type: ClassifiedsTypes.OFFERS_TYPE };

const AREA_METRES = 1000;

export function ClassifiedTitle({ title }: { title?: string | null }) {
  if (!title) return null;
  return (
    <Text role="heading" size="h3" fontWeight={700} style={styles.title}>
      {title}
    </Text>
  );
}

export function Description({ text }: { text: string }) {
  return (
    <ShowMoreText
      numberOfLines={8}
      canFoldAgain
      showMoreTouchableText={t('description.showMore')}
      showLessTouchableText={t('description.showLess')}
      onPress={() => trackQvlEvent('ad - read more', RENTAL_TRACKING)}
      style={styles.text}
    >
      <LinkedText style={styles.text}>{text.trim()}</LinkedText>
    </ShowMoreText>
  );
}

interface Place {
  coordinate?: Partial<Coordinate> | null;
  /** False for a guest who has booked, and so has the exact address. */
  isAddressToCome?: boolean;
}

export function AddressBlock({ coordinate, isAddressToCome = true }: Place) {
  const { latitude, longitude } = coordinate ?? {};
  return (
    <>
      <Column gap={METRICS.SPACING_12}>
        <SectionTitle>{t('address.title')}</SectionTitle>
        {!!latitude && !!longitude && <LocationPreview {...{ latitude, longitude, isAddressToCome }} />}
      </Column>
      <Separator />
    </>
  );
}

/** The surroundings alone: the map never zooms in far enough to tell the house. */
function LocationPreview({ latitude, longitude, isAddressToCome }: Coordinate & Pick<Place, 'isAddressToCome'>) {
  const hasMap = useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY)?.isUsed;
  if (!hasMap) return null;

  const coordinate = { latitude, longitude };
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
      {isAddressToCome && <Text style={[styles.text, styles.centred]}>{t('address.information')}</Text>}
    </Column>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 32, color: COLORS.BLACK },
  text: { lineHeight: 24, color: COLORS.BLACK },
  centred: { textAlign: 'center' },
  map: { height: 184, borderRadius: METRICS.GRID_8 },
});
