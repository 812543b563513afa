import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { STATUS_TYPE } from '@/domain/members/store/ProfileEntry';
import { LIST_REQUESTS, UserProfileSelectors, type ListName } from '@/domain/members/store/UserProfileSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';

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

/** One of the member's lists. Its first page is asked for when the caller appears, unless it is already loaded. */
export function useRelationPreview(name: ListName, vanity: string, perPage: number) {
  const dispatch = useDispatch();
  const list = useTypedSelector((state) => UserProfileSelectors[name](state, vanity));

  const loadOnce = useEffectEvent(() => {
    if (list?.statusType === STATUS_TYPE.SUCCESS) return;
    dispatch(LIST_REQUESTS[name]({ vanity, pagination: { page: 1, perPage } }));
  });
  useEffect(() => loadOnce(), [vanity]);

  return list ?? {};
}
