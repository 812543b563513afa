/*
 * Draws the row of filter chips that floats over the results, and turns a changed chip into an
 * update of the active filters. Its movement comes from three shared values that the scroll
 * handler of the list writes, so the bar and the list must be given the result of the same hook
 * call. A new search sets these values back to zero, which opens the bar again.
 */
import { useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { mergeFilters, NO_BOUNDING_BOX } from '@/domain/search/model/filters/ActiveFilters';
import { withoutHiddenFilters } from '@/domain/search/model/filters/applicableFilters';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { navigateToFiltersAction } from '@/navigation/destinations/search';
import { COLORS, METRICS } from '@/theme/tokens';
import type { useCollapsibleScrollHandler } from '@/ui/hooks/useCollapsibleScrollHandler';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { FilterClassifiedList } from '../components/chips/FilterClassifiedList';

/**
 * Also the distance over which the screen lets the bar collapse, and the offset of the refresh
 * spinner in the list: the three have to stay equal.
 */
export const FILTER_BAR_HEIGHT = METRICS.GRID_56;

/**
 * The handler is left out because it goes to the list, which is what scrolls.
 */
type Props = Omit<ReturnType<typeof useCollapsibleScrollHandler>, 'handler'>;

/** The chips over the list. They slide under the header as it scrolls down, and come back as it scrolls up. */
export function CollapsibleFilterBar({ collapsibleOffsetY, collapsibleStartScrollY, scrollY }: Props) {
  const dispatch = useDispatch();
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const { filters } = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const chips = useRef<ScrollView>(null);

  // Goes by the identity of the search object, so a changed filter brings the chips back to their
  // left end as much as a new search does.
  useUpdate(() => {
    chips.current?.scrollTo({ x: 0, animated: true });
    // A list that is drawn anew for the next search starts at its top, and reports no scroll.
    for (const value of [collapsibleOffsetY, collapsibleStartScrollY, scrollY]) value.set(0);
  }, [search]);

  // An offset of 20 lifts the bar by 20, and one of 56 takes it wholly out of the page, which
  // clips it.
  const collapsibleContainerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -collapsibleOffsetY.get() }],
  }));
  // The chips fade twice as fast as the bar moves: at an offset of 14 they are half visible, from
  // 28 on they are gone.
  const innerCollapsibleStyle = useAnimatedStyle(() => ({
    opacity: interpolate(collapsibleOffsetY.get(), [0, FILTER_BAR_HEIGHT / 2], [1, 0], 'clamp'),
  }));
  // Grows with the distance from where the scroll started: 10 gives an opacity of 0.075, 20 or
  // more gives 0.15. The clamp keeps a negative distance at 0.
  const headerShadowStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get() - collapsibleStartScrollY.get(), [0, 20], [0, 0.15], 'clamp'),
  }));

  return (
    <Animated.View style={[styles.bar, collapsibleContainerStyle]}>
      <Animated.View testID="chips" style={innerCollapsibleStyle}>
        <FilterClassifiedList
          ref={chips}
          onChangeFilters={(changes) => {
            // Within the map's former area, another town would find nothing.
            const area = 'location' in changes && NO_BOUNDING_BOX;
            // Spreading false adds nothing, so a change without a location keeps the map's area.
            // The changes come last, and win over the cleared area if they bring one of their own.
            const changed = withoutHiddenFilters(mergeFilters(search, { ...area, ...changes }), filters);
            dispatch(ClassifiedFiltersSlice.actions.updateSearchActiveFilters(changed));
          }}
          onNavigateToAllFilters={() => dispatch(navigateToFiltersAction())}
          contentContainerStyle={styles.chips}
        />
      </Animated.View>
      <Animated.View style={[styles.line, headerShadowStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, width: '100%', height: FILTER_BAR_HEIGHT, backgroundColor: COLORS.WHITE },
  chips: { paddingHorizontal: METRICS.SPACING_24 },
  line: { position: 'absolute', bottom: -1, width: '100%', height: 1, backgroundColor: COLORS.BLACK },
});
