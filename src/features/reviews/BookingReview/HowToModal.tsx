import { StyleSheet } from 'react-native';
import { IconCheck, IconCross } from '@/theme/icons/icons';
import { SlingshotMibble } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { t } from './texts';

const ADVICE = [
  ['do_1', IconCheck, COLORS.BRAND],
  ['do_2', IconCheck, COLORS.BRAND],
  ['dont_1', IconCross, COLORS.ERROR],
  ['dont_2', IconCross, COLORS.ERROR],
] as const;

interface Props {
  isTenantReviewing: boolean;
  isVisible: boolean;
  onClose(): void;
}

export function HowToModal({ isTenantReviewing, ...sheet }: Props) {
  const side = isTenantReviewing ? 'tenantReviewing' : 'ownerReviewing';
  return (
    <NoticeSheet {...sheet} picture={<SlingshotMibble />} title={t(`${side}.howToModal.title`)}>
      {ADVICE.map(([key, Icon, color]) => (
        <Row key={key} align="flex-start" gap={METRICS.SPACING_12}>
          <Row align="center" style={styles.mark}>
            <Icon size={16} color={color} />
          </Row>
          <Text style={styles.advice}>{t(`${side}.howToModal.${key}`)}</Text>
        </Row>
      ))}
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({
  mark: { height: METRICS.GRID_24 },
  advice: { flex: 1, lineHeight: 24, color: COLORS.BLACK },
});
