import { StyleSheet, View } from 'react-native';
import { IconCross, IconTips } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { t as headerT } from '@/ui/header/texts';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { ClickableText } from '@/ui/text/ClickableText';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

export const ICON_TYPES = { TIPS: 'TIPS' } as const;

interface Props {
  text?: string;
  icon?: keyof typeof ICON_TYPES;
  actionText?: string;
  /** Reported on a press of the action. */
  actionLabel?: string;
  actionFunction?(): void;
  isCancellable?: boolean;
  actionClose?(): void;
}

/** Tells a member what is left for them to do. */
export function PendingCard({
  text,
  icon,
  actionText,
  actionLabel,
  actionFunction,
  isCancellable,
  actionClose,
}: Props) {
  return (
    <View style={styles.card}>
      {icon === ICON_TYPES.TIPS && <IconTips size={55} color={COLORS.PAPER_1} bgColor={COLORS.PAPER_3} />}
      <View style={styles.texts}>
        {!!text && (
          <Text size="h4" style={styles.text}>
            {text}
          </Text>
        )}
        {!!actionText && (
          <ClickableText fontWeight={600} label={actionLabel} onPress={actionFunction} style={styles.action}>
            {actionText}
          </ClickableText>
        )}
      </View>
      {isCancellable && (
        <TrackedTouchableOpacity
          label={TOUCH.CLOSE}
          aria-label={headerT('close')}
          onPress={actionClose}
          style={styles.close}
        >
          <IconCross size={METRICS.GRID_12} />
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    marginHorizontal: METRICS.SPACING_24,
    marginVertical: METRICS.SPACING_4,
    padding: METRICS.SPACING_16,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    boxShadow: SHADOWS.soft,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  text: { lineHeight: 28, color: COLORS.BLACK },
  action: { paddingTop: METRICS.SPACING_12, paddingBottom: METRICS.SPACING_4, color: COLORS.BRAND },
  close: { position: 'absolute', top: 0, right: 0, padding: METRICS.SPACING_12 },
});
