import { StyleSheet, View } from 'react-native';
import { useTenantPack } from '@/domain/tenancy/components/useTenantPack';
import { IconMibbleKey } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { t } from './texts';

export function TenantPackBanner() {
  const { buy, isLoading } = useTenantPack();
  return (
    <View style={styles.banner}>
      <IconMibbleKey size={METRICS.GRID_52} />
      <View style={styles.column}>
        <Text fontWeight={700} style={styles.headline}>
          {t('tenant_pack_banner.headline')}
        </Text>
        <Text size={14} style={styles.body}>
          {t('tenant_pack_banner.body')}
        </Text>
        <Button
          size="small"
          text={t('tenant_pack_banner.cta')}
          isLoading={isLoading}
          isDisabled={isLoading}
          onPress={buy}
          style={styles.button}
          buttonStyle={styles.surface}
        />
      </View>
    </View>
  );
}

const { SPACING_4, SPACING_8, SPACING_12 } = METRICS;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: SPACING_8,
    paddingVertical: METRICS.SPACING_16,
    paddingHorizontal: SPACING_12,
    borderRadius: 8,
    backgroundColor: COLORS.PAPER_3,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: SPACING_8 },
  headline: { lineHeight: 22, color: COLORS.BLACK },
  body: { lineHeight: 20, color: COLORS.BLACK },
  button: { maxWidth: '100%', marginTop: SPACING_4 },
  surface: { paddingHorizontal: SPACING_12 },
});
