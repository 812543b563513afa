/*
 * Shows a bar of chips that slides away over a scrolling list. The hook is told the bar's height
 * and returns a scroll handler for the list and an offset, which moves the bar without drawing the
 * screen again.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { COLORS, METRICS } from '@/theme/tokens';
import { SampleRow } from '../gallery/SampleRow';
import { List } from '../list/List';
import { Screen } from '../screen/Screen';
import { Chips } from '../toggle/Chips';
import { useCollapsibleScrollHandler } from './useCollapsibleScrollHandler';

/**
 * Serves as the collapsing distance, the bar's height and the list's top padding; if these
 * differed, the first row would begin under the bar or below a gap.
 */
const BAR_HEIGHT = METRICS.GRID_56;
const TITLES = Array.from({ length: 40 }, (_, index) => `Annonce ${index + 1}`);

export default function CollapsingBarGallery() {
  const { handler, collapsibleOffsetY } = useCollapsibleScrollHandler({ collapsibleHeight: BAR_HEIGHT });
  // An offset of 20 lifts the bar by 20, and the page's `overflow: 'hidden'` cuts off what rises
  // past its edge.
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -collapsibleOffsetY.get() }] }));

  // The bar comes after the list so that it is painted over the rows.
  return (
    <Screen header="bar" title="Collapsing bar" scrolls={false}>
      <View style={styles.page}>
        <List
          data={TITLES}
          renderRow={(title) => <SampleRow title={title} />}
          onScroll={handler}
          contentContainerStyle={{ paddingTop: BAR_HEIGHT }}
        />
        <Animated.View testID="bar" style={[styles.bar, slideStyle]}>
          <Chips text="Catégorie" />
          <Chips text="Prix" />
        </Animated.View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  bar: {
    position: 'absolute',
    width: '100%',
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
    backgroundColor: COLORS.WHITE,
  },
});
