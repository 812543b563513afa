import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GenuineReviewsInfo } from '@/domain/reviews/components/GenuineReviewsInfo';
import { ReviewCard } from '@/domain/reviews/components/ReviewCard';
import { ReviewQualities } from '@/domain/reviews/components/ReviewQualities';
import { ReviewStarRating } from '@/domain/reviews/components/ReviewStarRating';
import { roundToDecimal, roundToDecimalLocalized } from '@/domain/reviews/model/reviewFigures';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToReplyReviewScreen } from '@/navigation/destinations/reviews';
import { useNavigation } from '@/navigation/useNavigation';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { List } from '@/ui/list/List';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { t } from './texts';
import { useListedReviews, useRecipient } from './useListedReviews';

function Summary({ rating, qualities }: { rating?: number; qualities?: string[] }) {
  const language = useLanguage();
  return (
    <Column gap={METRICS.SPACING_12} style={styles.summary}>
      {!!rating && (
        <Row align="center" gap={METRICS.SPACING_12}>
          <ReviewStarRating value={roundToDecimal(rating, 1)} starSize={24} starSpacing={METRICS.SPACING_8} />
          <Text size="h6" fontWeight={600} style={styles.text}>
            {roundToDecimalLocalized(rating, 1, language)}
          </Text>
        </Row>
      )}
      <Row align="center" gap={METRICS.SPACING_8}>
        <Text fontWeight={600} style={styles.text}>
          {t('authenticReviewText')}
        </Text>
        <GenuineReviewsInfo />
      </Row>
      {qualities && <ReviewQualities qualities={qualities} />}
    </Column>
  );
}

/** All the reviews that a member has received, or all those of an ad. */
export default function ListReviewsScreen() {
  const dispatch = useDispatch();
  const params = useNavigation<'LIST_REVIEWS_SCREEN'>().state.params!;
  const { memberToId, reviews, status, qualities, rating, reload } = useListedReviews(params);
  const { recipient, hasFailed: hasRecipientFailed, reload: reloadRecipient } = useRecipient(memberToId);
  const hasFailed = hasRecipientFailed || (!reviews && status === 'REJECTED');

  function retry() {
    if (!reviews) reload();
    if (!recipient) reloadRecipient();
  }

  return (
    <Loaded
      value={reviews && recipient}
      status={hasFailed ? 'REJECTED' : 'PENDING'}
      missing={<LoadFailure onRetry={retry} />}
    >
      {(person) => (
        <Screen title={t('title', { count: reviews!.length })} scrolls={false}>
          <List
            data={reviews}
            keyExtractor={({ id }) => id}
            renderHeader={<Summary rating={rating} qualities={qualities} />}
            renderRow={(review) => (
              // Rows are recycled: an unfolded text must not pass to another review.
              <View key={review.id} style={styles.row}>
                <ReviewCard
                  review={review}
                  recipient={person}
                  hasTitle={params.type === 'member'}
                  onReply={() => dispatch(navigateToReplyReviewScreen({ review, memberToId }))}
                  onReportSuccessCallback={reload}
                />
              </View>
            )}
          />
        </Screen>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  summary: { paddingHorizontal: METRICS.SPACING_24, paddingTop: METRICS.SPACING_16, paddingBottom: METRICS.SPACING_32 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  row: { paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_24 },
});
