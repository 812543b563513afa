import { use, useRef, useState, type ReactNode, type RefObject } from 'react';
import { Pressable, StyleSheet, View, type LayoutRectangle, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, METRICS } from '@/theme/tokens';
import { SHADOWS } from '../layout/SHADOWS';
import { IsOnTopContext } from '../sheet/engine/LayerView';
import { ARROW_HEIGHT, placePopover, type Placement } from './placePopover';
import { t } from './texts';

export const FADE_MS = 100;
// A square on its corner, of which one half shows.
const ARROW_SIDE = ARROW_HEIGHT * Math.SQRT2;

export interface BubbleProps {
  /** The sides to try, in order. */
  placement?: Placement | readonly Placement[];
  arrowShift?: number;
  /** Replaces the looks of the black bubble; one without a background colour is white. */
  popoverStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

interface Props extends BubbleProps {
  anchor: RefObject<View | null>;
  onPressOutside(): void;
}

/** Fills the window, and in it draws the bubble once both it and its anchor are measured. */
export function PopoverBubble(props: Props) {
  const { anchor, onPressOutside, placement = ['top', 'auto'], arrowShift, children } = props;
  const { popoverStyle = styles.black } = props;
  const insets = useSafeAreaInsets();
  const frame = useRef<View>(null);
  const [geometry, setGeometry] = useState<{ anchor: LayoutRectangle; area: LayoutRectangle }>();
  const [bubble, setBubble] = useState<LayoutRectangle>();

  // Both are measured alike, so it doesn't matter whether the system counts its status bar.
  function measure() {
    frame.current?.measureInWindow((left, top, frameWidth, frameHeight) =>
      anchor.current?.measureInWindow((x, y, width, height) =>
        setGeometry({
          anchor: { x: x - left, y: y - top, width, height },
          area: { x: 0, y: insets.top, width: frameWidth, height: frameHeight - insets.top - insets.bottom },
        }),
      ),
    );
  }

  const position =
    geometry && bubble && placePopover({ ...geometry, bubble, arrowShift, placements: [placement].flat() });
  const isShown = use(IsOnTopContext) && !!position;
  const fadeStyle = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, { duration: FADE_MS }) }));
  const {
    backgroundColor = COLORS.WHITE,
    borderColor,
    borderWidth,
  } = StyleSheet.flatten<ViewStyle>(popoverStyle) ?? {};

  return (
    <View ref={frame} onLayout={measure} style={styles.frame}>
      <Pressable role="button" aria-label={t('close')} onPress={onPressOutside} style={styles.outside} />
      <Animated.View
        testID="popover"
        onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
        style={[position && { transform: [{ translateX: position.left }, { translateY: position.top }] }, fadeStyle]}
      >
        <View style={[styles.body, popoverStyle, { backgroundColor }]}>{children}</View>
        {position && (
          <View
            style={[
              styles.arrow,
              styles[position.side],
              { left: position.arrowAt - ARROW_SIDE / 2, backgroundColor, borderColor },
              { borderRightWidth: borderWidth, borderBottomWidth: borderWidth },
            ]}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'flex-start' },
  outside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  body: { maxWidth: 240 },
  black: { borderRadius: 8, padding: METRICS.SPACING_8, backgroundColor: COLORS.BLACK, boxShadow: SHADOWS[2] },
  arrow: { position: 'absolute', width: ARROW_SIDE, height: ARROW_SIDE },
  top: { bottom: 1 - ARROW_SIDE / 2, transform: [{ rotate: '45deg' }] },
  bottom: { top: 1 - ARROW_SIDE / 2, transform: [{ rotate: '225deg' }] },
});
