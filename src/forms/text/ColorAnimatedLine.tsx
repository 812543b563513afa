import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const FADE = { duration: 250 };

/** A line that fades to each new colour. */
export function ColorAnimatedLine({ color, style, ...rest }: ViewProps & { color: string }) {
  const colorStyle = useAnimatedStyle(() => ({ backgroundColor: withTiming(color, FADE) }));
  return <Animated.View {...rest} style={[styles.line, style, colorStyle]} />;
}

const styles = StyleSheet.create({ line: { height: 1 } });
