import { useTypedSelector } from '@/core/useTypedSelector';
import { METRICS } from '@/theme/tokens';
import { useOnMountTrackingEvent } from '@/tracking/useOnMountTrackingEvent';
import { Column } from '@/ui/layout/Column';
import { TenantFileDraftSelectors } from '../draft/TenantFileDraftSlice';
import { DraftPersonLine } from '../DraftPersonLine';
import { StepPage } from '../StepPage';
import { t } from '../texts';
import { FinancialSituationItem } from './FinancialSituationItem';

export function FinancialSituationScreen() {
  const tenants = useTypedSelector(TenantFileDraftSelectors.tenantsList);
  useOnMountTrackingEvent('tenant profile - onboarding add financial information page view');

  return (
    <StepPage title={t('steps.financial_situation.title')}>
      <Column gap={METRICS.SPACING_40}>
        {tenants.map(({ key, identity, revenues }) => (
          <Column key={key} gap={METRICS.SPACING_20}>
            <DraftPersonLine identity={identity} />
            <FinancialSituationItem personKey={key} revenues={revenues} />
          </Column>
        ))}
      </Column>
    </StepPage>
  );
}
