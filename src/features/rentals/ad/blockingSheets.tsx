import { useDispatch } from 'react-redux';
import { usePendingMemberNotice } from '@/domain/classified-sections/components/notices/usePendingMemberNotice';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { NavigationActions } from '@/navigation/actions';
import { ShieldPause } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Notice } from '@/ui/sheet/Notice';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useModal } from '@/ui/sheet/useModal';

/** Can't be swiped away: its button leads to the sponsors, and a tap beside it leaves the ad. */
export function PendingMemberWall() {
  const dispatch = useDispatch();
  const { isVisible, handleClose } = useModal(true);
  const notice = usePendingMemberNotice(handleClose);

  function leave() {
    // The button closes it too, and going back would then close the sponsors' screen.
    if (isVisible) dispatch(NavigationActions.back());
  }

  return (
    <BottomSheetModal isVisible={isVisible} isLocked closeOnOverlayTap onClose={leave} aria-label={notice.title}>
      <Notice {...notice} />
    </BottomSheetModal>
  );
}

/** The only way past it is back. */
export function PauseWall() {
  const dispatch = useDispatch();
  const { isVisible, handleClose } = useModal(true);

  function leave() {
    handleClose();
    dispatch(NavigationActions.back());
  }

  return (
    <NoticeSheet
      isVisible={isVisible}
      isLocked
      onClose={handleClose}
      picture={<ShieldPause size={METRICS.SCALED.GRID_40} />}
      title={t('modals.pauseModal.title')}
      text={t('modals.pauseModal.description')}
      buttons={[{ text: t('modals.pauseModal.button'), label: TOUCH.CLOSE, onPress: leave }]}
    />
  );
}
