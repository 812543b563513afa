import { StyleSheet, useWindowDimensions, View, type LayoutChangeEvent, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { TextEntry, type TextEntryProps } from '@/forms/text/TextEntry';
import { MAX_FONT_SCALE } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';

interface Props extends Omit<TextEntryProps, 'style'> {
  /** Its greatest height in lines, the padding included. */
  maxLines: number;
  animationDuration?: number;
  style: TextStyle & { lineHeight: number; paddingVertical: number };
}

/** A field that grows a line at a time. It keeps to the bottom of a frame that follows it, so the caret stays in sight. */
export function AnimatedTextArea(props: Props) {
  const { maxLines, animationDuration: duration = METRICS.ANIMATE_MEDIUM, style, onLayout, ...field } = props;
  // As the system draws it, for a member who has chosen larger texts.
  const lineHeight = style.lineHeight * Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);
  const padding = 2 * style.paddingVertical;
  const minHeight = lineHeight + padding;
  const maxHeight = maxLines * lineHeight;
  const height = useSharedValue(minHeight);
  const heightStyle = useAnimatedStyle(() => ({ height: height.value }));

  function growWithText(event: LayoutChangeEvent) {
    const nbLines = Math.round((event.nativeEvent.layout.height - padding) / lineHeight);
    height.set(withTiming(Math.min(padding + Math.max(nbLines, 1) * lineHeight, maxHeight), { duration }));
    onLayout?.(event);
  }

  return (
    <Animated.View style={[styles.frame, heightStyle]}>
      <View style={styles.bottom}>
        <TextEntry {...field} multiline onLayout={growWithText} style={[style, { minHeight, maxHeight }]} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  bottom: { position: 'absolute', bottom: 0, width: '100%', flexDirection: 'row' },
});
