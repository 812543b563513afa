import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectEvent } from '@/core/useEffectEvent';
import type { IconProps } from '@/theme/icons/icon';
import { IconArrowBottom } from '@/theme/icons/icons';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TouchableOpacity } from '../touch/TouchableOpacity';

const easing = Easing.bezier(0.2833, 0.99, 0.31833, 0.99);

/** The props of a text go to a label that is one. */
export interface AccordionProps extends Omit<TextProps, 'style'> {
  label?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  duration?: number;
  iconProps?: IconProps;
  /** When false the chevron is still drawn, but never turns. */
  isChevronDisplayed?: boolean;
  isOpenByDefault?: boolean;
  onOpened?(): void;
  /** After every opening or closing that wasn't interrupted, and after the animation at mount. */
  onFinished?(): void;
  style?: StyleProp<ViewStyle>;
  hitSlop?: TouchableOpacityProps['hitSlop'];
  /** For content whose height changes: without it the first height is kept. */
  enableAutoSizing?: boolean;
  /** Starts fully open, so it goes with `isOpenByDefault`. */
  disableMountingAnimation?: boolean;
  ref?: Ref<{ open(): void }>;
}

export function Accordion({
  label,
  children,
  contentStyle,
  duration = METRICS.ANIMATE_MEDIUM,
  iconProps,
  isChevronDisplayed = true,
  isOpenByDefault = false,
  onOpened,
  onFinished,
  style,
  hitSlop,
  enableAutoSizing = false,
  disableMountingAnimation = false,
  ref,
  ...labelProps
}: AccordionProps) {
  const [isOpen, setOpen] = useState(isOpenByDefault);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true) }), []);
  const [height, setHeight] = useState(0);
  const progress = useSharedValue(disableMountingAnimation ? 1 : 0);

  const finish = useEffectEvent(() => onFinished?.());
  const animateTo = useEffectEvent((target: number) => {
    progress.set(withTiming(target, { duration, easing }, (isComplete) => isComplete && scheduleOnRN(finish)));
  });
  useEffect(() => animateTo(isOpen ? 1 : 0), [isOpen]);

  const boxStyle = useAnimatedStyle(() => ({
    height: progress.get() * height,
    opacity: 0.4 + 0.6 * progress.get(),
    transform: [{ scaleY: progress.get() }],
  }));
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${isChevronDisplayed ? 180 * progress.get() : 0}deg` }],
  }));

  function toggle() {
    if (!isOpen) onOpened?.();
    setOpen(!isOpen);
  }

  function measure({ nativeEvent }: LayoutChangeEvent) {
    if (height === 0 || enableAutoSizing) setHeight(nativeEvent.layout.height);
  }

  return (
    <View style={style}>
      <TouchableOpacity aria-expanded={isOpen} hitSlop={hitSlop} onPress={toggle} style={styles.header}>
        {typeof label === 'string' ? (
          <Text size={14} fontWeight={600} {...labelProps} style={styles.label}>
            {label}
          </Text>
        ) : (
          label
        )}
        <Animated.View style={chevronStyle}>
          <IconArrowBottom {...iconProps} />
        </Animated.View>
      </TouchableOpacity>
      <Animated.View style={[styles.box, boxStyle]}>
        {/* `inert` keeps a browser's Tab key out of what is folded away. */}
        <View aria-hidden={!isOpen} {...{ inert: !isOpen }} onLayout={measure} style={[styles.content, contentStyle]}>
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flex: 1, marginRight: METRICS.SPACING_16, color: COLORS.BLACK },
  box: { overflow: 'hidden' },
  // Out of the flow, it has its own height even while the box has none.
  content: { position: 'absolute', width: '100%', paddingTop: METRICS.SPACING_24 },
});
