import { ActivityIndicator, StyleSheet } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { t } from './texts';

export function PageLoader({ color = COLORS.BRAND }: { color?: string }) {
  return (
    <ActivityIndicator size="small" color={color} accessibilityLabel={t('loading')} style={StyleSheet.absoluteFill} />
  );
}
