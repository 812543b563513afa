/*
 * A label stands above a large number, with the number of an earlier period below it when one is
 * given. `value` and `onRetry` decide what is drawn: with neither, a skeleton; with `onRetry`
 * alone, the label and an offer to try again; with a value, the figure, even if a later request
 * failed.
 */
import { StyleSheet, View } from 'react-native';
import { formatQVLLocaleToIntlLocale } from '@/i18n/locales';
import { numberFormatOf } from '@/i18n/numbers';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { InlineFailure } from '../InlineFailure';

interface Props {
  label: string;
  /**
   * Only undefined counts as missing: 0 is a real figure and is shown as such.
   */
  value?: number;
  locale?: string;
  previousStat?: { label: string; value?: number };
  isOutline?: boolean;
  /** Given when the request failed: without a value, it is offered in place of the skeleton. */
  onRetry?(): void;
}

/** One large figure, and that of the period before. */
export function ProStatBlock({ label, value, locale = 'fr_FR', previousStat, isOutline, onRetry }: Props) {
  // This is false without an outline, which React Native accepts as no style.
  const frame = isOutline && styles.outline;
  // The height depends on whether `previousStat` is given, not on whether its number has come, and
  // it serves the skeleton as well as the content, so the block keeps the same minimum in both.
  // The short one is the two line heights of label and figure: 23 + 57 = 80.
  const height = previousStat ? styles.tall : styles.short;

  if (value === undefined && !onRetry) {
    return (
      <View style={frame}>
        <Skeleton gap={METRICS.SPACING_12} style={height}>
          <Bone width={100} />
          <Bone width={60} height={42} />
          {previousStat && <Bone width={100} />}
        </Skeleton>
      </View>
    );
  }

  return (
    <View style={frame}>
      <View style={height}>
        <Text style={styles.label}>{label}</Text>
        {value === undefined ? (
          onRetry && <InlineFailure onRetry={onRetry} style={styles.failure} />
        ) : (
          <Text size={42} fontWeight={600} style={styles.figure}>
            {numberFormatOf(formatQVLLocaleToIntlLocale(locale)).format(value)}
          </Text>
        )}
        {value !== undefined && previousStat && (
          <View style={styles.previous}>
            <Text size="small" style={styles.grey}>
              {previousStat.label}
            </Text>
            <Text fontWeight={700} style={styles.grey}>
              {previousStat.value}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outline: { padding: METRICS.SPACING_24, borderRadius: 16, borderWidth: 1, borderColor: COLORS.GREY_2 },
  short: { minHeight: 80 },
  tall: { minHeight: 108 },
  label: { lineHeight: 23, color: COLORS.BLACK },
  figure: { lineHeight: 57, color: COLORS.BLACK },
  failure: { flexGrow: 1 },
  previous: { flexDirection: 'row', alignItems: 'baseline', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_4 },
  grey: { lineHeight: 22, color: COLORS.GREY_3 },
});
