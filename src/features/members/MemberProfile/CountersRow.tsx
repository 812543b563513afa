import { ActivityIndicator, PixelRatio, StyleSheet, View } from 'react-native';
import { MAX_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { RetryButton } from '@/ui/list/RetryButton';
import { t } from './texts';

const COUNTERS = ['nbSponsors', 'nbAds', 'nbReviews'] as const;

/** Undefined while it loads; null when it couldn't be had. */
type Count = number | null | undefined;

function CounterCard({ count, label }: { count: Count; label: string }) {
  return (
    <View accessible testID="counter" style={styles.card}>
      {count === undefined ? (
        <ActivityIndicator size="small" color={COLORS.BRAND} style={styles.spinner} />
      ) : (
        <Text size={22} fontWeight={700} style={styles.count}>
          {count ?? '–'}
        </Text>
      )}
      <Text size="small" style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

export function CountersRow({ onRetry, ...counts }: Record<(typeof COUNTERS)[number], Count> & { onRetry(): void }) {
  return (
    <View>
      <Row gap={METRICS.SPACING_12} style={styles.row}>
        {COUNTERS.map((name) => (
          <CounterCard key={name} count={counts[name]} label={t(`counters.${name}`, { count: counts[name] ?? 0 })} />
        ))}
      </Row>
      {Object.values(counts).includes(null) && <RetryButton onPress={onRetry} />}
    </View>
  );
}

const COUNT_HEIGHT = 28;
/** The longest label's. In large letters three may not fit beside each other. */
const CARD_WIDTH = 76 * Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', rowGap: METRICS.SPACING_12 },
  card: {
    flexGrow: 1,
    flexBasis: CARD_WIDTH,
    alignItems: 'center',
    paddingVertical: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_4,
    borderWidth: 1,
    borderColor: COLORS.PAPER_2,
    borderRadius: 16,
  },
  spinner: { height: COUNT_HEIGHT },
  count: { lineHeight: COUNT_HEIGHT, color: COLORS.BLACK },
  label: { lineHeight: 20, textAlign: 'center', color: COLORS.BLACK },
});
