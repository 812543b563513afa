import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';

/** The frame of a page of specimens. A page that shows a whole screen draws its own. */
export function GalleryPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <Text role="heading" size="h2" fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { gap: METRICS.SPACING_24, padding: METRICS.SPACING_16 },
  title: { color: COLORS.BLACK },
});
