import { useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { profileProSelectors as held } from '@/domain/pros/store/profile/profileProSelectors';
import { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import { requestReviewPage } from '@/domain/pros/store/profile/requestReviewPage';

/** A professional's profile and reviews, as other screens left them. After a link there are none: they are loaded. */
export function useProReviews(proProfileId: string) {
  const dispatch = useDispatch();
  const { proProfile, profile: owner } = useTypedSelector((state) =>
    held.completeProProfileByProfileId(state, proProfileId),
  );
  const profileStatus = useTypedSelector((state) => held.proProfileGetStatus(state, proProfileId));
  const reviews = useTypedSelector((state) => held.reviews(state, proProfileId));
  const status = useTypedSelector((state) => held.reviewsStatusType(state, proProfileId));

  function loadMissing() {
    if (!proProfile) dispatch(profileProSlice.actions.requestProfilePro({ proProfileId }));
    if (!reviews?.length) dispatch(requestReviewPage(proProfileId));
  }
  const loadOnce = useEffectEvent(loadMissing);
  // Before anything is painted, or an earlier failure would flash.
  useLayoutEffect(() => loadOnce(), [proProfileId]);

  // A review has come since the profile was loaded: its old count would say that there is none.
  const isCountBehind = !!proProfile && (reviews?.length ?? 0) > (proProfile.reviewStats?.total ?? 0);
  useEffect(() => {
    if (isCountBehind) dispatch(profileProSlice.actions.requestProfilePro({ proProfileId }));
  }, [dispatch, isCountBehind, proProfileId]);

  return { proProfile, profileStatus, owner, reviews, status, loadMissing };
}
