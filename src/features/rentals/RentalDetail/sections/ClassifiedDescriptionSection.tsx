import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { Description } from '../../ad/Description';
import { SectionTitle, Separator } from '../../sectionLayout';
import { useRental } from '../useRental';

export function ClassifiedDescriptionSection() {
  const { rental, isLoading } = useRental();
  const description = rental?.description;
  if (!description && !isLoading) return null;

  return (
    <>
      {description ? (
        <Column gap={14}>
          <SectionTitle>{t('description.title')}</SectionTitle>
          <Description text={description} />
        </Column>
      ) : (
        <Skeleton gap={METRICS.SPACING_12}>
          <Bone width="40%" height={22} />
          {Array.from({ length: 6 }, (_, line) => (
            <Bone key={line} />
          ))}
          <Bone width="20%" />
        </Skeleton>
      )}
      <Separator />
    </>
  );
}
