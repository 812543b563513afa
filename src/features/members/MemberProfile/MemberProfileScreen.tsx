/*
 * Loads one member's profile and lays out its cards, for the viewer themselves or for someone
 * else. The screen takes the id from the route and mounts a `MemberProfile` under it, which reads
 * the member, reviews and ads from the store. Its requests are built once at mount, then
 * dispatched whenever the screen comes to the front, and `load` also serves as the retry of the
 * failure view and of the counters. Until the member is there, the profile card is drawn without
 * one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MemberAdsSelectors, MemberAdsSlice } from '@/domain/classified/store/lists/MemberAdsSlice';
import { MembersSelectors, MembersSlice } from '@/domain/members/store/MembersSlice';
import { useFreshReviews } from '@/domain/reviews/components/useFreshReviews';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { METRICS } from '@/theme/tokens';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { CompletionCard } from './CompletionCard';
import { CountersRow } from './CountersRow';
import { ProfileCard } from './ProfileCard';

const { PENDING, RESOLVED, REJECTED } = StatusType;

/**
 * A known count wins even if the last request failed: 0 with REJECTED stays 0, as `??` passes over
 * null and undefined alone. With no count, null means that the request failed and undefined that
 * there is no answer yet.
 */
const countOf = (count: number | undefined, status?: StatusType) => count ?? (status === REJECTED ? null : undefined);

function MemberProfile({ memberId }: { memberId: string }) {
  const dispatch = useDispatch();
  // The same id under two names: the reviews are looked up by the member they are addressed to.
  const [byId, asRecipient] = [{ memberId }, { memberToId: memberId }];
  // The member and the status below must both branch on this, or one would describe a different
  // request from the other.
  const isMyProfile = useTypedSelector(CurrentUserSelectors.memberId) === memberId;
  const member = useTypedSelector((state) =>
    isMyProfile ? MembersSelectors.currentMember(state) : MembersSelectors.member(state, byId),
  );
  const status = useTypedSelector((state) =>
    isMyProfile
      ? MembersSelectors.requestCurrentMemberStatus(state)
      : MembersSelectors.requestMemberStatus(state, byId),
  );
  const isEmailVerified = !!useTypedSelector(CurrentUserSelectors.isEmailVerified);
  // The update status is read without any member id, so the second condition keeps the spinner off
  // other members' portraits.
  const isUpdatingProfilePic = useTypedSelector(MembersSelectors.profilePicUpdateStatus) === PENDING && isMyProfile;
  const nbReviews = useTypedSelector((state) => ReviewsSelectors.memberReviews(state, asRecipient)?.length);
  const reviewsStatus = useTypedSelector((state) => ReviewsSelectors.requestMemberReviewsStatus(state, asRecipient));
  const nbAds = useTypedSelector((state) => MemberAdsSelectors.totalMemberAds(state, byId));
  const adsStatus = useTypedSelector((state) => MemberAdsSelectors.requestMemberAdsStatus(state, byId));

  // What was missing at the opening is asked for again at every return.
  const [requests] = useState(() => [
    isMyProfile && MembersSlice.actions.requestCurrentMember(),
    isMyProfile && !isEmailVerified && CurrentUserSlice.actions.requestIsEmailVerified(),
    !isMyProfile && status !== RESOLVED && MembersSlice.actions.requestMember(byId),
    reviewsStatus !== RESOLVED && ReviewsSlice.actions.requestMemberReviews(asRecipient),
    adsStatus !== RESOLVED && MemberAdsSlice.actions.requestMemberAds(byId),
  ]);
  // Entries that were not needed at mount are `false` and are skipped. For someone else's profile
  // with the member and reviews resolved but not the ads, only the ads are requested, at each
  // return and each retry.
  const load = () => requests.forEach((request) => request && dispatch(request));
  const isInFront = useIsInFront();
  // `load` is a new function at every render. Going through the event leaves `isInFront` as the
  // effect's one dependency, so a mere render dispatches nothing.
  const loadAtFocus = useEffectEvent(load);
  useEffect(() => {
    if (isInFront) loadAtFocus();
  }, [isInFront]);
  // This request stands outside `requests`, so it is not bound by the reviews' status at mount.
  useFreshReviews(
    (state) => ReviewsSelectors.memberReviewList(state, asRecipient),
    () => dispatch(ReviewsSlice.actions.requestMemberReviews(asRecipient)),
  );

  // A failed refresh does not hide a member who is already in the store.
  if (!member && status === REJECTED) return <LoadFailure onRetry={load} />;
  return (
    <ScreenScrollView contentContainerStyle={styles.column}>
      <ProfileCard member={member} isMyProfile={isMyProfile} isUpdatingProfilePic={isUpdatingProfilePic} />
      {member?.status === 'verified' && (
        <CountersRow
          nbSponsors={member.referrersCount}
          nbAds={countOf(nbAds, adsStatus)}
          nbReviews={countOf(nbReviews, reviewsStatus)}
          onRetry={load}
        />
      )}
      {isMyProfile && member && <CompletionCard currentMember={member} isEmailVerified={isEmailVerified} />}
    </ScreenScrollView>
  );
}

/** A member as the membership service knows them. On their own, they change their picture. */
export default function MemberProfileScreen() {
  const memberId = useNavigationParam('MEMBER_PROFILE_SCREEN', 'memberId') ?? '';
  // The key remounts the profile when the id changes. Without it, `requests` would go on naming
  // the former member.
  return (
    <Screen header="bar" scrolls={false}>
      <MemberProfile key={memberId} memberId={memberId} />
    </Screen>
  );
}

const styles = StyleSheet.create({ column: { gap: METRICS.SPACING_16, paddingTop: METRICS.SPACING_8 } });
