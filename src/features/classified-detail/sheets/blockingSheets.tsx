import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { usePendingMemberNotice } from '@/domain/classified-sections/components/notices/usePendingMemberNotice';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBuyTenantPack, NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { IconSecurity } from '@/theme/icons/icons';
import { ShieldPause } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { CountdownProgressBar } from '@/ui/progress/CountdownProgressBar';
import { countdownProgressBarT } from '@/ui/progress/texts';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import type { SheetBinding } from './SheetBinding';

export function TenantPackModal({ timer, ...sheet }: SheetBinding & { timer: number }) {
  const dispatch = useDispatch();
  const { newClassified: ad } = useClassifiedContext();
  const buy = () => dispatch(navigateToBuyTenantPack(NavigateToBuyTenantPackSource.ClassifiedDetails));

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
      buttons={[{ text: t('modals.tenantPackModal.button'), label: TOUCH.BUY_TENANT_PACK, onPress: buy }]}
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
