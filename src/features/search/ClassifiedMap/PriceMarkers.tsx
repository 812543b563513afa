import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedViewedSelectors } from '@/domain/classified/store/ClassifiedViewedSlice';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { useLanguage } from '@/i18n/useLanguage';
import { Marker } from '@/platform/map/mapShapes';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SHADOWS } from '@/ui/layout/SHADOWS';

const MAX_MARKERS = 20;
/** The best results stand above the others, which may shrink to dots. */
const NB_PROMINENT = 14;
const CENTRE = { x: 0.5, y: 0.5 };

interface Props {
  selectedUuid?: string;
  /** Must stay the same function: Android takes a new picture of each marker that is drawn again. */
  onSelect(uuid: string): void;
}

export function PriceMarkers({ selectedUuid, onSelect }: Props) {
  const ads = useTypedSelector(SearchClassifiedsSelectors.items) ?? [];
  const hasDots = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_CHIPS_DISPLAY)?.isUsed;
  return ads
    .slice(0, MAX_MARKERS)
    .map((ad, index) => (
      <PriceMarker
        key={ad.uuid}
        ad={ad}
        isSelected={ad.uuid === selectedUuid}
        isProminent={index < NB_PROMINENT}
        size={hasDots && index >= NB_PROMINENT ? 'small' : 'default'}
        onSelect={onSelect}
      />
    ));
}

interface MarkerProps extends Pick<Props, 'onSelect'> {
  ad: Classified;
  isSelected: boolean;
  isProminent: boolean;
  size: 'default' | 'small';
}

const PriceMarker = memo(function PriceMarker({ ad, isSelected, isProminent, size, onSelect }: MarkerProps) {
  const language = useLanguage();
  const isViewed = useTypedSelector((state) => ClassifiedViewedSelectors.isViewed(state, ad.slug));
  const { uuid, title, latitude, longitude, price, currency } = ad;
  if (!latitude || !longitude || !price) return null;

  const text = formatIntlPrice(Math.round(price), language, currency || 'EUR');
  const isDot = size === 'small' && !isSelected && !isViewed;
  const rank = isProminent ? 5 : 1;
  return (
    <Marker
      identifier={uuid}
      coordinate={{ latitude, longitude }}
      anchor={CENTRE}
      zIndex={isSelected ? 10 : rank}
      aria-label={[title, text].filter(Boolean).join(', ')}
      onPress={() => onSelect(uuid)}
    >
      <View style={styles.shadowRoom}>
        <View
          testID="price-marker"
          style={[
            styles.chip,
            isDot ? styles.dot : styles.padded,
            isViewed && styles.viewed,
            isSelected && styles.selected,
          ]}
        >
          {!isDot && (
            <Text size="small" fontWeight={900} style={isSelected ? styles.white : styles.black}>
              {text}
            </Text>
          )}
        </View>
      </View>
    </Marker>
  );
});

const styles = StyleSheet.create({
  // Android crops a marker to its box.
  shadowRoom: { paddingHorizontal: METRICS.SPACING_4, paddingTop: METRICS.SPACING_2, paddingBottom: 6 },
  chip: {
    borderWidth: 1,
    borderColor: COLORS.PAPER_4,
    borderRadius: METRICS.GRID_8,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS[2],
  },
  dot: { width: METRICS.GRID_24, height: METRICS.GRID_16 },
  padded: { paddingVertical: 6, paddingHorizontal: METRICS.SPACING_8 },
  viewed: { borderColor: COLORS.GREY_3, backgroundColor: COLORS.GREY_2 },
  selected: { borderColor: COLORS.BLACK, backgroundColor: COLORS.BLACK },
  white: { color: COLORS.WHITE },
  black: { color: COLORS.BLACK },
});
