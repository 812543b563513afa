import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Keyboard } from '@/platform/input/Keyboard';
import { COLORS, METRICS } from '@/theme/tokens';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { LayerPortal } from '@/ui/sheet/engine/LayerPortal';

const SLIDE = { duration: METRICS.ANIMATE_MEDIUM, easing: Easing.out(Easing.cubic) };

interface Props {
  isVisible: boolean;
  /** The system's back. */
  onClose(): void;
  'aria-label'?: string;
  children: ReactNode;
}

/** A page that slides up over the screen and its sheets. */
export function FullScreenModal(props: Props) {
  const { isVisible } = props;
  const [isThere, setIsThere] = useState(isVisible);
  if (isVisible && !isThere) setIsThere(true);
  useEffect(() => {
    if (isVisible || !isThere) return;
    const timer = setTimeout(() => setIsThere(false), SLIDE.duration);
    return () => clearTimeout(timer);
  }, [isVisible, isThere]);

  return isThere && <Page {...props} />;
}

function Page({ isVisible, onClose, 'aria-label': label, children }: Props) {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const progress = useSharedValue(0);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - progress.get()) * height }] }));

  useLayoutEffect(() => {
    Keyboard.dismiss();
    progress.set(withTiming(Number(isVisible), SLIDE));
  }, [isVisible, progress]);

  return (
    <LayerPortal isModal label={label} isClosing={!isVisible} onBack={onClose}>
      <Animated.View style={[styles.page, { paddingTop: insets.top }, sliding]}>
        <ScreenFrame>{children}</ScreenFrame>
      </Animated.View>
    </LayerPortal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.WHITE } });
