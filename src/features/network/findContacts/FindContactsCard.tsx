import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconCheck, IconWarningTriangleOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { TAB_MARGINS } from '../TabSection';
import { cardT } from './texts';

export const CARD_ICON_SIZE = 40;
const MARK_SIZE = 14;

export interface FindContactsCardProps {
  icon?: ReactNode;
  title?: string;
  /** The second line. */
  infos?: string;
  onPress?(): unknown;
  isDisabled?: boolean;
  isLoading?: boolean;
  isDone?: boolean;
  hasError?: boolean;
  label?: string;
  /** "STACKED" is a flat row, for a list with separators. */
  displayMode?: 'CARD' | 'STACKED';
}

function StatusMark({ isLoading, hasError, isDone }: FindContactsCardProps) {
  if (isLoading) return <ActivityIndicator aria-hidden size="small" color={COLORS.BRAND} />;
  if (hasError) return <IconWarningTriangleOutline testID="sync_failed" size={MARK_SIZE} color={COLORS.ERROR} />;
  return isDone && <IconCheck testID="sync_done" size={MARK_SIZE} color={COLORS.BRAND} />;
}

/** One way of finding people whom the member knows, and how its last use went. */
export function FindContactsCard(props: FindContactsCardProps) {
  const { icon, title, infos, onPress, isDisabled = false, isLoading, hasError, label, displayMode = 'CARD' } = props;
  const line = isLoading ? cardT('syncInProgress') : infos;
  const lookStyle = displayMode === 'STACKED' ? TAB_MARGINS : [styles.card, isDisabled ? styles.flat : styles.raised];

  return (
    <TrackedPressable
      label={label}
      disabled={isDisabled}
      aria-busy={isLoading}
      onPress={() => onPress?.()}
      style={[styles.row, lookStyle]}
    >
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <Text fontWeight={600} style={styles.title}>
          {title}
        </Text>
        {!!line && (
          <View style={styles.status}>
            <StatusMark {...props} />
            <Text size="small" style={[styles.infos, hasError && !isLoading && styles.failed]}>
              {line}
            </Text>
          </View>
        )}
      </View>
    </TrackedPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    // Room for the second line, which comes and goes.
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    paddingVertical: METRICS.SPACING_12,
  },
  card: { paddingHorizontal: METRICS.SPACING_16, borderWidth: 1, borderRadius: 8, backgroundColor: COLORS.WHITE },
  raised: { borderColor: COLORS.WHITE, boxShadow: SHADOWS.soft },
  flat: { borderColor: COLORS.GREY_2 },
  icon: { width: CARD_ICON_SIZE, alignItems: 'center' },
  texts: { flex: 1, gap: METRICS.SPACING_2 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  status: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_4 },
  infos: { flexShrink: 1, lineHeight: 20, color: COLORS.PAPER_1 },
  failed: { color: COLORS.ERROR },
});
