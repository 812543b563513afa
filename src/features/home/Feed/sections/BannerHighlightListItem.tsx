import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { COLORS } from '@/theme/tokens';
import { AppImage, type AppImageProps } from '@/ui/image/AppImage';
import { t as listT } from '@/ui/list/texts';

const PRESS_DELAY_MS = 200;
const RETURN_DELAY_MS = 1000;
/** A finger that has moved this far is swiping. */
const SWIPE_DISTANCE = 10;
/** The last events of a gesture come in any order, within this time. */
const GESTURE_TAIL_MS = 300;
const SINK_TIMING = { easing: Easing.out(Easing.cubic) };
const PULSE_TIMING = { duration: 600, easing: Easing.bezier(0.25, -0.5, 0.25, 1) };

interface Props {
  src: AppImageProps['source'];
  alt: string;
  onCardPress(): void;
}

/** It opens as it sinks under the finger, without waiting for the release: once a gesture, and never on a swipe. */
export function BannerHighlightListItem({ src, alt, onCardPress }: Props) {
  const progress = useSharedValue(0);
  const sinkingStyle = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.02 * progress.get() }] }));
  const touchStart = useRef({ x: 0, y: 0 });
  const mutedUntil = useRef(0);
  const hasSwiped = useRef(false);
  const isTapped = useRef(false);

  function onTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    touchStart.current = { x: pageX, y: pageY };
    mutedUntil.current = 0;
    hasSwiped.current = false;
    return false;
  }

  function onPressMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (Math.hypot(pageX - touchStart.current.x, pageY - touchStart.current.y) < SWIPE_DISTANCE) return;
    hasSwiped.current = true;
    mutedUntil.current = Math.max(mutedUntil.current, Date.now() + GESTURE_TAIL_MS);
  }

  function openUnlessMuted() {
    if (Date.now() >= mutedUntil.current) onCardPress();
  }

  function onPressIn({ nativeEvent }: GestureResponderEvent) {
    isTapped.current = false;
    progress.set(withTiming(1, SINK_TIMING));
    // A busy device sends this long after the finger has moved. A key is no part of the last touch.
    if (!hasSwiped.current || 'key' in nativeEvent) openUnlessMuted();
    mutedUntil.current = Infinity;
  }

  // A screen reader sends this one alone.
  function onPress() {
    isTapped.current = true;
    openUnlessMuted();
  }

  function onPressOut() {
    mutedUntil.current = Date.now() + GESTURE_TAIL_MS;
    progress.set(withDelay(isTapped.current ? RETURN_DELAY_MS : 0, withTiming(0)));
  }

  return (
    <Animated.View onStartShouldSetResponderCapture={onTouch} style={sinkingStyle}>
      <Pressable
        role="link"
        aria-label={alt}
        unstable_pressDelay={PRESS_DELAY_MS}
        {...{ onPressIn, onPressMove, onPress, onPressOut }}
        style={styles.card}
      >
        <AppImage source={src} contentFit="cover" style={styles.picture} />
      </Pressable>
    </Animated.View>
  );
}

export function ImageSkeleton() {
  const opacity = useSharedValue(0.4);
  useEffect(() => opacity.set(withRepeat(withTiming(1, PULSE_TIMING), -1, true)), [opacity]);
  const pulsingStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={listT('loading')}
      testID="banner-skeleton"
      style={[styles.card, pulsingStyle]}
    />
  );
}

const styles = StyleSheet.create({
  // Its height follows its width, on a narrow phone as on a tablet, so that the picture's words aren't cropped.
  card: {
    width: '100%',
    aspectRatio: 109 / 55,
    borderRadius: 8,
    overflow: 'hidden',
    outlineOffset: -2,
    backgroundColor: COLORS.GREY_1,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
