import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

const FADE = { duration: METRICS.ANIMATE_MEDIUM };

interface Props {
  character?: string;
  placeholder?: string;
  isFocused: boolean;
  hasError?: boolean;
}

export function CodeCell({ character, placeholder, isFocused, hasError }: Props) {
  const calmColor = isFocused ? COLORS.BRAND : COLORS.GREY_2;
  const color = hasError ? COLORS.ERROR : calmColor;
  const border = useAnimatedStyle(() => ({ borderColor: withTiming(color, FADE) }));

  return (
    <Animated.View style={[styles.cell, (hasError || isFocused) && styles.marked, border]}>
      <Text size="h4" style={[styles.character, !character && styles.placeholder]}>
        {character ?? placeholder}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: METRICS.GRID_48,
    height: METRICS.GRID_48,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: METRICS.GRID_4,
  },
  marked: { borderWidth: 2 },
  character: { color: COLORS.BLACK, fontVariant: ['tabular-nums'] },
  placeholder: { color: COLORS.GREY_2 },
});
