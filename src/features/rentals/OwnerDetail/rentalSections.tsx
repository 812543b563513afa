import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { StatusType } from '@/core/StatusType';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import {
  getMainAttributes,
  getSecondaryAttributes,
} from '@/domain/classified-sections/components/attributes/attributesByCategory';
import { ClassifiedAttributesList } from '@/domain/classified-sections/components/attributes/ClassifiedAttributesSection';
import { classifiedDetailT } from '@/domain/classified-sections/components/texts';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ReviewsView } from '@/domain/reviews/components/ReviewsView';
import { useAdReviews } from '@/domain/reviews/components/useAdReviews';
import { ownerProfilePerson } from '@/domain/reviews/model/ownerProfilePerson';
import { METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { AddressBlock, Description } from '../ad/blocks';
import { ReviewsBlock, ReviewsSpinner } from '../ad/ReviewsBlock';
import { SectionFailure } from '../ad/SectionFailure';
import { SectionTitle, Separator } from '../sectionLayout';

type Props = { ad: NewClassified };

const { VACATIONS_RENTALS } = CategoryEnum;
const ATTRIBUTES = [...getMainAttributes(VACATIONS_RENTALS), ...getSecondaryAttributes(VACATIONS_RENTALS)];

export function ClassifiedAttributesSection({ ad }: Props) {
  if (!ATTRIBUTES.some((name) => ad[name])) return null;
  return (
    <>
      <Column gap={METRICS.SPACING_24}>
        <SectionTitle>{classifiedDetailT('attributesSection.title', { count: ATTRIBUTES.length })}</SectionTitle>
        <ClassifiedAttributesList ad={ad} />
      </Column>
      <Separator />
    </>
  );
}

export function ClassifiedDescriptionSection({ ad: { description } }: Props) {
  if (!description) return null;
  return (
    <>
      <Column gap={14}>
        <SectionTitle>{classifiedDetailT('descriptionSection.title')}</SectionTitle>
        <Description text={description} />
      </Column>
      <Separator />
    </>
  );
}

export const AddressSection = ({ ad }: Props) => <AddressBlock coordinate={ad.location?.coordinate} />;

/** What guests wrote, for the host to answer. Nothing until there is a review. */
export function ReviewsSection({ ad }: Props) {
  const host = ownerProfilePerson(ad.owner);
  const { status, isHeld, hasMoreReviews, preview, load, openList } = useAdReviews(ad.uuid ?? '', host.id);
  if (status === StatusType.PENDING) return <ReviewsSpinner />;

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
