import { StatusType } from '@/core/StatusType';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ReviewsView } from '@/domain/reviews/components/ReviewsView';
import { useAdReviews } from '@/domain/reviews/components/useAdReviews';
import { ownerProfilePerson } from '@/domain/reviews/model/ownerProfilePerson';
import { ReviewsBlock, ReviewsSpinner } from '../ad/ReviewsBlock';
import { SectionFailure } from '../ad/SectionFailure';
import { Separator } from '../sectionLayout';

type Props = { ad: NewClassified };

/** What guests wrote, for the host to answer. Nothing until there is a review. */
export function ReviewsSection({ ad }: Props) {
  const host = ownerProfilePerson(ad.owner);
  const { status, isLoading, isHeld, hasMoreReviews, preview, load, openList } = useAdReviews(ad.uuid ?? '', host.id);
  if (isLoading) return <ReviewsSpinner />;

  const hasFailed = status === StatusType.REJECTED && !isHeld;
  if (!hasFailed && !preview.totalReviews) return null;
  return (
    <>
      {hasFailed ? (
        <SectionFailure title={t('reviewsSection.title')} onRetry={load} />
      ) : (
        <ReviewsBlock onSeeAll={hasMoreReviews && openList}>
          <ReviewsView {...preview} emptyStateTitle="" recipient={host} isReviewCreationEnabled={false} />
        </ReviewsBlock>
      )}
      <Separator />
    </>
  );
}
