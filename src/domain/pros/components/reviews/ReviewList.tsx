/*
 * Turns reviews into items and hands each the same ownership flag, answer callback and
 * professional's name. It keeps no state, so the cut and the link follow from the props at every
 * render.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { ReviewItem, type ReviewToAnswer } from './ReviewItem';

interface Props {
  reviews: readonly ProProfileReview[];
  isMyProfile?: boolean;
  answerAction?(review: ReviewToAnswer): void;
  /**
   * Limits what is drawn, not what is loaded. With a limit of 3, five reviews give three items and
   * the link; exactly three give no link.
   */
  postLimit: number;
  proUserName?: string;
  /**
   * Without this callback the link is left out, however many reviews are cut off.
   */
  seeMoreAction?(): void;
  /** Of the link to the rest. */
  actionParameters?: { label: string; style?: StyleProp<TextStyle> };
}

/** The first reviews, and a link when there are more. */
export function ReviewList(props: Props) {
  const { reviews, isMyProfile, answerAction, postLimit, proUserName, seeMoreAction, actionParameters } = props;
  // A review without an id gets a key from its date, its author's name and its position; the
  // position keeps two otherwise equal ones apart.
  return (
    <View style={styles.list}>
      {reviews.slice(0, postLimit).map((review, index) => (
        <ReviewItem
          key={review.id ?? `${review.dateOfExperience}_${review.user?.fullName}_${index}`}
          review={review}
          canAnswer={isMyProfile}
          answerAction={answerAction}
          proUserName={proUserName}
        />
      ))}
      {seeMoreAction && reviews.length > postLimit && (
        <TrackedTouchableOpacity hitSlop={METRICS.SPACING_12} onPress={() => seeMoreAction()}>
          <Text fontWeight={600} style={[styles.link, actionParameters?.style]}>
            {actionParameters?.label}
          </Text>
        </TrackedTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: METRICS.SPACING_28 },
  link: { textAlign: 'center', color: COLORS.BRAND },
});
