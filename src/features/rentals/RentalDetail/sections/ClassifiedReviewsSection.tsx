import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { RlxClassified } from '@/domain/bookings/model/rental/RlxClassified';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ClassifiedConversationSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { ReviewsView } from '@/domain/reviews/components/ReviewsView';
import { useAdReviews } from '@/domain/reviews/components/useAdReviews';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { ReviewsBlock, ReviewsSpinner } from '../../ad/ReviewsBlock';
import { SectionFailure } from '../../ad/SectionFailure';
import { Separator } from '../../sectionLayout';
import { useOwner, useRental } from '../useRental';

/** The first reviews of the rental. Only a member who has a conversation about it may add one. */
export function ClassifiedReviewsSection(container: ViewProps) {
  const { owner } = useOwner();
  return owner && <Reviews {...container} owner={owner} />;
}

function Reviews({ owner, ...container }: ViewProps & Pick<RlxClassified, 'owner'>) {
  const dispatch = useDispatch();
  const { uuid } = useRental();
  const { id: ownerId, firstName } = owner;
  const { status, isLoading, isHeld, hasMoreReviews, preview, load, openList } = useAdReviews(uuid, ownerId);
  const isReviewCreationEnabled = useTypedSelector(
    (state) => !!ClassifiedConversationSelectors.conversation(state, uuid)?.id,
  );
  useEffect(() => {
    dispatch(ClassifiedDetailsSlice.actions.requestClassifiedConversation({ classifiedId: uuid, ownerId }));
  }, [dispatch, uuid, ownerId]);

  if (!status || isLoading) return <ReviewsSpinner />;

  function seeAll() {
    trackQvlEvent('vacation booking - reviews popup viewed');
    openList();
  }

  const emptyState = isReviewCreationEnabled
    ? { emptyStateTitle: t('reviewsSection.emptyState.canAddReview.vacations', { firstName }) }
    : {
        emptyStateTitle: t('reviewsSection.emptyState.cannotAddReview.vacations.title', { firstName }),
        emptyStateBody: t('reviewsSection.emptyState.cannotAddReview.vacations.body'),
      };

  return (
    <View {...container}>
      {status === StatusType.REJECTED && !isHeld ? (
        <SectionFailure title={t('reviewsSection.title')} onRetry={load} />
      ) : (
        <ReviewsBlock onSeeAll={hasMoreReviews && seeAll}>
          <ReviewsView
            {...preview}
            {...emptyState}
            classifiedId={uuid}
            recipient={owner}
            isReviewCreationEnabled={isReviewCreationEnabled}
          />
        </ReviewsBlock>
      )}
      <Separator />
    </View>
  );
}
