import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { FilterClassifiedList } from '../components/chips/FilterClassifiedList';
import { LocationAndDatesInput, type LocationAndDatesProps } from './LocationAndDatesInput';

/** Without the status bar. */
export const HEADER_HEIGHT = 125;

const BAR_FILTERS = ['location', 'vacations_rentals_dates'] as const;
const SPRING = { stiffness: 50, damping: 10, mass: 0.3 };
const PILL_OUT = HEADER_HEIGHT + METRICS.SPACING_24;
const PILL_IN = HEADER_HEIGHT - METRICS.SPACING_52;

interface Props extends Omit<LocationAndDatesProps, 'onDatesFilterChange'> {
  displayShadow: boolean;
  onFiltersChanges(changes: ActiveFilters): void;
  onNavigateToFilters(): void;
  onBackAction(): void;
}

export function MapFiltersHeader(props: Props) {
  const { displayShadow, onFiltersChanges, onNavigateToFilters, onBackAction, ...input } = props;
  const { top } = useSafeAreaInsets();
  return (
    <>
      <LoadingPill top={top} />
      <View
        style={[
          styles.header,
          { minHeight: top + HEADER_HEIGHT, paddingTop: top + METRICS.SPACING_16 },
          displayShadow && styles.shadow,
        ]}
      >
        <View style={styles.firstRow}>
          <View>
            <BackButton onBackAction={onBackAction} hitSlop={METRICS.SPACING_12} />
          </View>
          <LocationAndDatesInput {...input} onDatesFilterChange={onFiltersChanges} />
        </View>
        <View testID="map-chips">
          <FilterClassifiedList
            enableResetFilterOnCategoryChange
            hiddenSuggestedFilters={BAR_FILTERS}
            onChangeFilters={onFiltersChanges}
            onNavigateToAllFilters={onNavigateToFilters}
            contentContainerStyle={styles.chips}
          />
        </View>
      </View>
    </>
  );
}

/** Slides out from behind the header while the first page loads. */
function LoadingPill({ top }: { top: number }) {
  const isFetching = useTypedSelector(SearchClassifiedsSelectors.isFetching);
  const slideStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isFetching ? 1 : 0, { duration: 200 }),
    transform: [{ translateY: withSpring(isFetching ? PILL_OUT : PILL_IN, SPRING) }],
  }));
  return (
    <Animated.View aria-hidden={!isFetching} style={[styles.pill, { top }, slideStyle]}>
      <ActivityIndicator animating={isFetching} hidesWhenStopped={false} color={COLORS.WHITE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { gap: METRICS.SPACING_12, paddingBottom: METRICS.SPACING_8, backgroundColor: COLORS.WHITE },
  shadow: { boxShadow: SHADOWS.soft },
  firstRow: {
    height: METRICS.GRID_48,
    flexDirection: 'row',
    gap: METRICS.SPACING_16,
    paddingLeft: METRICS.SPACING_16,
    paddingRight: METRICS.SPACING_24,
  },
  chips: { paddingHorizontal: METRICS.SPACING_24 },
  pill: {
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
    borderRadius: METRICS.GRID_20,
    backgroundColor: COLORS.BRAND,
    boxShadow: SHADOWS[2],
    pointerEvents: 'none',
  },
});
