import { createContext, use, useEffect, useLayoutEffect, useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type DerivedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectEvent } from '@/core/useEffectEvent';
import { BackHandler } from '@/platform/input/BackHandler';
import { Keyboard } from '@/platform/input/Keyboard';
import { COLORS, METRICS } from '@/theme/tokens';
import { useTimeout } from '../../hooks/useTimeout';
import { SHADOWS } from '../../layout/SHADOWS';
import { LayerPortal } from './LayerPortal';

const SLIDE_MS = METRICS.ANIMATE_MEDIUM;
const easing = Easing.out(Easing.cubic);
/** A swipe back starts here; further in, a sideways move belongs to a slider or a map. */
const LEFT_EDGE = { left: 0, width: 50 };
/** Seconds for which a released page is taken to keep its speed. */
const MOMENTUM = 0.2;

/** How far the page around the caller is in. A page opened from within it leaves with it. */
const OuterProgressContext = createContext<DerivedValue<number> | undefined>(undefined);

interface Props {
  /** A page from the side can be swiped back. */
  from: 'bottom' | 'side';
  isVisible: boolean;
  /** The system's back, or the swipe. */
  onDismiss(): void;
  /** Of the slide, in milliseconds. */
  duration?: number;
  'aria-label'?: string;
  children: ReactNode;
}

/** A page that slides over the screen and its sheets, and stays mounted until it has slid away. */
export function SlidingPage(props: Props) {
  const { isVisible, duration = SLIDE_MS } = props;
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);
  useTimeout(() => setIsMounted(false), isMounted && !isVisible && duration);

  return isMounted && <Page {...props} />;
}

function Page({ from, isVisible, onDismiss, duration = SLIDE_MS, 'aria-label': label, children }: Props) {
  const { width, height } = useWindowDimensions();
  const outerProgress = use(OuterProgressContext);
  const ownProgress = useSharedValue(0);
  const progress = useDerivedValue(() => Math.min(ownProgress.get(), outerProgress?.get() ?? 1));
  const slidingStyle = useAnimatedStyle(() => {
    const hiddenShare = 1 - progress.get();
    return {
      transform: [from === 'side' ? { translateX: hiddenShare * width } : { translateY: hiddenShare * height }],
    };
  });

  useLayoutEffect(() => void Keyboard.dismiss(), [isVisible]);
  // After a swipe too the owner decides: the page comes back unless it is told to go.
  const [swipeCount, setSwipeCount] = useState(0);
  useLayoutEffect(
    () => ownProgress.set(withTiming(Number(isVisible), { duration, easing })),
    [isVisible, swipeCount, ownProgress, duration],
  );

  const dismiss = useEffectEvent(onDismiss);
  // The second of two quick presses must not close the screen behind.
  useEffect(() => {
    if (isVisible) return;
    return BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    }).remove;
  }, [isVisible]);

  const swipeGesture = useMemo(() => {
    function endSwipe(isThrown: boolean) {
      setSwipeCount((count) => count + 1);
      if (isThrown) onDismiss();
    }
    return Gesture.Pan()
      .enabled(from === 'side')
      .hitSlop(LEFT_EDGE)
      .activeOffsetX(10)
      .failOffsetY([-15, 15])
      .onUpdate(({ translationX }) => ownProgress.set(clamp(1 - translationX / width, 0, 1)))
      .onEnd(({ translationX, velocityX }, isLifted) => {
        scheduleOnRN(endSwipe, isLifted && translationX + velocityX * MOMENTUM > width / 2);
      });
  }, [from, ownProgress, width, onDismiss]);

  return (
    <LayerPortal isModal label={label} isClosing={!isVisible} onBack={onDismiss}>
      <GestureDetector gesture={swipeGesture} touchAction="pan-y">
        <Animated.View testID="sliding-page" style={[styles.page, slidingStyle]}>
          <OuterProgressContext value={progress}>{children}</OuterProgressContext>
        </Animated.View>
      </GestureDetector>
    </LayerPortal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.WHITE, boxShadow: SHADOWS.soft } });
