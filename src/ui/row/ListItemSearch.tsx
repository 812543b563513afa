import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Keyboard } from '@/platform/input/Keyboard';
import { Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackgroundRippleColor } from '../touch/BackgroundRippleColor';
import { RipplePressable } from '../touch/RipplePressable';
import { t } from './texts';

interface Props {
  icon?: ReactNode;
  title?: ReactNode;
  subtitle?: string;
  onPress?(): void;
  iconAction?: ReactNode;
  onAction?(): void;
  /** What screen readers call the action; "Options" unless given. */
  actionName?: string;
}

/** The row of suggestions, and of recent and saved searches. */
export function ListItemSearch({ icon, title, subtitle, onPress, iconAction, onAction, actionName }: Props) {
  const hasAction = !!iconAction && !!onAction;

  // The action lies over the row, not in it: a screen reader can't reach a button inside another.
  return (
    <View style={styles.wrapper}>
      <RipplePressable
        backgroundRippleColor={BackgroundRippleColor.WHITE}
        onPress={() => onPress?.()}
        style={[styles.row, hasAction && styles.besideAction]}
      >
        <View style={styles.circle}>{icon}</View>
        <View style={styles.texts}>
          {typeof title === 'string' ? (
            <Text numberOfLines={upToLines(1)} style={styles.title}>
              {title}
            </Text>
          ) : (
            title
          )}
          {!!subtitle && (
            <Text size="small" numberOfLines={upToLines(1)} style={styles.subtitle}>
              {subtitle}
            </Text>
          )}
        </View>
      </RipplePressable>
      {hasAction && (
        <RipplePressable
          aria-label={actionName ?? t('options')}
          backgroundRippleColor={BackgroundRippleColor.WHITE}
          android_ripple={{ borderless: true, radius: 24 }}
          onPress={() => {
            Keyboard.dismiss();
            onAction();
          }}
          style={styles.action}
        >
          {iconAction}
        </RipplePressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: '100%' },
  row: {
    minHeight: METRICS.GRID_60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
  },
  besideAction: { paddingRight: METRICS.SPACING_60 },
  circle: {
    width: METRICS.GRID_32,
    height: METRICS.GRID_32,
    borderRadius: METRICS.GRID_16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.GREY_1,
  },
  texts: { flex: 1 },
  title: { lineHeight: 24, color: COLORS.BLACK },
  subtitle: { lineHeight: 20, color: COLORS.GREY_3 },
  action: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: METRICS.SPACING_8,
    justifyContent: 'center',
    paddingHorizontal: METRICS.SPACING_16,
  },
});
