/*
 * Joins a feature flag to two facts from the store and returns a pair: whether to show the card,
 * and a callback to close it. The callback dispatches the current time in milliseconds and changes
 * nothing itself; the card goes once the store holds a close date.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { profileProSelectors } from '../store/profile/profileProSelectors';
import { proProfileSlice } from '../store/proProfileSlice';

/**
 * An id list that hasn't come yet counts as an empty one.
 */
const isCardDue = (state: RootState) =>
  !CurrentUserSelectors.currentUserProProfileUuidList(state)?.length &&
  !profileProSelectors.proProfileAnnouncementCardCloseDate(state);

/** Whether to show the card that offers a professional profile, and the way to close it for good. */
export function useProAnnouncementCardVisibilityFlag() {
  const dispatch = useDispatch();
  const isOn = useFeatureFlag(NewFeaturesEnum.PROFESSIONAL_PROFILE_ANNOUNCEMENT_CARD)?.isUsed === true;
  const isDue = useTypedSelector(isCardDue);

  const close = useCallback(() => {
    dispatch(proProfileSlice.actions.markProProfileAnnouncementCardAsClosed({ date: Date.now() }));
  }, [dispatch]);

  return [isOn && isDue, close] as const;
}
