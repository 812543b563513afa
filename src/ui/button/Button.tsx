import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { haptics } from '@/platform/input/haptics';
import { MAX_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor as RIPPLE } from '../touch/BackgroundRippleColor';
import { TrackedPressable, type TrackedPressableProps } from '../touch/TrackedPressable';

const TYPES = {
  primary: { fill: COLORS.BRAND, text: COLORS.WHITE, ripple: RIPPLE.GREEN, spinner: COLORS.WHITE },
  secondary: { fill: COLORS.GREY_1, text: COLORS.BLACK, ripple: RIPPLE.GREY, spinner: COLORS.BRAND },
  tertiary: { fill: 'transparent', text: COLORS.BRAND, ripple: RIPPLE.WHITE, spinner: COLORS.BRAND },
  warning: { fill: COLORS.ERROR, text: COLORS.WHITE, ripple: RIPPLE.RED, spinner: COLORS.WHITE },
};

// With its reach, a button of any size is 44 points high for a finger.
const SIZES = {
  small: {
    hitSlop: 6,
    wrapper: { borderRadius: 18 },
    surface: { minHeight: METRICS.GRID_32, borderRadius: 18, paddingHorizontal: METRICS.SPACING_16 },
    text: { fontSize: 12, lineHeight: 18 },
    icon: { marginRight: METRICS.SPACING_8 },
  },
  medium: {
    hitSlop: 2,
    wrapper: { borderRadius: 4 },
    surface: { minHeight: METRICS.GRID_40, borderRadius: 8, paddingHorizontal: METRICS.SPACING_16 },
    text: { fontSize: 16, lineHeight: 24 },
    icon: { marginRight: METRICS.SPACING_12 },
  },
  big: {
    hitSlop: 0,
    wrapper: { borderRadius: 4 },
    surface: {
      minHeight: METRICS.GRID_44,
      borderRadius: 8,
      paddingHorizontal: IS_NARROW ? METRICS.SPACING_12 : METRICS.SPACING_20,
    },
    text: { fontSize: 16, lineHeight: 24 },
    icon: { marginRight: METRICS.SPACING_12 },
  },
};

export const ICON_ONLY_WIDTH = 60;

export interface ButtonProps extends Omit<TrackedPressableProps, 'children' | 'disabled' | 'haptic'> {
  type?: keyof typeof TYPES;
  size?: keyof typeof SIZES;
  /** Without it the button is its icon alone, and needs an `aria-label`. */
  text?: string;
  icon?: ReactNode;
  /** Takes the place of the spinner. */
  iconRight?: ReactNode;
  /** A loading button can still be pressed. */
  isLoading?: boolean;
  isDisabled?: boolean;
  hasHaptic?: boolean;
  /** The text takes the free width, which sends the icons to both ends. */
  outwardAlignedIcons?: boolean;
  textColor?: string;
  /** Less than usual for buttons that share a line. */
  maxFontSizeMultiplier?: number;
  textTransform?: TextStyle['textTransform'];
  /** `style` is the wrapper's; this is the pressable surface's. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Button({
  type = 'primary',
  size = 'big',
  text,
  icon,
  iconRight,
  isLoading = false,
  isDisabled = false,
  hasHaptic = false,
  onPress,
  outwardAlignedIcons = false,
  textColor,
  maxFontSizeMultiplier = MAX_FONT_SCALE,
  textTransform = 'none',
  style,
  buttonStyle,
  textStyle,
  ...rest
}: ButtonProps) {
  const colors = TYPES[type] ?? TYPES.primary;
  const sizeStyles = SIZES[size];
  const rightIcon = iconRight || (isLoading && <ActivityIndicator aria-hidden size="small" color={colors.spinner} />);

  // Not the surface's own `haptic`, which would play before the report.
  function press(event: GestureResponderEvent) {
    if (hasHaptic) haptics.trigger('impactLight');
    onPress?.(event);
  }

  return (
    // What the wrapper clips, it would also keep from touches.
    <View hitSlop={sizeStyles.hitSlop} style={[styles.wrapper, sizeStyles.wrapper, style]}>
      <TrackedPressable
        aria-busy={isLoading}
        hitSlop={sizeStyles.hitSlop}
        backgroundRippleColor={colors.ripple}
        {...rest}
        disabled={isDisabled}
        // Android fades each layer by itself: white words would melt into the colour behind them.
        needsOffscreenAlphaCompositing={isDisabled}
        onPress={press}
        style={[
          styles.surface,
          sizeStyles.surface,
          { backgroundColor: colors.fill },
          type === 'tertiary' && styles.outlined,
          !text && styles.iconOnly,
          isDisabled && styles.disabled,
          buttonStyle,
        ]}
      >
        {!!icon && <View style={!!text && sizeStyles.icon}>{icon}</View>}
        {!!text && (
          <Text
            fontWeight={600}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            style={[
              styles.text,
              sizeStyles.text,
              outwardAlignedIcons && styles.growing,
              { color: textColor ?? colors.text, textTransform },
              textStyle,
            ]}
          >
            {text}
          </Text>
        )}
        {!!rightIcon && <View style={!!(text || icon) && styles.right}>{rightIcon}</View>}
      </TrackedPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { maxWidth: '100%', overflow: 'hidden' },
  // A keyboard's focus ring is drawn inside, or the wrapper would clip it.
  surface: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
  outlined: { borderWidth: 1, borderColor: COLORS.BRAND },
  iconOnly: { width: ICON_ONLY_WIDTH },
  disabled: { opacity: 0.5 },
  text: { flexShrink: 1, paddingVertical: METRICS.SPACING_4, textAlign: 'center' },
  growing: { flexGrow: 1 },
  right: { marginLeft: METRICS.SCALED.SPACING_12 },
});
