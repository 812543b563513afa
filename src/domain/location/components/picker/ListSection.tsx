/*
 * Stacks a list's rows under an optional heading, with a spinner beside the title while more is
 * loading. The rows come as children and bring their own layout.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { searchBarT } from '@/ui/input/texts';

interface Props {
  /**
   * An empty title counts as none: the whole heading is left out.
   */
  title?: string;
  isLoading?: boolean;
  children: ReactNode;
}

/**
 * The spinner is part of the heading, so `isLoading` has no effect without a title.
 */
export function ListSection({ title, isLoading, children }: Props) {
  return (
    <View style={styles.section}>
      {!!title && (
        <View style={styles.heading}>
          <Text role="heading" size={16} fontWeight={600} style={styles.title}>
            {title}
          </Text>
          {isLoading && (
            <ActivityIndicator size="small" color={COLORS.BRAND} accessibilityLabel={searchBarT('loading')} />
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: METRICS.SPACING_8 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingVertical: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_24,
  },
  title: { lineHeight: 24, color: COLORS.BLACK },
});
