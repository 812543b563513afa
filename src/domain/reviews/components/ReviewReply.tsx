import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import type { Review } from '../model/Review';
import { ReviewDate } from './ReviewDate';
import { FooterAction, FooterLine } from './reviewFooter';
import { cardT as t } from './texts';
import { useFoldedWords } from './useFoldedWords';

interface Props {
  reply: NonNullable<Review['reply']>;
  /** The reader is the one who replied. */
  isRecipient: boolean;
  recipientFirstName: string;
}

export function ReviewReply({ reply, isRecipient, recipientFirstName }: Props) {
  const { text, isFolded, unfold } = useFoldedWords(reply.text);
  return (
    <View style={styles.reply}>
      <Row align="baseline">
        <Text fontWeight={600} numberOfLines={1} style={styles.title}>
          {isRecipient ? t('yourReply') : t('replyFrom', { name: recipientFirstName })}
        </Text>
        <ReviewDate date={reply.createdAt} hasDot />
      </Row>
      {text}
      <Row align="center" gap={METRICS.SPACING_12} style={styles.footer}>
        {isFolded && <FooterAction text={t('showMore')} onPress={unfold} />}
        <FooterLine />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  reply: { marginLeft: METRICS.SPACING_24, gap: METRICS.SPACING_8 },
  title: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK },
  // As tall without its action, which comes only once the text is measured.
  footer: { minHeight: METRICS.GRID_24 },
});
