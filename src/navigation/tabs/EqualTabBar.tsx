import { useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasLargeLetters, MAX_TIGHT_FONT_SCALE } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { tabListProps } from '@/ui/touch/roleProps';
import { TopTabButton, type TopTabBarProps } from './TopTabButton';

/** In a narrower one the dot would touch a long label. */
const ROOMY_TAB = 176;

export function EqualTabBar({ tabs, index, position, onPress }: TopTabBarProps) {
  const [barWidth, setBarWidth] = useState(0);
  const width = barWidth / tabs.length;
  // React Native's own animation: the pager reports its position in no other way.
  const translateX = useMemo(() => Animated.multiply(position, width), [position, width]);

  return (
    <View {...tabListProps} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)} style={styles.bar}>
      {tabs.map(({ label, count, dot }, at) => (
        <TopTabButton
          key={at}
          label={label}
          count={count || undefined}
          isFocused={at === index}
          onPress={() => onPress(at)}
          maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
          style={styles.tab}
          labelStyle={styles.label}
          dot={dot}
          dotStyle={[styles.dot, (width < ROOMY_TAB || hasLargeLetters()) && styles.tightDot]}
        />
      ))}
      <Animated.View style={[styles.indicator, { width, transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', boxShadow: `inset 0 -1px 0 ${COLORS.GREY_1}` },
  tab: { flex: 1, paddingHorizontal: METRICS.SPACING_8 },
  label: { flexShrink: 1, textTransform: 'capitalize' },
  dot: { position: 'absolute', right: METRICS.SPACING_24 },
  tightDot: { right: METRICS.SPACING_12 },
  indicator: { position: 'absolute', bottom: 0, left: 0, height: 2, backgroundColor: COLORS.BRAND },
});
