/*
 * Draws a centred column of an illustration, a title and a line of text, all handed in by the
 * caller. It keeps no state and chooses no words itself: StatsGraph, for one, passes texts that
 * are already translated.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

/** In place of a chart or a list that has nothing to show yet. */
export function NothingYet({ picture, title, text }: { picture: ReactNode; title: string; text: string }) {
  return (
    <View style={styles.nothing}>
      {picture}
      <Text size="h6" fontWeight={600} style={[styles.title, styles.centred]}>
        {title}
      </Text>
      <Text style={[styles.text, styles.centred]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', gap: METRICS.SPACING_8, paddingVertical: METRICS.SPACING_8 },
  title: { lineHeight: 24, color: COLORS.BLACK },
  text: { lineHeight: 22, color: COLORS.GREY_3 },
  centred: { textAlign: 'center' },
});
