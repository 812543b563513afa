import { useLayoutEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { pagedOf, type Paged } from '@/core/paging';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { MemberList } from '../store/ProfileEntry';
import { LIST_REQUESTS, UserProfileSelectors, UserProfileSlice, type ListName } from '../store/UserProfileSlice';

const PER_PAGE = 10;

const { addProfileUsage, clearUserProfile } = UserProfileSlice.actions;

function toPaged({
  items,
  isFetching,
  isFetchingNext,
  page = 1,
  nextPage = 1,
  statusText,
}: MemberList = {}): Paged<User> {
  // Sponsors and sponsees already count the page that is on its way; common friends load every page under one flag.
  const hasNext = !!isFetchingNext || page < nextPage;
  return {
    ...pagedOf({ items, isFetching, isFetchingNext: isFetchingNext || isFetching, hasNext }),
    error: statusText,
  };
}

/** The whole of a member's sponsors, sponsees or common friends, for a `PagedList`. Loads page 1 at each opening. */
export function useMemberList(name: ListName, vanity: string, perPage = PER_PAGE) {
  const dispatch = useDispatch();
  const storedList = useTypedSelector((state) => UserProfileSelectors[name](state, vanity));
  const list = useMemo(() => toPaged(storedList), [storedList]);

  function load(which: 'first' | 'next') {
    // A profile's preview may since have reloaded the list in shorter pages: another size would skip members.
    const next = { page: storedList?.nextPage, perPage: storedList?.perPage ?? perPage };
    dispatch(LIST_REQUESTS[name]({ vanity, pagination: which === 'first' ? { page: 1, perPage } : next }));
  }

  const loadFirst = useEffectEvent(() => load('first'));
  // Before anything is painted, or an earlier visit's rows or failure would flash.
  useLayoutEffect(() => {
    // An entry that no screen uses is dropped while the member goes through the list's profiles.
    dispatch(addProfileUsage({ vanity }));
    loadFirst();
    return () => void dispatch(clearUserProfile({ vanity }));
  }, [dispatch, name, vanity]);

  return { list, load };
}
