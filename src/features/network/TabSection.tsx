import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Separator } from '@/ui/layout/Separator';

/** The side margins of the centre's tabs. Rows take them inside, so that a press lights the whole width. */
export const TAB_MARGINS = { paddingHorizontal: METRICS.SPACING_24 };

export function TabSection({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View>
      <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

export const RowLine = () => <Separator style={styles.line} />;

const styles = StyleSheet.create({
  title: { ...TAB_MARGINS, marginBottom: METRICS.SPACING_16, lineHeight: 24, color: COLORS.BLACK },
  line: { marginVertical: 0, marginHorizontal: METRICS.SPACING_24 },
});
