/*
 * Draws a card whose parts depend on what the caller passes. The heading row is always laid out,
 * the status row needs a non-empty `subtitle`, and the pressable foot needs an `action`.
 * `subtitleType` selects an icon and its colour from a table, while the status text itself keeps
 * one fixed colour. Nothing is stored here: loading, wording and the press handler all come in as
 * props.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconChecked, IconDelete, IconInformation, IconWarning } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '../touch/TrackedTouchableOpacity';
import { Card } from './Card';
import { t } from './texts';

/**
 * `subtitleType` takes the values, not the keys: a warning is 'WARN'. ICONS_BY_TYPE is keyed by
 * these same values, so a new type needs an entry there under its value.
 */
export const INFO_TYPES = { INFO: 'INFO', WARNING: 'WARN', ERROR: 'ERROR', SUCCESS: 'SUCCESS' } as const;
type InfoType = (typeof INFO_TYPES)[keyof typeof INFO_TYPES];

const STATUS_COLOR = '#757575';
const ICONS_BY_TYPE = {
  INFO: { Icon: IconInformation, color: COLORS.GREY_3 },
  WARN: { Icon: IconWarning, color: COLORS.ERROR },
  ERROR: { Icon: IconDelete, color: COLORS.ERROR },
  SUCCESS: { Icon: IconChecked, color: COLORS.SUCCESS },
};
/**
 * Same icon as INFO but in the success colour, so leaving the type out looks different from
 * passing 'INFO'.
 */
const DEFAULT_ICON = { Icon: IconInformation, color: COLORS.SUCCESS };

interface Props {
  title?: string;
  /**
   * Only adds a spinner beside the title; the status, the children and the action stay, and the
   * action can still be pressed.
   */
  isLoading?: boolean;
  /** The status line. */
  subtitle?: string;
  /**
   * Without a `subtitle` this changes nothing on screen, since the icon sits in the status row.
   */
  subtitleType?: InfoType;
  children?: ReactNode;
  /**
   * `fn` is called without the press event. Only `analyticsLabel` is handed on for tracking; the
   * visible `label` never stands in for it.
   */
  action?: { label: string; fn(): unknown; analyticsLabel?: string };
}

/** A titled card with a status line, free content and an action at its foot. */
export function InfosCard({ title, isLoading, subtitle, subtitleType, children, action }: Props) {
  const { Icon, color } = (subtitleType && ICONS_BY_TYPE[subtitleType]) ?? DEFAULT_ICON;
  return (
    <Card hasShadow style={styles.card}>
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <Text role="heading" size={scale(18)} fontWeight={700} style={styles.title}>
            {title}
          </Text>
          {isLoading && <ActivityIndicator accessibilityLabel={t('loading')} size="small" color={COLORS.BRAND_LIGHT} />}
        </View>
        {!!subtitle && (
          <View style={styles.statusRow}>
            <View style={styles.icon}>
              <Icon size={scale(16)} color={color} />
            </View>
            <Text size={scale(16)} style={styles.status}>
              {subtitle}
            </Text>
          </View>
        )}
        {children}
      </View>
      {action && (
        <TrackedTouchableOpacity label={action.analyticsLabel} onPress={() => action.fn()} style={styles.action}>
          <Text size={scale(16)} style={styles.actionText}>
            {action.label}
          </Text>
        </TrackedTouchableOpacity>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, marginVertical: METRICS.SCALED.SPACING_16 },
  content: { padding: METRICS.SCALED.SPACING_16 },
  titleRow: { flexDirection: 'row', marginBottom: METRICS.SCALED.SPACING_16 },
  title: { flex: 1, lineHeight: scale(22), color: COLORS.BLACK },
  statusRow: { flexDirection: 'row' },
  icon: { margin: METRICS.SCALED.SPACING_4 },
  status: { flex: 1, marginHorizontal: METRICS.SCALED.SPACING_8, lineHeight: scale(24), color: STATUS_COLOR },
  action: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scale(48),
    borderTopWidth: 1,
    borderTopColor: COLORS.GREY_1,
  },
  actionText: { lineHeight: scale(24), color: COLORS.BRAND },
});
