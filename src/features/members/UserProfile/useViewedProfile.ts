import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSelectors } from '@/domain/members/store/UserProfileSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';

/** The route's member, and where the viewer stands with them. */
export function useViewedProfile() {
  const vanity = useNavigationParam('USER_PROFILE', 'vanity') ?? '';
  return {
    vanity,
    /** Absent until their record is held. */
    member: useTypedSelector((state) => UserProfileSelectors.user(state, vanity)?.item),
    isOwn: useTypedSelector(CurrentUserSelectors.userVanity) === vanity,
    isViewerPending: useTypedSelector((state) => !!CurrentUserSelectors.currentUser(state)?.isPending),
  };
}
