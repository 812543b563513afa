import { useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { requestReviewPage } from '@/domain/pros/store/profile/requestReviewPage';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';

/** A professional's profile, as other screens left it, and their reviews, which are read again under those held. */
export function useProReviews(proProfileId: string) {
  const dispatch = useDispatch();
  const { proProfile, profile: owner } = useTypedSelector((state) =>
    profileProSelectors.completeProProfileByProfileId(state, proProfileId),
  );
  const profileStatus = useTypedSelector((state) => profileProSelectors.proProfileGetStatus(state, proProfileId));
  const reviews = useTypedSelector((state) => profileProSelectors.reviews(state, proProfileId));
  const status = useTypedSelector((state) => profileProSelectors.reviewsStatusType(state, proProfileId));

  function load() {
    if (!proProfile) dispatch(proProfileSlice.actions.requestProfilePro({ proProfileId }));
    // Since then one may have come, or been answered on the site.
    dispatch(requestReviewPage(proProfileId));
  }
  const loadOnce = useEffectEvent(load);
  // Before anything is painted, or an earlier failure would flash.
  useLayoutEffect(() => loadOnce(), [proProfileId]);

  // A review has come since the profile was loaded: its old count would say that there is none.
  const isCountBehind = !!proProfile && (reviews?.length ?? 0) > (proProfile.reviewStats?.total ?? 0);
  useEffect(() => {
    if (isCountBehind) dispatch(proProfileSlice.actions.requestProfilePro({ proProfileId }));
  }, [dispatch, isCountBehind, proProfileId]);

  return { proProfile, profileStatus, owner, reviews, status, load };
}
