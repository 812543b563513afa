import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isProProfileLight } from '@/domain/members/model/pro/ProProfile';
import { ProItemStatus } from '@/domain/members/model/pro/ProProfileReview';
import { STATUS_TYPE } from '@/domain/members/store/ProfileEntry';
import { UserProfileSelectors } from '@/domain/members/store/UserProfileSlice';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileReviewSelector } from '@/domain/pros/store/profile/ProProfileReviewSlice';
import { requestReviewPage } from '@/domain/pros/store/profile/requestReviewPage';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { failureText } from '@/services/answers/failureText';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useUpdate } from '@/ui/hooks/useUpdate';

const { requestProfilePro, getReviewProProfile } = proProfileSlice.actions;

/** A professional's profile with its owner. Whatever the page needs of them and doesn't find is asked for. */
export function usePublicProfile(proProfileId: string) {
  const dispatch = useDispatch();
  const { proProfile, profile: owner } = useTypedSelector((state) =>
    profileProSelectors.completeProProfileByProfileId(state, proProfileId),
  );
  const status = useTypedSelector((state) => profileProSelectors.proProfileGetStatus(state, proProfileId));
  const error = useTypedSelector((state) => profileProSelectors.proProfileGetError(state, proProfileId));
  const hasOwnerFailed = useTypedSelector(
    (state) => UserProfileSelectors.user(state, proProfile?.memberId)?.statusType === STATUS_TYPE.ERROR,
  );
  const hasReviews = useTypedSelector((state) => !!profileProSelectors.reviews(state, proProfileId)?.length);
  const hasReviewed = useTypedSelector((state) => {
    const review = proProfileReviewSelector.currentUserProProfileReview(state, proProfileId);
    return !!review && review.status !== ProItemStatus.DELETED;
  });
  const ownVanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const isLoaded = !!proProfile && !!owner;
  const isMyProfile = !!owner && owner.vanity === ownVanity;

  function load() {
    if (!proProfileId) return;
    if (!isLoaded) dispatch(requestProfilePro({ proProfileId }));
    if (isProProfileLight(proProfile)) return;
    if (!hasReviewed) dispatch(getReviewProProfile({ proProfileId }));
    if (!hasReviews) dispatch(requestReviewPage(proProfileId));
  }
  const loadAtOpening = useEffectEvent(load);
  useEffect(() => loadAtOpening(), []);
  // An owner whom another screen had loaded is dropped once a few more members have been looked at.
  useUpdate(() => {
    if (!isLoaded) load();
  }, [isLoaded]);
  // The site leads its owner here from a plan that was just paid for, maybe to the page that lies open already.
  useDidFocus(() => {
    if (isLoaded && isMyProfile) dispatch(requestProfilePro({ proProfileId }));
  });

  const hasFailed = !isLoaded && (!proProfileId || status === 'REJECTED' || (status !== 'PENDING' && hasOwnerFailed));
  return {
    proProfile,
    owner,
    isMyProfile,
    hasReviewed,
    failure: hasFailed ? { text: error && failureText(error, 'detail'), onRetry: load } : undefined,
  };
}
