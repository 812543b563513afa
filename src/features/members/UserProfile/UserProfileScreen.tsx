import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import type { User } from '@/core/member/User';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { memberName } from '@/domain/members/model/memberName';
import { BlockUserSelectors, BlockUserSlice } from '@/domain/members/store/BlockUserSlice';
import { STATUS_TYPE } from '@/domain/members/store/ProfileEntry';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigation } from '@/navigation/useNavigation';
import { METRICS } from '@/theme/tokens';
import { trackContent } from '@/tracking/trackContent';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOpenedOnSection } from '@/ui/layout/useOpenedOnSection';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { useSheets } from '@/ui/sheet/useSheets';
import { BottomSheetSponsorSuccess } from './actions/BottomSheetSponsorSuccess';
import { sponsorMember } from './actions/sponsorMember';
import { UserActions } from './actions/UserActions';
import { BasicInfos } from './BasicInfos';
import { ClassifiedPreviewList } from './ClassifiedPreviewList';
import { CommonFriends } from './CommonFriends';
import { PendingUserCard } from './PendingUserCard';
import { ProfileFrame } from './ProfileFrame';
import { ReviewsSection } from './ReviewsSection';
import { SponseePreviewList, SponsorPreviewList } from './sponsorshipPreviews';
import { useViewedProfile } from './useViewedProfile';

const { addProfileUsage, requestUserProfile, clearUserProfile } = UserProfileSlice.actions;

/** Keeps the member's entry in use while the screen is open, and loads it unless an earlier visit left it. */
function useProfileEntry(vanity: string) {
  const dispatch = useDispatch();
  const { item, statusType, statusText } = useTypedSelector((state) => UserProfileSelectors.user(state, vanity)) ?? {};

  const openEntry = useEffectEvent(() => {
    // A newcomer may have found their last sponsor since.
    const isLoaded = statusType === STATUS_TYPE.SUCCESS && !item?.isPending;
    dispatch(isLoaded ? addProfileUsage({ vanity }) : requestUserProfile({ vanity }));
    trackContent(`Member: ${vanity}`);
  });
  useEffect(() => {
    openEntry();
    return () => void dispatch(clearUserProfile({ vanity }));
  }, [dispatch, vanity]);

  function retry() {
    dispatch(requestUserProfile({ vanity }));
    // Each request counts as a use, and the screen already holds one.
    dispatch(clearUserProfile({ vanity }));
  }

  return { hasFailed: !item && statusType === STATUS_TYPE.ERROR, error: statusText || undefined, retry };
}

function useSponsoringLink(shouldSponsor: boolean, user?: Partial<User>) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const isDue = shouldSponsor && isInFront && !!user?.uuid && user.isMySponsee === false;
  useEffectOnce(() => {
    if (isDue) sponsorMember(dispatch, user);
    return isDue;
  }, [isDue]);
}

/** A member's profile, one's own too. What the route knows of them shows until their record is loaded. */
export default function UserProfileScreen() {
  const params = useNavigation<'USER_PROFILE'>().state.params;
  const { vanity, member, isOwn } = useViewedProfile();
  const { hasFailed, error, retry } = useProfileEntry(vanity);
  const user = member ?? params?.user;
  const scrollView = useRef<Animated.ScrollView>(null);
  const { isFollowing, readerProps } = useOpenedOnSection(scrollView, params?.shouldScrollToReviews);
  const sheets = useSheets(...(params?.isJustSponsored ? ['sponsored' as const] : []));
  useSponsoringLink(!!params?.shouldSponsor && !isOwn, user);

  // By the answer, not by the status: that of an earlier block also turns up when the record is loaded.
  const leave = useLeave();
  const isBlocked = useTypedSelector((state) => BlockUserSelectors.status(state, member?.uuid) === StatusType.RESOLVED);
  useActionObserver(BlockUserSlice.actions.blockUserSuccess, ({ payload }) => {
    if (payload.userId === member?.uuid) leave(NavigationActions.back());
  });

  const failure = hasFailed && <LoadFailure text={error} onRetry={retry} />;
  if (failure && !memberName(user ?? {})) {
    return (
      <Screen header="bar" scrolls={false}>
        {failure}
      </Screen>
    );
  }

  return (
    <ProfileFrame user={user} scrollViewRef={scrollView} readerProps={readerProps}>
      {user && <BasicInfos user={user} isBlocked={isBlocked} />}
      {failure || (
        <>
          <UserActions />
          <View style={styles.margins}>
            <CommonFriends />
            <PendingUserCard />
          </View>
          <SponsorPreviewList />
          <SponseePreviewList />
          {user && !user.isPending && (
            <ReviewsSection user={user} scrollViewRef={scrollView} shouldScrollToReviews={isFollowing} />
          )}
          <ClassifiedPreviewList />
        </>
      )}
      {user && <BottomSheetSponsorSuccess {...sheets.bind('sponsored')} user={user} />}
    </ProfileFrame>
  );
}

const styles = StyleSheet.create({ margins: { marginHorizontal: METRICS.SCALED.SPACING_16 } });
