import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { createConversationRequest } from '@/core/createConversationRequest';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson, type Person } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToAddBookingReviewScreen } from '@/navigation/destinations/bookings';
import { Text, upToLines } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AvatarAdImageCombo } from '@/ui/avatar/AvatarAdImageCombo';
import { Row } from '@/ui/layout/Row';
import { type Review, ReviewStatus } from '../model/Review';
import { HiddenReviewInfo } from './HiddenReviewInfo';
import { ReviewDate } from './ReviewDate';
import { FooterAction, FooterLine } from './reviewFooter';
import { ReviewOptions } from './ReviewOptions';
import { ReviewReply } from './ReviewReply';
import { ReviewStarRating } from './ReviewStarRating';
import { cardT as t } from './texts';
import { useFoldedWords } from './useFoldedWords';

export interface ReviewCardProps {
  review: Review;
  /** The member who received it. */
  recipient: Pick<Person, 'id' | 'firstName'>;
  onReply?(): void;
  shouldShowReplyAction?: boolean;
  /** The ad's title may head the card. */
  hasTitle?: boolean;
  isFoldable?: boolean;
  shouldShowAdImage?: boolean;
  /** Once a report of it has been sent. */
  onReportSuccessCallback?(): void;
  /** The ad of a conversation that the card opens. */
  classifiedId?: string;
}

export function ReviewCard(props: ReviewCardProps) {
  const { review, recipient, onReply, shouldShowReplyAction = true, isFoldable, classifiedId } = props;
  const { status, reply, unicityId } = review;
  const dispatch = useDispatch();
  const isRecipient = useTypedSelector(CurrentUserSelectors.userUuid) === recipient.id;
  const { text, isFolded, unfold } = useFoldedWords(review.text, isFoldable);
  const isAccepted = status === ReviewStatus.ACCEPTED;
  const canReply = shouldShowReplyAction && isRecipient && !reply;

  return (
    <View testID={`review-${review.id}`} style={[styles.stack, isAccepted ? styles.accepted : styles.hidden]}>
      <View style={[styles.stack, !isAccepted && styles.dimmed]}>
        <Heading {...props} />
        {text}
        {isAccepted && (
          <Row align="center" gap={METRICS.SPACING_12} style={styles.footer}>
            {isFolded && <FooterAction text={t('showMore')} onPress={unfold} />}
            {!isFolded && canReply && <FooterAction text={t('reply')} onPress={onReply} />}
            <FooterLine />
            <ReviewOptions review={review} onReported={props.onReportSuccessCallback} />
          </Row>
        )}
        {reply && <ReviewReply reply={reply} isRecipient={isRecipient} recipientFirstName={recipient.firstName} />}
      </View>
      {!isAccepted && (
        <HiddenReviewInfo
          reviewStatus={status}
          memberFrom={review.memberFrom}
          owner={recipient}
          isOwner={isRecipient}
          onSendMessage={() => dispatch(createConversationRequest({ correspondantId: recipient.id, classifiedId }))}
          onReviewBack={() => unicityId && dispatch(navigateToAddBookingReviewScreen({ bookingId: unicityId }))}
        />
      )}
    </View>
  );
}

function Heading({ review, hasTitle = true, shouldShowAdImage = true }: ReviewCardProps) {
  const { memberFrom, externalMetadata: ad, rating, createdAt } = review;
  const adTitle = hasTitle && ad?.title;
  return (
    <Row align="center" gap={METRICS.SPACING_16}>
      <AvatarAdImageCombo
        size={48}
        person={normalizePerson({ user: memberFrom })}
        classifiedImage={shouldShowAdImage && ad?.pictureUrl ? { uri: ad.pictureUrl } : undefined}
      />
      <View style={styles.lines}>
        <Text fontWeight={600} numberOfLines={upToLines(1)} style={styles.title}>
          {adTitle || memberFrom.fullName}
        </Text>
        {!!adTitle && (
          <Text size="small" numberOfLines={upToLines(1)} style={styles.subtitle}>
            {memberFrom.fullName}
          </Text>
        )}
        <Row align="center" gap={METRICS.SPACING_2} style={styles.stars}>
          {!!rating && <ReviewStarRating value={rating} starSize={16} starSpacing={METRICS.SPACING_4} />}
          <ReviewDate date={createdAt} hasDot={!!rating} />
        </Row>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  stack: { gap: METRICS.SPACING_12 },
  accepted: { backgroundColor: COLORS.WHITE },
  hidden: { padding: METRICS.SPACING_16, borderRadius: 8, backgroundColor: COLORS.GREY_4 },
  dimmed: { opacity: 0.5 },
  lines: { flex: 1, gap: METRICS.SPACING_2 },
  title: { lineHeight: 22, color: COLORS.BLACK },
  stars: { flexWrap: 'wrap' },
  subtitle: { lineHeight: 20, color: COLORS.BLACK },
  // As tall without an action, which may come only once the text is measured.
  footer: { minHeight: METRICS.GRID_24 },
});
