import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

const AnimatedText = Animated.createAnimatedComponent(Text);
const SLIDE = { duration: 500, easing: Easing.out(Easing.poly(4)) };
const RAISED_BOTTOM = 12;

interface Props {
  text: string;
  hasValue: boolean;
  hasFocus: boolean;
  fontSize: number;
  raisedFontSize: number;
  raisedColor: string;
}

/** Rests in an empty field, and stands above one that has a text or the focus. */
export function FloatingPlaceholder({ text, hasValue, hasFocus, fontSize, raisedFontSize, raisedColor }: Props) {
  const target = Number(hasValue || hasFocus);
  const progress = useSharedValue(target);
  const height = useSharedValue(raisedFontSize + 4);

  // It slides for the focus. For a value that comes from elsewhere it is out of the way at once.
  const hadFocus = useRef(hasFocus);
  useEffect(() => {
    progress.set(hasFocus === hadFocus.current ? target : withTiming(target, SLIDE));
    hadFocus.current = hasFocus;
  }, [target, hasFocus, progress]);

  const slideStyle = useAnimatedStyle(() => ({
    top: interpolate(progress.get(), [0, 1], [raisedFontSize + 4, RAISED_BOTTOM - height.get()]),
    fontSize: interpolate(progress.get(), [0, 1], [fontSize, raisedFontSize]),
    color: interpolateColor(progress.get(), [0, 1], [COLORS.GREY_3, raisedColor]),
  }));

  return (
    <AnimatedText
      aria-hidden
      numberOfLines={2}
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
      style={[styles.placeholder, slideStyle]}
    >
      {text}
    </AnimatedText>
  );
}

const styles = StyleSheet.create({
  // The padding is for the tail of a "j", which the limit on lines would cut.
  placeholder: { position: 'absolute', left: -2, right: 0, paddingLeft: 2, pointerEvents: 'none' },
});
