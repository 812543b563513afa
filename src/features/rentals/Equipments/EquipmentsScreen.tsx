import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { METRICS } from '@/theme/tokens';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Column } from '@/ui/layout/Column';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { EquipmentsByCategory, EquipmentsSkeleton } from './equipmentRows';
import { useEquipments } from './useEquipments';

export default function EquipmentsScreen() {
  const uuid = useNavigationParam('RLX_EQUIPMENTS_SCREEN', 'uuid') ?? '';
  const { categories, isLoading, hasFailed, load } = useEquipments(uuid);
  useTrackShown('vacation booking - equipment popup viewed', {});

  return (
    <Screen title={t('equipments.title')}>
      {hasFailed ? (
        <LoadFailure onRetry={load} />
      ) : (
        <Column gap={METRICS.SPACING_32}>
          {isLoading && <EquipmentsSkeleton />}
          {categories.map((group) => (
            <EquipmentsByCategory key={group.category} {...group} />
          ))}
        </Column>
      )}
    </Screen>
  );
}
