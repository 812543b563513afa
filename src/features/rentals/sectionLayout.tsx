import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Separator as Rule } from '@/ui/layout/Separator';

/** The scroll view of a rental's ad, for its guest and for its host. */
export const Container = ({ style, ...rest }: ComponentProps<typeof Animated.ScrollView>) => (
  <Animated.ScrollView scrollEventThrottle={1} {...rest} style={[styles.container, style]} />
);

/** The column of sections, under the photos. */
export const ContentContainer = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.content, style]} />;

export const SectionTitle = ({ style, ...rest }: TextProps) => (
  <Text role="heading" size="h6" fontWeight={700} {...rest} style={[styles.title, style]} />
);

/** Closes a section. */
export const Separator = () => <Rule style={styles.separator} />;

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { ...PAGE_COLUMN, padding: METRICS.SPACING_24 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  separator: { marginVertical: METRICS.SPACING_32, marginHorizontal: 0 },
});
