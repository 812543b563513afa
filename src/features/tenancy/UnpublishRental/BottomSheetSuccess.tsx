import { useDispatch } from 'react-redux';
import type { UnpublishPayload } from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import { UnpublishSuccessDrawing } from '@/theme/illustrations/illustrations';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { t } from './texts';

interface SuccessProps extends UnpublishPayload {
  /** The ad's fee, while its landlord owes it. */
  dueFee?: { pay(): void; isSearching: boolean };
}

/** Opens as it is drawn, and stays until the owner leaves for their ads. */
export function BottomSheetSuccess({ reason, durationInDays: duration = 0, dueFee }: SuccessProps) {
  const dispatch = useDispatch();
  const isPaused = reason === 'paused';

  // The form closes first: opened from a link it would stay under the ads, and lead back to them for ever.
  function leave() {
    dispatch(NavigationActions.back());
    dispatch(navigateToMyClassifiedsAction());
    return true;
  }
  useAndroidBackButton(leave);

  function text() {
    if (dueFee) return t('success_modal.fee_due');
    return isPaused ? t('success_modal.paused_description', { duration }) : t('success_modal.description');
  }
  const myAdsButton = { text: t('success_modal.button'), onPress: leave } as const;

  return (
    <NoticeSheet
      isVisible
      isLocked
      onClose={() => {}}
      picture={<UnpublishSuccessDrawing size={200} />}
      title={t(isPaused ? 'success_modal.paused_title' : 'success_modal.title')}
      titleSize="h4"
      text={text()}
      buttons={
        dueFee
          ? [
              {
                text: t('success_modal.pay'),
                isLoading: dueFee.isSearching,
                isDisabled: dueFee.isSearching,
                onPress: dueFee.pay,
              },
              { ...myAdsButton, type: 'secondary' },
            ]
          : [myAdsButton]
      }
    />
  );
}
