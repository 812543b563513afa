import { StyleSheet, View } from 'react-native';
import { IconCheck } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';

/** What reviewers ticked, each with a check mark. */
export function ReviewQualities({ qualities }: { qualities: readonly string[] }) {
  return (
    <View style={styles.qualities}>
      {qualities.map((quality) => (
        <Row key={quality} align="center" gap={METRICS.SPACING_8} style={styles.quality}>
          <IconCheck size={16} color={COLORS.BLACK} />
          <Text style={styles.text}>{quality}</Text>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  qualities: { flexDirection: 'row', flexWrap: 'wrap', columnGap: METRICS.SPACING_16, rowGap: METRICS.SPACING_4 },
  quality: { maxWidth: '100%' },
  text: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
});
