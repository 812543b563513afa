/*
 * Draws a card with an illustration, a heading, a description and a call to action, or nothing
 * while `visible` is false. Props that it doesn't use itself go on to `Card`.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Card, type CardProps } from '@/ui/card/Card';
import { CloseButton } from '@/ui/header/CloseButton';

interface Props extends CardProps {
  illustration: ComponentType<{ size?: number }>;
  title: string;
  description: string;
  cta: ReactNode;
  visible: boolean;
  /**
   * Left out, the card has no close button. The banner keeps no state, so the caller must turn
   * `visible` false to make it go.
   */
  onClose?(): void;
}

/** A card that proposes one thing to do. */
export function ActionBanner(props: Props) {
  // `card` is spread after `hasShadow` and `hasBorderRadius`, so a caller can switch these off.
  const { illustration: Illustration, title, description, cta, visible, onClose, style, ...card } = props;
  if (!visible) return null;

  return (
    <Card hasShadow hasBorderRadius {...card} style={[styles.card, style]}>
      <Illustration size={80} />
      <View style={styles.texts}>
        <Text role="heading" fontWeight={700} style={styles.text}>
          {title}
        </Text>
        <Text style={styles.text}>{description}</Text>
      </View>
      {cta}
      {onClose && (
        <View style={styles.close}>
          <CloseButton iconSize={16} onClose={onClose} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: METRICS.SPACING_16 },
  texts: { alignSelf: 'stretch', gap: METRICS.SPACING_4 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  close: { position: 'absolute', top: METRICS.SPACING_4, right: METRICS.SPACING_4, height: METRICS.GRID_40 },
});
