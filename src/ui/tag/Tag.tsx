import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';
import { MAX_TITLE_FONT_SCALE, ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { TrackingLabelProps } from '../touch/reportLabel';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import type { TagTheme } from './TAG_THEMES';

export interface TagProps extends Omit<ViewProps, 'children' | 'onBlur' | 'onFocus'>, TrackingLabelProps {
  tagTheme: TagTheme;
  /** Replaces the theme's. */
  icon?: ReactNode;
  isRound?: boolean;
  isSmall?: boolean;
  onPress?(event: GestureResponderEvent): unknown;
  /** A view that is never flattened away: a popover can measure it. */
  ref?: Ref<View>;
}

export function Tag({ tagTheme, icon, isRound, isSmall, onPress, label, style, ref, ...rest }: TagProps) {
  const { bgColor, fontColor = COLORS.BLACK, text } = tagTheme;
  const shownIcon = icon ?? tagTheme.icon;
  const boxStyle = [styles.box, isRound && styles.round, { backgroundColor: bgColor }, style];
  const content = (
    <>
      {!!shownIcon && <View style={styles.icon}>{shownIcon}</View>}
      <Text
        numberOfLines={3}
        fontWeight={600}
        maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
        style={[isSmall ? styles.smallText : styles.text, { color: fontColor }]}
      >
        {text}
      </Text>
    </>
  );

  return (
    <View ref={ref} collapsable={false} style={styles.anchor}>
      {onPress ? (
        <TrackedTouchableOpacity hitSlop={METRICS.SPACING_8} {...rest} label={label} onPress={onPress} style={boxStyle}>
          {content}
        </TrackedTouchableOpacity>
      ) : (
        <View {...rest} style={boxStyle}>
          {content}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  anchor: { maxWidth: '100%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    borderRadius: 3,
    paddingVertical: METRICS.SPACING_4,
    paddingHorizontal: METRICS.SPACING_8,
  },
  round: { borderRadius: 50, paddingVertical: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_16 },
  icon: { marginRight: METRICS.SPACING_4 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, minHeight: 20 },
  smallText: {
    ...ROOM_FOR_TAILS,
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 14,
    minHeight: 14 + 2 * ROOM_FOR_TAILS.paddingVertical,
  },
});
