import { StyleSheet, View, type Animated, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { isIos } from '@/core/flavour';
import { MAX_FONT_SCALE, Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RipplePressable, type RipplePressableProps } from '@/ui/touch/RipplePressable';
import type { RouteName } from '../RouteName';

/** Lists that scroll under the bar start this far down. */
export const DEFAULT_TAB_BAR_HEIGHT = isIos() ? 48 : 54;

type Content = { label: string; count?: number; dot?: boolean };
export type TopTab = Content & { route: RouteName };

export interface TopTabBarProps {
  tabs: Content[];
  index: number;
  /** Between two indexes while a swipe is under way. */
  position: Animated.AnimatedInterpolation<number>;
  onPress(index: number): void;
}

interface Props
  extends
    Content,
    Pick<RipplePressableProps, 'onPress' | 'onLayout' | 'style'>,
    Pick<TextProps, 'maxFontSizeMultiplier'> {
  isFocused: boolean;
  labelStyle?: StyleProp<TextStyle>;
  dotStyle?: StyleProp<ViewStyle>;
}

export function TopTabButton(props: Props) {
  const { label, count, dot, isFocused, labelStyle, dotStyle, style, ...rest } = props;
  const { maxFontSizeMultiplier = MAX_FONT_SCALE, ...pressableProps } = rest;
  return (
    <RipplePressable
      role="tab"
      aria-label={label}
      aria-selected={isFocused}
      {...pressableProps}
      style={[styles.tab, style]}
    >
      <Text
        fontWeight={600}
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={[{ color: isFocused ? COLORS.BRAND : COLORS.BLACK }, labelStyle]}
      >
        {count === undefined ? label : `${label} (${count})`}
      </Text>
      {dot && <View testID="top-tab-dot" style={[styles.dot, dotStyle]} />}
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  tab: { height: DEFAULT_TAB_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: METRICS.GRID_8,
    height: METRICS.GRID_8,
    marginLeft: METRICS.SPACING_4,
    borderRadius: METRICS.GRID_4,
    backgroundColor: COLORS.ERROR,
  },
});
