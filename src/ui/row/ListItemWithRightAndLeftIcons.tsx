import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import { TrackedPressable, type TrackedPressableProps } from '../touch/TrackedPressable';

type PressProps = Pick<TrackedPressableProps, 'role' | 'aria-label' | 'aria-checked' | 'aria-busy' | 'testID'>;

export interface ListItemProps extends PressProps {
  icon?: ReactNode;
  iconRight?: ReactNode;
  title?: string;
  titleColor?: string | null;
  numberOfLines?: number;
  renderTitle?(): ReactNode;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
  /** Reported on a press. */
  label?: string;
  onPress?(): unknown;
}

/** The row of menus and options. It takes touches only with a `label` or an `onPress`. */
export const ListItemWithRightAndLeftIcons = memo(function ListItemWithRightAndLeftIcons(props: ListItemProps) {
  const { icon, iconRight, title, titleColor, numberOfLines, renderTitle, subtitle, style, ...pressProps } = props;
  const row = (
    <View style={[styles.row, !!subtitle && styles.tall, style]}>
      {!!icon && <View style={styles.icon}>{icon}</View>}
      <View style={styles.texts}>
        {typeof renderTitle === 'function' ? (
          renderTitle()
        ) : (
          <Text numberOfLines={numberOfLines} style={[styles.text, { color: titleColor ?? COLORS.BLACK }]}>
            {title}
          </Text>
        )}
        {!!subtitle && <Text style={styles.text}>{subtitle}</Text>}
      </View>
      {!!iconRight && <View>{iconRight}</View>}
    </View>
  );

  if (!pressProps.label && !pressProps.onPress) return row;
  return (
    <TrackedPressable
      backgroundRippleColor={BackgroundRippleColor.WHITE}
      {...pressProps}
      onPress={() => pressProps.onPress?.()}
    >
      {row}
    </TrackedPressable>
  );
});

const styles = StyleSheet.create({
  // Least heights, so that a title of several lines isn't cut off.
  row: {
    width: '100%',
    minHeight: METRICS.GRID_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.GRID_12,
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
  },
  tall: { minHeight: 88 },
  icon: { height: METRICS.GRID_24, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  text: { lineHeight: 24, color: COLORS.GREY_3 },
});
