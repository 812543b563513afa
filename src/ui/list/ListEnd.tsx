import { ActivityIndicator, StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { t } from './texts';

/** Below the last row: a spinner while the next page loads, else the text if there is one. */
export function ListEnd({ isLoading, text }: { isLoading?: boolean; text?: string }) {
  if (isLoading)
    return <ActivityIndicator accessibilityLabel={t('loading')} color={COLORS.BRAND} style={styles.loader} />;
  if (!text) return null;
  return (
    <Text size="h6" style={styles.text}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  loader: { marginBottom: 100, padding: 6 },
  text: { padding: 20, paddingBottom: 90, color: COLORS.GREY_3, textAlign: 'center' },
});
