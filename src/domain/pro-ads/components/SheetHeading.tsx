import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

interface Props {
  above?: ReactNode;
  title: string;
  titleSize?: number;
  text: string;
}

/** The centred title and sentence of the boosters' sheets. */
export function SheetHeading({ above, title, titleSize = 22, text }: Props) {
  return (
    <View style={styles.heading}>
      {!!above && <View style={styles.above}>{above}</View>}
      <Text role="heading" size={titleSize} fontWeight={600} style={[styles.text, { lineHeight: titleSize + 8 }]}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: METRICS.SPACING_8 },
  above: { alignItems: 'center', marginBottom: METRICS.SPACING_4 },
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
});
