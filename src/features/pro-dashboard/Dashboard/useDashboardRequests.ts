import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSelectors } from '@/domain/members/store/UserProfileSlice';
import { MemberCreditsSlice } from '@/domain/payments/store/MemberCreditsSlice';
import { SubscriptionSlice } from '@/domain/payments/store/SubscriptionSlice';
import { useProfileAdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { useHasBoosters } from '@/domain/pro-ads/hooks/useHasBoosters';
import { LATEST_ADS_COUNT } from '@/domain/pro-ads/model/pageSizes';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileReviewSelector } from '@/domain/pros/store/profile/ProProfileReviewSlice';
import { requestReviewPage } from '@/domain/pros/store/profile/requestReviewPage';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { requestInvoices } from '../store/InvoicesSlice';
import { ProfileSubscriptionSlice } from '../store/ProfileSubscriptionSlice';

const { getProProfileDashboard, getReviewProProfile, requestProfilePro } = proProfileSlice.actions;

export const figureRequests = (proProfileId: string) => ({
  credits: MemberCreditsSlice.actions.getMemberCreditsRequest(),
  dashboard: getProProfileDashboard({ proProfileId }),
  options: ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }),
  plans: ProfileSubscriptionSlice.actions.getProfileSubscriptionRequest({ profileId: proProfileId }),
});

export const requestSubscription = (activeSubscriptionId: string) =>
  SubscriptionSlice.actions.getSubscriptionRequest({ activeSubscriptionId });

/** Asks for all that the dashboard shows, and gives the two records without which it shows nothing. */
export function useDashboardRequests(proProfileId: string) {
  const dispatch = useDispatch();
  const hasBoosters = useHasBoosters();
  const { proProfile, profile: owner } = useTypedSelector((state) =>
    profileProSelectors.completeProProfileByProfileId(state, proProfileId),
  );
  const hasFailed = useTypedSelector((state) => {
    const status = profileProSelectors.proProfileGetStatus(state, proProfileId);
    const isOwnerRefused = UserProfileSelectors.user(state, proProfile?.memberId)?.statusType === 'error';
    return status === 'REJECTED' || (status !== 'PENDING' && isOwnerRefused);
  });
  const hasOwnReview = useTypedSelector(
    (state) => !!proProfileReviewSelector.currentUserProProfileReview(state, proProfileId),
  );
  const hasReviews = useTypedSelector((state) => !!profileProSelectors.reviews(state, proProfileId)?.length);
  const ownerId = owner?.uuid;
  const ads = useProfileAdPages(proProfileId, ownerId, LATEST_ADS_COUNT);

  useEffect(() => {
    if (!proProfileId) return;
    const { credits, dashboard, options, plans } = figureRequests(proProfileId);
    if (!hasBoosters) dispatch(credits);
    for (const action of [requestInvoices(proProfileId), dashboard, options, plans]) dispatch(action);
  }, [dispatch, proProfileId, hasBoosters]);

  // Also later on: the owner's record may age out of its cache while other profiles are visited.
  const isMissing = !owner;
  const retry = () => void dispatch(requestProfilePro({ proProfileId }));
  useEffect(() => {
    if (proProfileId && isMissing) dispatch(requestProfilePro({ proProfileId }));
  }, [dispatch, proProfileId, isMissing]);

  const loadReviews = useEffectEvent(() => {
    if (!hasOwnReview) dispatch(getReviewProProfile({ proProfileId }));
    if (!hasReviews) dispatch(requestReviewPage(proProfileId));
  });
  useEffect(() => {
    if (proProfileId) loadReviews();
  }, [proProfileId]);

  const loadAds = useEffectEvent(() => ads.load('first'));
  useEffect(() => {
    if (ownerId) loadAds();
  }, [proProfileId, ownerId]);

  // A plan that was paid for meanwhile brings letters to owners, and puts ads online.
  const readFiguresOfPlan = useEffectEvent(() => {
    const { dashboard, options, plans } = figureRequests(proProfileId);
    for (const action of [dashboard, options, plans]) dispatch(action);
    if (ownerId) ads.refresh();
  });
  const isInFront = useIsInFront();
  const plan = proProfile && (proProfile.activeSubscriptionId ?? 'none');
  const formerPlan = useRef(plan);
  useEffect(() => {
    // The list of all ads, which opens over this screen, shares its rows.
    if (!isInFront || !plan) return;
    if (formerPlan.current && formerPlan.current !== plan) readFiguresOfPlan();
    formerPlan.current = plan;
  }, [isInFront, plan]);

  useDidFocus(() => {
    // The profile brings its subscription along, which may be a newer one than is held.
    if (hasFailed && !isMissing) retry();
    else if (proProfile?.activeSubscriptionId) dispatch(requestSubscription(proProfile.activeSubscriptionId));
  });

  return { proProfile, owner, hasFailed, retry, hasNoAd: ads.list.status === 'RESOLVED' && !ads.list.items?.length };
}
