import { use, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { HostCharterBottomSheet } from '@/domain/bookings/components/charter/HostCharterBottomSheet';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { MAX_TITLE_FONT_SCALE } from '@/theme/Text';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { FlowContext } from '../Flow/FlowContext';
import { isUploadingSelector } from './useAdForm';

interface Props {
  text: string;
  isDisabled: boolean;
  /** Asked at the press, where the ad may lack something. */
  check?(): Promise<boolean>;
  /** A rental that must have online booking then goes through the host charter. */
  isFirstPublication: boolean;
  /** Just before the request leaves. */
  onPublish?(): void;
}

export function PublishButton({ text, isDisabled, check, isFirstPublication, onPublish }: Props) {
  const dispatch = useDispatch();
  const { isClassifiedCreation } = use(FlowContext);
  const { category, mustHaveSecureBooking } = useTypedSelector(ClassifiedCreationSelectors.item);
  const isPublishing = useTypedSelector(ClassifiedCreationSelectors.statusType) === StatusType.PENDING;
  // Leaving the flow stops the uploads: their photos would be lost.
  const isUploading = useTypedSelector(isUploadingSelector);
  const [isCharterShown, setIsCharterShown] = useState(false);
  const needsCharter = isFirstPublication && category === CategoryEnum.VACATIONS_RENTALS && mustHaveSecureBooking;

  function publish() {
    setIsCharterShown(false);
    if (isPublishing) return;
    onPublish?.();
    dispatch(ClassifiedCreationSlice.actions.publishClassifiedRequest({ isClassifiedCreation }));
  }

  async function press() {
    if (check && !(await check())) return;
    if (needsCharter) setIsCharterShown(true);
    else publish();
  }

  return (
    <>
      <FullWidthButton
        text={text}
        label={TOUCH.AD_CREATION_STEP_NEXT}
        isLoading={isPublishing}
        isDisabled={isDisabled || isPublishing || isUploading}
        maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
        onPress={press}
      />
      <HostCharterBottomSheet
        isVisible={isCharterShown}
        onVisibilityChange={setIsCharterShown}
        onAcknowledge={publish}
      />
    </>
  );
}
