import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { elapsedPercent, type DateRange } from './elapsedPercent';

const ELAPSED_COLOR = 'rgba(0,0,0,0.1)';

interface Props {
  dates?: DateRange | null;
  icon?: ReactNode;
  text?: string;
}

/** A badge, darkened by the share of its period that has passed. It has no timer: its caller draws it again. */
export function CountdownProgressBar({ dates, icon, text }: Props) {
  const percent = elapsedPercent(dates);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={text}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={styles.badge}
    >
      <View style={StyleSheet.absoluteFill}>
        <View style={[styles.elapsed, { width: `${percent}%` }]} />
      </View>
      <View>{icon}</View>
      <Text fontWeight={600} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scale(248),
    paddingVertical: METRICS.SCALED.SPACING_8,
    paddingHorizontal: METRICS.SCALED.SPACING_16,
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: COLORS.WARNING,
  },
  elapsed: { height: '100%', backgroundColor: ELAPSED_COLOR },
  text: { flexShrink: 1, margin: METRICS.SCALED.SPACING_4, lineHeight: scale(24), color: COLORS.BLACK },
});
