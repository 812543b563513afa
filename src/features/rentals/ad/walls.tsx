import { useDispatch } from 'react-redux';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { NavigationActions } from '@/navigation/actions';
import { navigateToSponsorCenter } from '@/navigation/destinations/sponsorship';
import { IconWarningOutline } from '@/theme/icons/icons';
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
  const title = t('modals.pendingMemberModal.title');

  function findSponsors() {
    handleClose();
    dispatch(navigateToSponsorCenter());
  }

  function leave() {
    // The button closes it too, and going back would then close the sponsors' screen.
    if (isVisible) dispatch(NavigationActions.back());
  }

  return (
    <BottomSheetModal isVisible={isVisible} isLocked closeOnOverlayTap onClose={leave} aria-label={title}>
      <Notice
        picture={<IconWarningOutline size={METRICS.GRID_40} />}
        title={title}
        text={t('modals.pendingMemberModal.description')}
        buttons={[{ text: t('modals.pendingMemberModal.button'), label: TOUCH.FIND_SPONSORS, onPress: findSponsors }]}
      />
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
