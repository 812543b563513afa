import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import type { Period } from '@/ui/calendar/Period';
import { ClickableText } from '@/ui/text/ClickableText';
import { t } from './texts';
import { toLongPeriodDateString } from './toLongPeriodDateString';

export function ChangePeriodInput({ value, onPress }: { value?: Period; onPress(): void }) {
  const dates = toLongPeriodDateString(value);
  return (
    <Text fontWeight={600} style={styles.line}>
      {dates && `${dates}  `}
      <ClickableText onPress={onPress} style={styles.link}>
        {t(dates ? 'fields.period.edit' : 'fields.period.label')}
      </ClickableText>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { lineHeight: 24, color: COLORS.BLACK },
  link: { color: COLORS.BRAND, textDecorationLine: 'underline' },
});
