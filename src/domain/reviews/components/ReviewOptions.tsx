import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { IconFlagOutline, IconOptions } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useModal } from '@/ui/sheet/useModal';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import type { Review } from '../model/Review';
import { cardT as t } from './texts';

/** The button at the foot of a review, and its sheet, from which any reader reports the review. */
export function ReviewOptions({ review, onReported }: { review: Review; onReported?(): void }) {
  const dispatch = useDispatch();
  const fullName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.fullName ?? '');
  const { isVisible, open, handleClose } = useModal();
  const author = { fullName: review.memberFrom.fullName };

  function report() {
    handleClose();
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.REVIEW_REPORT,
        defaultMessage: t('optionSheet.reportReview.message', { fullName, reviewId: review.id }),
        reportedReviewId: review.id,
        onSuccessCallback: onReported,
      }),
    );
  }

  const icon = <IconFlagOutline size={20} color={COLORS.BLACK} />;
  return (
    <>
      <TrackedTouchableOpacity aria-label={t('optionsButton', author)} hitSlop={METRICS.SPACING_16} onPress={open}>
        <IconOptions size={16} color={COLORS.BLACK} />
      </TrackedTouchableOpacity>
      <BottomSheetActions
        isVisible={isVisible}
        onClose={handleClose}
        title={t('optionSheet.title', author)}
        items={[{ label: 'report', text: t('optionSheet.reportReview.title'), icon, action: report }]}
      />
    </>
  );
}
