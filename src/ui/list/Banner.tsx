import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';

const BACKGROUNDS = { success: COLORS.SUCCESS, warning: COLORS.WARNING, danger: COLORS.ERROR, info: COLORS.INFO };

interface Props extends ViewProps {
  type?: keyof typeof BACKGROUNDS;
  center?: boolean;
  actionText?: string;
  action?(): unknown;
  /** The tracking label of the action. */
  actionLabel?: string;
}

/** A coloured strip across the screen; nothing without a text. */
export function Banner({ type = 'success', center, actionText, action, actionLabel, children, style, ...rest }: Props) {
  if (!children) return null;
  const backgroundColor = BACKGROUNDS[type] ?? BACKGROUNDS.success;

  return (
    <View {...rest} style={[styles.banner, center && styles.centred, { backgroundColor }, style]}>
      <Text size="h6" style={styles.text}>
        {children}
      </Text>
      {!!actionText && (
        <TrackedTouchableOpacity label={actionLabel} onPress={action} style={styles.action}>
          <Text fontWeight={600} style={styles.actionText}>
            {actionText}
          </Text>
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    padding: METRICS.SCALED.SPACING_8,
  },
  centred: { justifyContent: 'center' },
  text: { flex: 1, color: COLORS.WHITE, textAlign: 'center' },
  action: {
    marginHorizontal: METRICS.SCALED.SPACING_8,
    padding: scale(8),
    borderWidth: 1,
    borderColor: COLORS.WHITE,
    borderRadius: 4,
  },
  actionText: { color: COLORS.WHITE },
});
