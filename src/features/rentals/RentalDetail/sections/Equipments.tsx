/*
 * Shows the first equipments of a rental, with a button to the full list when there are more. The
 * uuid from `useRental` goes to `useEquipments`, whose groups are flattened and sorted into one
 * list. The loading and failed flags add a skeleton or a retry block above the rows already held,
 * rather than instead of them.
 */
import { useDispatch } from 'react-redux';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { navigateToEquipments } from '@/navigation/destinations/classifiedDetail';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { SectionFailure } from '../../ad/SectionFailure';
import { EquipmentList, EquipmentsSkeleton, isKnownEquipment, sortByPosition } from '../../Equipments/equipmentRows';
import { useEquipments } from '../../Equipments/useEquipments';
import { Separator } from '../../sectionLayout';
import { useRental } from '../useRental';

/**
 * Serves both the cut and the button's test: 6 equipments show without a button, while 7 show the
 * first 6 and the button.
 */
const NB_EQUIPMENTS_SHOWN = 6;

export function Equipments() {
  const dispatch = useDispatch();
  const { uuid } = useRental();
  const { categories, isLoading, hasFailed, load } = useEquipments(uuid);
  // Flattened before sorting, so that the order runs across the groups and not within each one.
  const equipments = sortByPosition(categories.flatMap((group) => group.equipments));
  // `some` is false on an empty list too, so a finished load with nothing known drops the whole
  // section, separator included.
  if (!isLoading && !hasFailed && !equipments.some(isKnownEquipment)) return null;

  return (
    <>
      {isLoading && <EquipmentsSkeleton />}
      {hasFailed && <SectionFailure title={t('equipments.title')} onRetry={load} />}
      {equipments.length > 0 && (
        <Column gap={METRICS.SPACING_24}>
          <EquipmentList title={t('equipments.title')} equipments={equipments.slice(0, NB_EQUIPMENTS_SHOWN)} />
          {equipments.length > NB_EQUIPMENTS_SHOWN && (
            <FullWidthButton
              type="secondary"
              size="medium"
              text={t('equipments.seeMore')}
              onPress={() => dispatch(navigateToEquipments({ uuid }))}
            />
          )}
        </Column>
      )}
      <Separator />
    </>
  );
}
