import { ActivityIndicator, StyleSheet } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { t } from './texts';

export function ListLoader() {
  return (
    <ActivityIndicator accessibilityLabel={t('loading')} size="large" color={COLORS.BRAND} style={styles.loader} />
  );
}

const styles = StyleSheet.create({
  loader: { height: 150 },
});
