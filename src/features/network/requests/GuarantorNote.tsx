/*
 * Lays out a drawing beside a title and a body, both given by the caller, so that the same note
 * can address the sponsor or the sponsored.
 */
import { StyleSheet, View } from 'react-native';
import { HighFiveDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

/** Tells either side what a sponsorship commits to. */
export function GuarantorNote({ title, body }: { title: string; body: string }) {
  return (
    <View style={styles.row}>
      <HighFiveDrawing size={80} />
      <View style={styles.column}>
        <Text size="small" fontWeight={600} style={styles.text}>
          {title}
        </Text>
        <Text size="small" style={styles.text}>
          {body}
        </Text>
      </View>
    </View>
  );
}

/**
 * The column takes the width left by the drawing, so long text wraps beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  column: { flex: 1, gap: METRICS.SPACING_4 },
  text: { lineHeight: 20, color: COLORS.BLACK },
});
