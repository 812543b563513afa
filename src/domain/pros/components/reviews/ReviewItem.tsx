/*
 * Draws one review: its author, rating and dates, comment, and the professional's answer or a link
 * to write one. Answers appear only behind a feature flag, and ownership of the profile decides
 * the rest: the owner gets links that hand the review to answerAction, while a visitor can only
 * read. The smaller components below receive plain values and hold no state. Parts that a review
 * lacks are left out.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { memberName } from '@/domain/members/model/memberName';
import { ProItemStatus, type ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { formatDate } from '@/i18n/dates/formatDate';
import { formatAge, formatFromNow } from '@/i18n/dates/relativeTime';
import { useLanguage } from '@/i18n/useLanguage';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { Row } from '@/ui/layout/Row';
import { getStarColor } from '@/ui/rating/starRules';
import { ratingT } from '@/ui/rating/texts';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { proT as t } from '../../texts';

/**
 * What the answer sheet is opened with. The answer travels along so that the sheet still has it if
 * the review leaves the list in the store.
 */
export interface ReviewToAnswer {
  reviewId: string;
  /** The reviewer's. */
  userName: string;
  /** As it was when the sheet was asked for. */
  answer?: ProProfileReview['answer'];
}

interface Props {
  review: ProProfileReview;
  /** The viewer owns the profile. */
  canAnswer?: boolean;
  /**
   * Optional: without it the links still show for an owner, but a press does nothing.
   */
  answerAction?(review: ReviewToAnswer): void;
  /**
   * Names the author of an answer to visitors. It is withheld when the viewer is the owner, who is
   * addressed directly instead.
   */
  proUserName?: string;
  /**
   * Shows the whole comment; otherwise it is folded after four lines.
   */
  shouldDisplayFullReview?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ReviewItem({ review, canAnswer, answerAction, proUserName, shouldDisplayFullReview, style }: Props) {
  // The result is not used. Texts and dates below are built during render, so a change of language
  // shows only once this component renders again.
  useLanguage();
  // Compared strictly with true, so answers and their links stay hidden while the flag is unknown.
  const hasAnswers = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_ANSWERS)?.isUsed === true;
  const { id, user, comment } = review;
  // A deleted answer counts as none, so its text disappears and the owner is offered to answer
  // again.
  const answer = review.answer?.status === ProItemStatus.DELETED ? undefined : review.answer;
  // Passes on the answer as stored, even a deleted one, because the sheet judges its status
  // itself. A missing id or name becomes an empty string, as the type requires strings.
  const openAnswer = () =>
    answerAction?.({ reviewId: id ?? '', userName: user?.fullName ?? '', answer: review.answer });

  return (
    <View testID={`pro-review-${id}`} style={[styles.stack, style]}>
      {user && <Reviewer user={user} />}
      <Rating {...review} />
      {shouldDisplayFullReview ? (
        <Text style={styles.text}>{comment}</Text>
      ) : (
        <ShowMoreText numberOfLines={4} style={styles.text}>
          {comment}
        </ShowMoreText>
      )}
      {hasAnswers && canAnswer && !answer && <Action text={t('answer')} onPress={openAnswer} />}
      {hasAnswers && answer && (
        <ReviewAnswer
          proUserName={canAnswer ? undefined : proUserName}
          comment={answer.comment}
          createdAt={answer.createdAt}
          updateAction={canAnswer ? openAnswer : undefined}
        />
      )}
    </View>
  );
}

/**
 * Only the year of the verification date is shown, and the line is dropped for a member who has
 * none.
 */
function Reviewer({ user }: { user: User }) {
  return (
    <Row align="center" gap={METRICS.SPACING_12}>
      <Avatar person={normalizePerson({ user })} size={METRICS.GRID_44} />
      <View style={styles.filling}>
        <Text fontWeight={600} style={styles.text}>
          {memberName(user)}
        </Text>
        {!!user.verifiedAt && (
          <Text size="small" style={styles.note}>
            {t('memberSince', { date: formatDate(user.verifiedAt, 'yyyy') })}
          </Text>
        )}
      </View>
    </Row>
  );
}

/**
 * The number is rounded but the star's colour comes from the exact value: 4.6 reads as 5 and is
 * coloured as 4.6. A rating that is missing or rounds to 0 shows neither star nor number.
 */
function Rating({ rating5, createdAt, dateOfExperience }: ProProfileReview) {
  // An old review may lack any of the three.
  const rating = rating5 && Math.round(rating5);
  const month = formatDate(dateOfExperience, 'MM/yyyy');
  // The label is added only to a month that exists, and empty entries are filtered out later. Each
  // one left gets its own dash, so two dates read '- first - second' and a single one '- first'.
  const dates = [capitalizeSentence(formatAge(createdAt)), month && t('prestationDate') + month];
  return (
    <Row align="flex-start" gap={METRICS.SPACING_4}>
      {!!rating && (
        <View accessible role="img" aria-label={ratingT('outOfFive', { rating })} style={styles.rating}>
          <IconRatingStar size={16} color={getStarColor(rating5, 0)} percentageFilled={100} />
          <Text size="small" fontWeight={600} style={styles.strong}>
            {rating}
          </Text>
        </View>
      )}
      <Text size="small" style={[styles.note, styles.filling]}>
        {dates
          .filter(Boolean)
          .map((date) => `- ${date}`)
          .join(' ')}
      </Text>
    </Row>
  );
}

interface AnswerProps {
  proUserName?: string;
  comment: string;
  createdAt: string;
  /** For the owner alone. */
  updateAction?(): void;
}

/**
 * The presence of updateAction doubles as the sign of ownership. ReviewItem passes either that or
 * the professional's name, never both, so the owner reads that the answer is theirs and a visitor
 * reads who wrote it.
 */
function ReviewAnswer({ proUserName, comment, createdAt, updateAction }: AnswerProps) {
  // While the professional's name is unknown, a visitor is not told that the answer is their own.
  const author = proUserName ? t('answerFrom', { proUserName }) : updateAction && t('yourAnswer');
  // The separating dash depends on the author: without one, the line begins directly with the age
  // of the answer.
  return (
    <View style={[styles.stack, styles.answer]}>
      <Text style={styles.note}>
        {!!author && (
          <Text size="small" fontWeight={600} style={styles.strong}>
            {author}
          </Text>
        )}
        <Text size="small">{`${author ? ' - ' : ''}${capitalizeSentence(formatFromNow(createdAt))}`}</Text>
      </Text>
      <Text style={styles.text}>{comment}</Text>
      {updateAction && <Action text={t('updateRating')} onPress={updateAction} />}
    </View>
  );
}

/**
 * Shared by the links to answer and to update. The hit slop widens the touch area beyond the text
 * without moving the layout.
 */
function Action({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <TrackedTouchableOpacity hitSlop={METRICS.SPACING_8} onPress={onPress} style={styles.action}>
      <Text fontWeight={600} style={styles.link}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

/**
 * The action style aligns itself to the start, so the link is only as wide as its text and a press
 * on the rest of the row does nothing.
 */
const styles = StyleSheet.create({
  stack: { gap: METRICS.SPACING_8 },
  filling: { flex: 1 },
  text: { lineHeight: 22, color: COLORS.BLACK },
  strong: { lineHeight: 20, color: COLORS.BLACK },
  note: { lineHeight: 20, color: COLORS.NEUTRAL_400 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_4 },
  answer: {
    marginTop: METRICS.SPACING_8,
    paddingLeft: METRICS.SPACING_16,
    borderLeftWidth: 1,
    borderLeftColor: COLORS.GREY_2,
  },
  action: { alignSelf: 'flex-start' },
  link: { lineHeight: 22, color: COLORS.BRAND },
});
