import { useMemo, useState } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';
import { withPage, type Paged } from '@/core/paging';
import type { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import {
  proProfileClassifiedsSelector as profileAds,
  ProProfileClassifiedsSlice,
} from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import { CLASSIFIEDS_COUNT_TO_LOAD } from '../model/pageSizes';

interface StoredPages {
  items?: Classified[];
  status?: StatusType;
  nextStatus?: StatusType;
  page?: number;
  nextPage?: number;
}

export type AdPages = ReturnType<typeof useAdPages>;

/** Turns the pages that are held of a professional's ads into what a list takes. */
export function useAdPages(storedPages: StoredPages, request: (page: number, keepsPlace?: boolean) => unknown) {
  const { items, status = 'IDLE', nextStatus, page = 1, nextPage = 1 } = storedPages;
  // A failure marks both statuses: only what was asked for tells which page to try again.
  const [lastLoad, setLastLoad] = useState<'first' | 'next' | 'again' | 'unseen'>('first');
  const hasFailed = (...loads: (typeof lastLoad)[]) =>
    status === 'REJECTED' && loads.includes(lastLoad) && !!items?.length;
  // A page counts as the current one from the moment it is asked for.
  const hasNext = !hasFailed('first') && (page < nextPage || nextStatus === 'PENDING');

  // An ad that is published between two pages pushes another into both.
  const uniqueAds = useMemo(() => items && withPage([], items, 1, 'uuid'), [items]);
  const shownNextStatus = hasFailed('again', 'unseen') ? 'RESOLVED' : nextStatus;
  const list = useMemo<Paged<Classified>>(
    () => ({ items: uniqueAds, status, nextStatus: shownNextStatus, hasNext }),
    [uniqueAds, status, shownNextStatus, hasNext],
  );

  function load(which: 'first' | 'next') {
    setLastLoad(which);
    request(which === 'next' ? nextPage : 1);
  }

  /**
   * Reads the first page again, and leaves the member where they stand. After an absence nobody has asked for it, so its
   * failure says nothing.
   */
  function refresh(reason: 'again' | 'unseen' = 'unseen') {
    // One request would end the other.
    if (nextStatus === 'PENDING') return;
    setLastLoad(reason);
    request(1, status !== 'PENDING');
  }

  return { list, load, refresh, hasReloadFailed: hasFailed('first', 'again') };
}

/** A profile's ads that are online, as one list. The caller asks for the first page. */
export function useProfileAdPages(proProfileId: string, ownerId?: string, itemsPerPage = CLASSIFIEDS_COUNT_TO_LOAD) {
  const dispatch = useDispatch();
  const storedPages = useTypedSelector(
    (state) => ({
      items: profileAds.getProClassifieds(state, proProfileId),
      status: profileAds.getStatus(state, proProfileId),
      nextStatus: profileAds.getNextPageStatus(state, proProfileId),
      page: profileAds.getProClassifiedsPage(state, proProfileId),
      nextPage: profileAds.getProClassifiedsNextPage(state, proProfileId),
    }),
    shallowEqual,
  );
  const { getProClassifiedsList } = ProProfileClassifiedsSlice.actions;
  return useAdPages(storedPages, (page, keepsPlace) =>
    dispatch(getProClassifiedsList({ proProfileId, ownerId, pagination: { itemsPerPage, page, keepsPlace } })),
  );
}
