import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, METRICS } from '@/theme/tokens';
import { tabListProps } from '@/ui/touch/roleProps';
import { TopTabButton, type TopTabBarProps } from './TopTabButton';

const MARGIN = METRICS.SPACING_24;
const GAP = METRICS.SPACING_16;

export function ScrollingTabBar({ tabs, index, onPress }: TopTabBarProps) {
  const scrollView = useRef<ScrollView>(null);
  const [barWidth, setBarWidth] = useState(0);
  // Widths, not places: a browser doesn't tell a tab that a longer count before it has moved it.
  const [widths, setWidths] = useState<Record<number, number>>({});

  const start = tabs.slice(0, index).reduce<number>((sum, _, at) => sum + (widths[at] ?? 0) + GAP, MARGIN);
  const centred = Math.max(start + ((widths[index] ?? 0) - barWidth) / 2, 0);
  useEffect(() => {
    if (barWidth) scrollView.current?.scrollTo({ x: centred });
  }, [barWidth, centred]);

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      {...tabListProps}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.row}
    >
      {tabs.map(({ label, count, dot }, at) => (
        <TopTabButton
          key={at}
          label={label}
          count={count}
          dot={dot}
          isFocused={at === index}
          onPress={() => onPress(at)}
          onLayout={({ nativeEvent: { layout } }) => setWidths((known) => ({ ...known, [at]: layout.width }))}
          style={[styles.tab, at === index && styles.focused]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: MARGIN },
  tab: {
    height: METRICS.GRID_44,
    paddingTop: METRICS.SPACING_4,
    borderBottomWidth: 2,
    borderBottomColor: COLORS.TRANSPARENT,
  },
  focused: { borderBottomColor: COLORS.BRAND },
});
