import { StyleSheet, View } from 'react-native';
import { IconMegaphone } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

export function AlertsHeading({ title }: { title: string }) {
  return (
    <View style={styles.row}>
      <IconMegaphone size={16} color={COLORS.BLACK} />
      <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: METRICS.SPACING_8 },
  title: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
});
