import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';

/** What stands in the place of a screen: the logo, one line, and what follows it. */
export function EmptyPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.page}>
      <IconLogo size={METRICS.GRID_56} />
      <Text role="heading" size="h3" fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_16,
    padding: METRICS.SPACING_24,
    backgroundColor: COLORS.PAPER_3,
  },
  title: { marginTop: METRICS.SPACING_8, color: COLORS.BLACK, textAlign: 'center' },
});
