import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from './texts';

export const SendFailure = () => (
  <Text size="small" style={styles.text}>
    {t('sendFailed')}
  </Text>
);

const styles = StyleSheet.create({ text: { marginTop: METRICS.SPACING_4, color: COLORS.ERROR } });
