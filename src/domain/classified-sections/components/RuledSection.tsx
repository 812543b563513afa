import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';

/** The sections at the top of an ad end in a fine line, in place of the grey band. */
export function RuledSection(props: ComponentProps<typeof Section>) {
  return <Section {...props} hasSeparator separatorStyle={styles.line} />;
}

const styles = StyleSheet.create({ line: { height: 1, opacity: 0.1, backgroundColor: COLORS.BLACK } });
