import { StyleSheet } from 'react-native';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { LinkedText } from '@/links/text/LinkedText';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { RENTAL_TRACKING } from './RENTAL_TRACKING';

export function Description({ text }: { text: string }) {
  return (
    <ShowMoreText
      numberOfLines={8}
      canFoldAgain
      showMoreTouchableText={t('description.showMore')}
      showLessTouchableText={t('description.showLess')}
      onPress={() => trackQvlEvent('ad - read more', RENTAL_TRACKING)}
      style={styles.text}
    >
      <LinkedText style={styles.text}>{text.trim()}</LinkedText>
    </ShowMoreText>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 24, color: COLORS.BLACK } });
