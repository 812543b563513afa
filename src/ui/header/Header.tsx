import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';

/** Without the status bar. */
export const DEFAULT_HEADER_HEIGHT = 56;
export const SLOT_WIDTH = 56;
const RIGHT_GAP = 10;

/** Beside its buttons the longest title must fit the smallest phones, and large letters. */
export const TITLE_FONT = {
  fontWeight: 600,
  numberOfLines: 1,
  size: IS_NARROW ? 15 : 16,
  maxFontSizeMultiplier: IS_NARROW ? 1.2 : 1.3,
} as const;

export interface HeaderProps {
  title?: string;
  titleColor?: string;
  /** Replaces the title. */
  center?: ReactNode;
  centerStyle?: StyleProp<ViewStyle>;
  left?: ReactNode;
  leftStyle?: StyleProp<ViewStyle>;
  leftWidth?: number;
  right?: ReactNode;
  rightStyle?: StyleProp<ViewStyle>;
  rightWidth?: number;
  height?: number;
  hasBorder?: boolean;
  /** By default only a header that floats has one. */
  hasShadow?: boolean;
  isAbsolute?: boolean;
  isVisible?: boolean;
  /** May be animated. It has no say in the bar's height, place and shadow. */
  style?: ComponentProps<typeof Animated.View>['style'];
  'aria-hidden'?: boolean;
}

/** What the slots take of the bar: with large letters a button is wider than its usual place. */
function useSlotWidths() {
  const [slotWidths, setSlotWidths] = useState({ left: SLOT_WIDTH, right: SLOT_WIDTH });
  const measure =
    (side: keyof typeof slotWidths, gap = 0) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const slotWidth = Math.max(SLOT_WIDTH, Math.ceil(layout.width) + gap);
      setSlotWidths((known) => (known[side] === slotWidth ? known : { ...known, [side]: slotWidth }));
    };
  return { ...slotWidths, measure };
}

/** The plain top bar: a title between two slots, in the middle of the bar unless it needs their difference. */
export function Header({
  title,
  titleColor = COLORS.BLACK,
  center,
  centerStyle,
  left,
  leftStyle,
  leftWidth = SLOT_WIDTH,
  right,
  rightStyle,
  rightWidth = SLOT_WIDTH,
  height = DEFAULT_HEADER_HEIGHT,
  hasBorder = false,
  isAbsolute = false,
  hasShadow = isAbsolute,
  isVisible = true,
  style,
  'aria-hidden': isHidden = !isVisible,
}: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const { left: leftSlotWidth, right: rightSlotWidth, measure } = useSlotWidths();
  const placementStyle: ViewStyle = {
    position: isAbsolute ? 'absolute' : 'relative',
    height: top + height,
    paddingTop: top,
    transform: [{ translateY: isVisible ? 0 : -(top + height) }],
  };

  return (
    <Animated.View
      aria-hidden={isHidden}
      style={[styles.bar, hasBorder && styles.border, style, placementStyle, isVisible && hasShadow && styles.shadow]}
    >
      <View onLayout={measure('left')} style={[styles.slot, styles.left, { height, minWidth: leftWidth }, leftStyle]}>
        {left}
      </View>
      {center ? (
        <View style={[styles.center, centerStyle]}>{center}</View>
      ) : (
        !!title && (
          <View style={[styles.titleRow, { marginLeft: leftSlotWidth, marginRight: rightSlotWidth }]}>
            <View style={[styles.spacer, { maxWidth: Math.max(0, rightSlotWidth - leftSlotWidth) }]} />
            <Text role="heading" {...TITLE_FONT} numberOfLines={2} style={[styles.title, { color: titleColor }]}>
              {title}
            </Text>
            <View style={[styles.spacer, { maxWidth: Math.max(0, leftSlotWidth - rightSlotWidth) }]} />
          </View>
        )
      )}
      <View
        onLayout={measure('right', RIGHT_GAP)}
        style={[styles.slot, styles.right, { height, minWidth: rightWidth }, rightStyle]}
      >
        {right}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    top: 0,
    zIndex: 2,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
  },
  border: { borderBottomWidth: 1, borderBottomColor: COLORS.GREY_1 },
  shadow: { boxShadow: `0 3px 4px ${COLORS.GREY_3}33` },
  center: { minWidth: '70%', flexShrink: 1, height: '100%', justifyContent: 'center' },
  titleRow: { flex: 1, flexDirection: 'row', justifyContent: 'center', paddingHorizontal: METRICS.SPACING_8 },
  title: { ...ROOM_FOR_TAILS, flexShrink: 1, lineHeight: 19, textAlign: 'center' },
  // It takes only what the title leaves: by a hair less than its width, that would lose its last letters.
  spacer: { flex: 1 },
  slot: { position: 'absolute', bottom: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  left: { left: 0 },
  right: { right: RIGHT_GAP },
});
