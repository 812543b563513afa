import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from './Column';

interface Props {
  title: string;
  /** Under the title, and between the children. */
  gap?: number;
  children: ReactNode;
}

/** A small heading over its content. Unlike a `Section`, it has no margins. */
export function TitledBlock({ title, gap = METRICS.SPACING_8, children }: Props) {
  return (
    <Column gap={gap}>
      <Text role="heading" size="h6" fontWeight={600} style={styles.title}>
        {title}
      </Text>
      {children}
    </Column>
  );
}

const styles = StyleSheet.create({ title: { lineHeight: 24, color: COLORS.BLACK } });
