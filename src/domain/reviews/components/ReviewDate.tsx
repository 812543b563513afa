import { StyleSheet } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingDate } from '@/i18n/dates/MessagingDate';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

export function ReviewDate({ date, hasDot }: { date: string; hasDot: boolean }) {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  return (
    <Text size="small" style={styles.date}>
      {`${hasDot ? ' • ' : ''}${MessagingDate.formatConversationDate(date, locale)}`}
    </Text>
  );
}

const styles = StyleSheet.create({ date: { flexShrink: 0, lineHeight: 20, color: COLORS.NEUTRAL_400 } });
