import type { PayloadAction } from '@reduxjs/toolkit';
import { loadingPage, pagedOf, withPage } from '@/core/paging';
import type { StatusType } from '@/core/StatusType';
import type { Page } from '@/services/catalogue/payloads';
import { textRequest } from './textRequest';

/** What the four lists of sponsors and sponsees have in common. */
export interface ListPaging {
  currentPage?: number;
  /** How many of the service's entries have been read, those that are left out included. */
  readCount: number;
  isLastPage: boolean;
  statusText?: string;
  statusType: StatusType;
}

export interface LoadedPage<Item> extends Required<Page> {
  items: Item[];
  /** How many entries the service sent, where some are left out. */
  sentCount?: number;
}

export type PageRequest = Page | undefined;

export const UNLOADED_LIST: ListPaging = { readCount: 0, isLastPage: true, statusText: '', statusType: 'IDLE' };

export const isNextPage = (asked: PageRequest) => loadingPage(asked?.page).isFetchingNext;

/** Notes the page and gives the new list. These lists send no headers: only a short page ends one. */
export function addPage<Item>(list: ListPaging, storedItems: Item[], loaded: LoadedPage<Item>) {
  const { items, itemsPerPage, page, sentCount = items.length } = loaded;
  list.currentPage = page;
  list.readCount = sentCount + (page > 1 ? list.readCount : 0);
  list.isLastPage = itemsPerPage > sentCount;
  return withPage(storedItems, items, page);
}

/** The list as a `PagedList` takes it. */
export const toPaged = <Item>(list: ListPaging, items: Item[], isFetchingNext: boolean) =>
  pagedOf({
    items: list.currentPage ? items : undefined,
    isFetching: list.statusType === 'PENDING' && !isFetchingNext,
    isFetchingNext,
    hasNext: !list.isLastPage,
    error: list.statusText,
  });

type WaitingList = ListPaging & { isFetchingNext: boolean };

/** For the two lists of those who wait for an answer, whose status speaks of the first page alone while they load. */
export function waitingList<State extends WaitingList>() {
  const { pending, resolved, isPending } = textRequest<State>();
  return {
    isPending,
    startPage: pending((list, asked: PageRequest) => {
      list.isFetchingNext = isNextPage(asked);
      if (list.isFetchingNext) list.statusType = 'IDLE';
    }),
    storePage: <Item>(write: (list: State, page: LoadedPage<Item>) => void) =>
      resolved((list, page: LoadedPage<Item>) => {
        list.isFetchingNext = false;
        write(list, page);
      }),
    failPage(list: State, { payload }: PayloadAction<string>) {
      Object.assign(list, { isFetchingNext: false, statusText: payload, statusType: 'REJECTED' });
    },
  };
}
