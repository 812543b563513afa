import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from '../texts';
import { EmptyPage } from './EmptyPage';

/** In a browser a screen's code comes over the network, and may not arrive. */
export function LoadFailedView({ onRetry }: { onRetry(): void }) {
  return (
    <EmptyPage title={t('loadFailed')}>
      <Pressable role="button" onPress={onRetry} style={styles.button}>
        <Text fontWeight={700} style={styles.label}>
          {t('retry')}
        </Text>
      </Pressable>
    </EmptyPage>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: METRICS.SPACING_24,
    paddingVertical: METRICS.SPACING_12,
    borderRadius: METRICS.GRID_24,
    backgroundColor: COLORS.BRAND_DARKER,
  },
  label: { color: COLORS.WHITE },
});
