import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import { IconCheck, IconCreditCard, IconHouseOutline } from '@/theme/icons/icons';
import { IconLinkBorder } from '@/theme/icons/oblongIcons';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { steps } from './steps';
import { t } from './texts';

const HEADER_STEPS = [
  [TenantFeeStep.START, IconCheck],
  [TenantFeeStep.YOUR_HOME, IconHouseOutline],
  [TenantFeeStep.PAYMENT, IconCreditCard],
] as const;

function colorOf(step: TenantFeeStep, current: TenantFeeStep) {
  if (step === current) return COLORS.BRAND;
  return steps.isDone(step, current) ? COLORS.BRAND_LIGHT : COLORS.GREY_3;
}

export function StepHeader({ current }: { current: TenantFeeStep }) {
  return (
    <Row justify="center">
      {HEADER_STEPS.map(([step, Icon], index) => {
        const color = colorOf(step, current);
        return (
          <Fragment key={step}>
            {index > 0 && (
              <View style={styles.link}>
                <IconLinkBorder size={24} color={color} />
              </View>
            )}
            <Column align="center" gap={METRICS.SPACING_4} style={styles.item}>
              <Icon size={24} color={color} />
              <Text
                size="tiny"
                fontWeight={700}
                maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
                style={[styles.label, { color }]}
              >
                {t(`header.${step}`)}
              </Text>
            </Column>
          </Fragment>
        );
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, maxWidth: 120 },
  link: { marginTop: METRICS.SPACING_12, marginHorizontal: -METRICS.SPACING_12 },
  label: { lineHeight: 16, textAlign: 'center' },
});
