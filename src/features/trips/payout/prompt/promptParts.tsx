/*
 * Gathers the pieces that payout prompts share: the props they take, the button that starts a
 * creation, a styled paragraph and the illustrated advantages. The status of the creation comes in
 * through the props and drives the button, whose press goes back out through the callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StatusType } from '@/core/StatusType';
import { IconMibbleHand1, IconMibbleHand2, IconMibbleHand3 } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import type { ButtonProps } from '@/ui/button/Button';
import { RichText } from '@/ui/text/RichText';

/** What both sheets take. Neither closes after a creation: the onboarding page comes over it. */
export interface PayoutPromptProps {
  isVisible: boolean;
  onClose(): void;
  /**
   * PENDING makes the button load and blocks it; other values leave it ready to press, so a failed
   * creation can be tried again.
   */
  createStatus: StatusType;
  onCreateStripeAccount(): void;
}

/**
 * Takes the whole props of a prompt but reads just the creation part.
 */
export const creationButton = (
  text: string,
  { createStatus, onCreateStripeAccount }: PayoutPromptProps,
): ButtonProps => ({
  text,
  isLoading: createStatus === 'PENDING',
  isDisabled: createStatus === 'PENDING',
  // The event is tracked at the press, whatever becomes of the creation.
  onPress() {
    trackQvlEvent('vacation booking - onboarding CTA');
    onCreateStripeAccount();
  },
});

export const Paragraph = ({
  children,
  actionsById,
}: {
  children: ReactNode;
  /**
   * A link in the text finds its action by its id.
   */
  actionsById?: Record<string, () => void>;
}) => (
  <RichText options={{ actionsById }} style={styles.paragraph}>
    {children}
  </RichText>
);

/**
 * Same order as the texts, which are paired by index.
 */
const HANDS = [IconMibbleHand1, IconMibbleHand2, IconMibbleHand3];

export function Advantages({ title, texts }: { title: string; texts: [string, string, string] }) {
  return (
    <View style={styles.advantages}>
      <Text role="heading" fontWeight={600} style={styles.paragraph}>
        {title}
      </Text>
      {HANDS.map((Hand, index) => (
        <View key={index} style={styles.row}>
          <Hand />
          <RichText size="small" style={styles.advantage}>
            {texts[index]}
          </RichText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  paragraph: { lineHeight: 24, color: COLORS.BLACK },
  advantages: { gap: METRICS.SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_16 },
  advantage: { flex: 1, lineHeight: 20, color: COLORS.BLACK },
});
