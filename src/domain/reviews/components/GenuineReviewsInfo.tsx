import { IconInformation } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { reviewsViewT as t } from './texts';

/** The information button, and its sheet on how reviews are sorted and moderated. */
export function GenuineReviewsInfo() {
  const { isVisible, open, handleClose } = useModal();
  return (
    <>
      <TrackedTouchableOpacity aria-label={t('infoButton')} hitSlop={METRICS.SPACING_16} onPress={open}>
        <IconInformation size={16} color={COLORS.GREY_3} />
      </TrackedTouchableOpacity>
      <NoticeSheet
        isVisible={isVisible}
        onClose={handleClose}
        title={t('infoModal.title')}
        text={t('infoModal.body')}
      />
    </>
  );
}
