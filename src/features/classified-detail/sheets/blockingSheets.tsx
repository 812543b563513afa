import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { usePendingMemberNotice } from '@/domain/classified-sections/components/notices/usePendingMemberNotice';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { useTenantPack } from '@/domain/tenancy/components/useTenantPack';
import { NavigationActions } from '@/navigation/actions';
import { NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { IconSecurity } from '@/theme/icons/icons';
import { ShieldPause } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { CountdownProgressBar } from '@/ui/progress/CountdownProgressBar';
import { countdownProgressBarT } from '@/ui/progress/texts';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useBlockingSheet } from '../ClassifiedDetail/useRunUnlessBlocked';
import type { SheetBinding } from './SheetBinding';

export function TenantPackModal({ timer, ...sheet }: SheetBinding & { timer: number }) {
  const { newClassified: ad } = useClassifiedContext();
  const isOffered = useBlockingSheet() === 'tenantPack';
  const { buy, isWaiting } = useTenantPack(NavigateToBuyTenantPackSource.ClassifiedDetails, isOffered);

  return (
    <NoticeSheet
      {...sheet}
      picture={
        <CountdownProgressBar
          dates={ad?.tenantPack}
          icon={<IconSecurity size={30} />}
          text={countdownProgressBarT('text', { count: Math.max(0, timer) })}
        />
      }
      title={t('modals.tenantPackModal.title')}
      text={t('modals.tenantPackModal.description')}
      buttons={[
        { text: t('modals.tenantPackModal.button'), label: TOUCH.BUY_TENANT_PACK, isLoading: isWaiting, onPress: buy },
      ]}
    />
  );
}

export function PauseModal(sheet: SheetBinding) {
  const dispatch = useDispatch();
  const { classified } = useClassifiedContext();
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  const hasAccess = isPriorityTenant || !classified?.isTenantPackActive;
  const leave = () => dispatch(NavigationActions.back());

  return (
    <NoticeSheet
      {...sheet}
      picture={<ShieldPause size={METRICS.SCALED.GRID_40} />}
      title={t(hasAccess ? 'modals.pauseModal.title' : 'modals.pauseModal.titleNonTenant')}
      text={t(hasAccess ? 'modals.pauseModal.description' : 'modals.pauseModal.descriptionNonTenant')}
      buttons={[{ text: t('modals.pauseModal.button'), label: TOUCH.CLOSE, onPress: leave }]}
    />
  );
}

export function PendingMemberModal(sheet: SheetBinding) {
  const notice = usePendingMemberNotice(sheet.onClose);
  return <NoticeSheet {...sheet} {...notice} />;
}
