/*
 * Sets the text style shared by the paragraphs of both prompts.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/theme/tokens';
import { RichText } from '@/ui/text/RichText';

export const Paragraph = ({
  children,
  actionsById,
}: {
  children: ReactNode;
  /**
   * Keys match the id of a link in the text, such as stripeLink.
   */
  actionsById?: Record<string, () => void>;
}) => (
  <RichText options={{ actionsById }} style={styles.paragraph}>
    {children}
  </RichText>
);

const styles = StyleSheet.create({ paragraph: { lineHeight: 24, color: COLORS.BLACK } });
