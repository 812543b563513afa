import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { STATUS_TYPE } from '@/domain/members/store/ProfileEntry';
import { LIST_REQUESTS, UserProfileSelectors, type ListName } from '@/domain/members/store/UserProfileSlice';

/** The first of a member's sponsors, sponsees or common friends. Asked for when the caller appears, unless held. */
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
