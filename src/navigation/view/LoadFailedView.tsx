import { StyleSheet, View } from 'react-native';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { t } from '../texts';

/** In a browser a screen's code comes over the network, and may not arrive. */
export function LoadFailedView({ onRetry }: { onRetry(): void }) {
  return (
    <View style={styles.page}>
      <IconLogo size={METRICS.GRID_56} />
      <Text role="heading" size="h3" fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.title}>
        {t('loadFailed')}
      </Text>
      <Button text={t('retry')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_16,
    padding: METRICS.SPACING_24,
    backgroundColor: COLORS.PAPER_3,
  },
  title: { marginTop: METRICS.SPACING_8, color: COLORS.BLACK, textAlign: 'center' },
});
