import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { IconWarningOutline } from '@/theme/icons/icons';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Notice } from '@/ui/sheet/Notice';
import { useGetProBoosterHistoryStatus } from '../../hooks/useGetProBoosterHistoryStatus';
import { useTrackProDashboard } from '../../hooks/useTrackProDashboard';
import { getIsNotBoostable, type NotBoostableStatus } from '../../model/boostRules';
import { ProBoosterPacksSelectors, ProBoosterPacksSlice } from '../../store/ProBoosterPacksSlice';
import { boostToastT } from '../../texts';
import { BoostForm } from './BoostForm';
import { ANIMATION_END, BoostSuccess } from './BoostSuccess';
import { t } from './texts';

const { boostClassifiedPost, boostClassifiedResetSuccess } = ProBoosterPacksSlice.actions;

const USUAL_COUNT = 3;
const CLOSE_DELAY_MS = ANIMATION_END + 400;

export type BoostedAd = Pick<Classified, 'imageUrl' | 'title' | 'isPro'> & { uuid?: string };

interface Props {
  classified: BoostedAd & { uuid: string };
  profileId: string;
  isVisible: boolean;
  onBuy(): void;
  onClose(): void;
}

/** The choice of a boost, why there can't be one now, or its success. */
export function BottomSheetBooster({ classified, profileId, isVisible, onBuy, onClose }: Props) {
  const dispatch = useDispatch();
  const classifiedUuid = classified.uuid;
  const boostStatus = useGetProBoosterHistoryStatus(classified);
  const status = useTypedSelector((state) => ProBoosterPacksSelectors.boostClassified(state, classifiedUuid)?.status);
  const [count, setCount] = useState(USUAL_COUNT);
  const [isSuccess, setIsSuccess] = useState(false);
  const isLoading = status === 'PENDING';

  const data = { ad_id: classifiedUuid };
  useTrackProDashboard('pro - dashboard ad booster frequency selection', { data, shouldTrack: isVisible });
  const trackSuccess = useTrackProDashboard('pro - dashboard ad booster success', { data });

  useOutcome(status, {
    resolved() {
      setIsSuccess(isVisible);
      dispatch(boostClassifiedResetSuccess({ classifiedUuid }));
    },
  });

  function onSuccessFinish() {
    trackSuccess({ booster_frequency: count });
    setIsSuccess(false);
    if (isVisible) onClose();
    dispatch(ToastSlice.actions.pushValidation({ message: { text: boostToastT('boost.success', { count }) } }));
  }
  useTimeout(onSuccessFinish, isSuccess && CLOSE_DELAY_MS);

  return (
    <BottomSheetModal isVisible={isVisible} onClose={isVisible ? onClose : undefined} aria-label={t('title')}>
      {!isSuccess && getIsNotBoostable(boostStatus) ? (
        <BoostWarning status={boostStatus} onClose={onClose} />
      ) : (
        <BottomSheetBody>
          {isSuccess ? (
            <BoostSuccess classified={classified} />
          ) : (
            <BoostForm
              {...{ profileId, count, isLoading, onBuy }}
              imageUrl={classified.imageUrl}
              // What was sent is what the toast and the event will count.
              onChange={(chosen) => isLoading || setCount(chosen)}
              onBoost={() => dispatch(boostClassifiedPost({ pushUp: { classifiedUuid, duration: count }, profileId }))}
              onCancel={onClose}
            />
          )}
        </BottomSheetBody>
      )}
    </BottomSheetModal>
  );
}

function BoostWarning({ status, onClose }: { status: NotBoostableStatus; onClose(): void }) {
  return (
    <Notice
      picture={<IconWarningOutline size={45} />}
      title={t(`warning.${status}.title`)}
      text={t(`warning.${status}.description`)}
      buttons={[{ text: t('close'), onPress: () => onClose() }]}
    />
  );
}
