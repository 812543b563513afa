/*
 * Loads the member's sponsors and sponsees into the store and offers them as one searchable list.
 * Every load goes through request, which asks for one page of one list; the selectors bring the
 * results back, and the memo joins and filters them. A search works on what is already held and
 * sends nothing.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizeSearchable } from '@/core/normalizeSearchable';
import { withPage } from '@/core/paging';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { memberName } from '@/domain/members/model/memberName';
import { LIST_REQUESTS, UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { useSettled } from '@/ui/hooks/useSettled';

// So that each list comes whole, and can be searched on the device.
const PER_PAGE = 2000;
const LIST_NAMES = ['sponsors', 'sponsees'] as const;
const { addProfileUsage, clearUserProfile } = UserProfileSlice.actions;

export type Relatives = ReturnType<typeof useRelatives>;

/** The member's sponsees, then their sponsors, each once, narrowed by a search. Loads them at mount. */
export function useRelatives() {
  const dispatch = useDispatch();
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const sponsors = useTypedSelector(UserProfileSelectors.currentUserSponsors);
  const sponsees = useTypedSelector((state) => UserProfileSelectors.sponsees(state, vanity));
  const lists = { sponsors, sponsees };
  const [search, setSearch] = useState('');
  const searchedText = normalizeSearchable(useSettled(search));

  // Someone who is both sponsee and sponsor is kept once, by vanity. The memo depends on the items
  // and not on the lists, so a change of fetching status alone does not filter everything again.
  const members = useMemo(
    () =>
      withPage(undefined, [...(sponsees?.items ?? []), ...(sponsors?.items ?? [])], 1, 'vanity').filter((member) =>
        normalizeSearchable(memberName(member) ?? '').includes(searchedText),
      ),
    [sponsees?.items, sponsors?.items, searchedText],
  );

  // Does nothing until the member's vanity is known.
  function request(name: (typeof LIST_NAMES)[number], page: number) {
    if (vanity) dispatch(LIST_REQUESTS[name]({ vanity, pagination: { page, perPage: PER_PAGE } }));
  }

  const load = () => LIST_NAMES.forEach((name) => request(name, 1));

  // Each list advances by itself. With 2500 sponsors, the first page brings 2000, so page 2 is
  // asked for; a list of 300 is complete and is left alone. The fetching flags keep a repeated
  // call at the end of the list from asking for the same page twice, and a list not yet held is
  // skipped because its count defaults to 0.
  function loadNext() {
    for (const name of LIST_NAMES) {
      const { items = [], nbResults = 0, page = 1, nextPage = 1, isFetching, isFetchingNext } = lists[name] ?? {};
      if (items.length < nbResults && page < nextPage && !isFetching && !isFetchingNext) request(name, nextPage);
    }
  }

  // load is a new function at each render. As a dependency it would run the effect again each
  // time, and so clear and reload the lists.
  const loadAtFirst = useEffectEvent(load);
  useLayoutEffect(() => {
    if (!vanity) return;
    dispatch(addProfileUsage({ vanity }));
    loadAtFirst();
    // Pairs with addProfileUsage for the same vanity, at unmount or when the member changes.
    return () => void dispatch(clearUserProfile({ vanity }));
  }, [dispatch, vanity]);

  // One list is enough to raise a flag, so hasFailed can be true while members still shows the
  // other list.
  return {
    members,
    search,
    setSearch,
    load,
    loadNext,
    isLoading: !!(sponsors?.isFetching || sponsees?.isFetching),
    isLoadingNext: !!(sponsors?.isFetchingNext || sponsees?.isFetchingNext),
    hasFailed: !!(sponsors?.statusText || sponsees?.statusText),
  };
}
