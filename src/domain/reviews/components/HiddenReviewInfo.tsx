import { StyleSheet, View } from 'react-native';
import { IconEyeClosedOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { ClickableText } from '@/ui/text/ClickableText';
import { ReviewStatus } from '../model/Review';
import { cardT as t } from './texts';

interface Props {
  reviewStatus: ReviewStatus;
  memberFrom: { firstName: string };
  /** The member who received the review. */
  owner: { firstName: string };
  /** The reader is that member. */
  isOwner: boolean;
  onSendMessage(): void;
  onReviewBack(): void;
}

function explain({ reviewStatus, memberFrom, owner, isOwner, onSendMessage, onReviewBack }: Props) {
  if (reviewStatus === ReviewStatus.WAITING_FOR_MODERATION) {
    return { reason: t('hiddenReviewInfo.reason.waitingForModeration') };
  }
  if (reviewStatus !== ReviewStatus.WAITING_FOR_BACK_REVIEW) return {};
  return isOwner
    ? {
        reason: t('hiddenReviewInfo.reason.waitingForYourReview', { firstName: memberFrom.firstName }),
        link: t('hiddenReviewInfo.writeBackAReviewButton'),
        onPress: onReviewBack,
      }
    : {
        reason: t('hiddenReviewInfo.reason.waitingForTheirReview', { firstName: owner.firstName }),
        link: t('hiddenReviewInfo.askForReviewButton', { firstName: owner.firstName }),
        onPress: onSendMessage,
      };
}

/** Why others don't see a review, and what the reader can do about it. */
export function HiddenReviewInfo(props: Props) {
  const { reason, link, onPress } = explain(props);
  return (
    <Row gap={METRICS.SPACING_12}>
      <IconEyeClosedOutline size={24} color={COLORS.BLACK} />
      <View style={styles.texts}>
        {!!reason && <Text style={styles.reason}>{reason}</Text>}
        {!!link && (
          <ClickableText fontWeight={600} onPress={onPress} style={styles.link}>
            {link}
          </ClickableText>
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  reason: { lineHeight: 24, color: COLORS.BLACK },
  link: { alignSelf: 'flex-start', paddingTop: METRICS.SPACING_8, lineHeight: 24, color: COLORS.BRAND },
});
