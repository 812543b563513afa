import { StyleSheet, View } from 'react-native';
import { FoxDigging, IconMibbleLocationMarker } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from './texts';

export function MapEmptyState({ searchText }: { searchText: string }) {
  return (
    <View style={styles.notice}>
      <FoxDigging />
      <Text role="heading" size={22} fontWeight={600} style={styles.emptyTitle}>
        {t('emptyState.title', { searchText })}
      </Text>
      <Text style={styles.advice}>{t('emptyState.subtitle')}</Text>
    </View>
  );
}

export function PreciseLocationHint() {
  return (
    <View style={styles.notice}>
      <IconMibbleLocationMarker size={80} />
      <Text style={styles.advice}>{t('helpWithPreciseLocation')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    paddingVertical: METRICS.SPACING_24,
    paddingHorizontal: METRICS.SPACING_24,
  },
  emptyTitle: { maxWidth: '100%', textAlign: 'center', color: COLORS.BLACK },
  advice: { lineHeight: 24, textAlign: 'center', color: COLORS.NEUTRAL_400 },
});
