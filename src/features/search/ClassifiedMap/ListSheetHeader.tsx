import { StyleSheet, View } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { isFilterSet } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { IconMibbleCalendar, IconMibbleHeartJar } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SkeletonDrawing, type SkeletonShape } from '@/ui/skeleton/SkeletonDrawing';
import { RichText } from '@/ui/text/RichText';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { ClassifiedsRelevancyMention } from '../components/ClassifiedsRelevancyMention';
import { resultCount } from '../model/resultCount';
import { t } from './texts';

const BARS: SkeletonShape[] = [
  { y: 5, width: '40%', height: 20 },
  { y: 27, width: '60%', height: 15 },
];

/** What shows of the sheet at its lowest: an invitation to give dates and, once they are given, the count. */
export function ListSheetHeader({ onPressChangeDates }: { onPressChangeDates(): void }) {
  const { vacations_rentals_dates: dates } = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const isFetching = useTypedSelector(SearchClassifiedsSelectors.isFetching);
  const total = useTypedSelector(SearchClassifiedsSelectors.totalItems);

  if (!isFilterSet(dates)) {
    return (
      <RipplePressable android_ripple={null} onPress={() => onPressChangeDates()} style={styles.row}>
        <IconMibbleCalendar size={METRICS.GRID_40} />
        <RichText size="small" style={[styles.rest, styles.text]}>
          {t('addDates')}
        </RichText>
      </RipplePressable>
    );
  }

  return (
    <View style={styles.row}>
      <IconMibbleHeartJar />
      <View style={styles.rest}>
        {isFetching ? (
          <SkeletonDrawing shapes={BARS} height={45} />
        ) : (
          <>
            <Text role="heading" fontWeight={600} style={styles.count}>
              {resultCount(total)}
            </Text>
            <ClassifiedsRelevancyMention category={CategoryEnum.VACATIONS_RENTALS} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    paddingBottom: METRICS.SPACING_24,
  },
  rest: { flex: 1 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  count: { lineHeight: 24, color: COLORS.BLACK },
});
