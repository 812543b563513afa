/*
 * Draws a check mark beside the sentence that the availabilities were confirmed, around a time
 * that arrives already worded.
 */
import { StyleSheet, type ViewProps } from 'react-native';
import { IconChecked } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { lastUpdateT } from './texts';

interface Props extends ViewProps {
  /** As `useCalendarLastUpdate` words it. */
  lastUpdate: string;
}

/**
 * The remaining view props go to the row itself, which is how the footer centres it.
 */
export function CalendarLastUpdate({ lastUpdate, ...rest }: Props) {
  return (
    <Row align="center" gap={METRICS.SPACING_4} {...rest}>
      <IconChecked size={16} color={COLORS.SUCCESS} />
      <Text size="small" style={styles.text}>
        {lastUpdateT('availabilitiesConfirmed', { lastUpdate })}
      </Text>
    </Row>
  );
}

/**
 * `flexShrink` lets a long sentence break beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({ text: { flexShrink: 1, lineHeight: 20, color: COLORS.BLACK } });
