/*
 * Draws a heading and three illustrated lines of text for the payout prompts.
 */
import { StyleSheet, View } from 'react-native';
import { IconMibbleHand1, IconMibbleHand2, IconMibbleHand3 } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RichText } from '@/ui/text/RichText';

/**
 * The position links a picture to its text: the first hand goes with texts[0], the third with
 * texts[2].
 */
const HANDS = [IconMibbleHand1, IconMibbleHand2, IconMibbleHand3];

/**
 * The tuple makes the compiler demand exactly one text for each of the three hands.
 */
export function Advantages({ title, texts }: { title: string; texts: [string, string, string] }) {
  return (
    <View style={styles.advantages}>
      <Text role="heading" fontWeight={600} style={styles.paragraph}>
        {title}
      </Text>
      {HANDS.map((Hand, index) => (
        <View key={index} style={styles.row}>
          <Hand />
          <RichText size="small" style={styles.advantage}>
            {texts[index]}
          </RichText>
        </View>
      ))}
    </View>
  );
}

/**
 * With flex 1 the text takes the width left beside the hand and wraps there.
 */
const styles = StyleSheet.create({
  paragraph: { lineHeight: 24, color: COLORS.BLACK },
  advantages: { gap: METRICS.SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  advantage: { flex: 1, lineHeight: 20, color: COLORS.BLACK },
});
