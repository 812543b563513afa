/*
 * Draws a titled card of advice with room for content below the description. Tips fills that room
 * with the team's logo and signature, while other callers of AdviceCard pass their own children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Card } from '@/ui/card/Card';
import { Row } from '@/ui/layout/Row';
import { t } from './texts';

interface Advice {
  title: string;
  description: string;
}

/**
 * The children are required and come last, spaced from the texts by the card's gap.
 */
export function AdviceCard({ title, description, children }: Advice & { children: ReactNode }) {
  return (
    <Card hasShadow hasBorderRadius style={styles.card}>
      <Text role="heading" fontWeight={700} style={styles.text}>
        {title}
      </Text>
      <Text size="small" style={styles.text}>
        {description}
      </Text>
      {children}
    </Card>
  );
}

/** Advice that the team signs. */
export function Tips(advice: Advice) {
  // Title and description pass through unchanged, so a field added to Advice reaches the card
  // without a change here.
  return (
    <AdviceCard {...advice}>
      <Row align="center" gap={METRICS.SPACING_8}>
        <IconLogo size={32} color={COLORS.BRAND} />
        <Text size="small" fontWeight={600} style={styles.text}>
          {t('signature')}
        </Text>
      </Row>
    </AdviceCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: METRICS.SPACING_12 },
  text: { lineHeight: 22, color: COLORS.BLACK },
});
