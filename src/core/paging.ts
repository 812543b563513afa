import type { ApiResponse } from './ApiResponse';
import type { StatusType } from './StatusType';

/** Page 1 replaces what is held, a later page follows it. With `id`, the first of two equal ids stays. */
export const withPage = <Item>(loadedItems: Item[] | undefined, items: Item[], page = 1, id?: keyof Item): Item[] => {
  const all = page > 1 && loadedItems ? [...loadedItems, ...items] : items;
  const seen = new Set();
  return id ? all.filter((item) => !seen.has(item[id]) && seen.add(item[id])) : all;
};

/** Page 1 and later pages load under flags of their own, so that a list on screen stays while it grows. */
export const loadingPage = (page = 1) => ({ isFetching: page === 1, isFetchingNext: page > 1 });
export const loadedPage = { isFetching: false, isFetchingNext: false };

const parseWholeNumber = (text: string | undefined, otherwise: number) => parseInt(text ?? '', 10) || otherwise;
/** What the headers of a list say; `page` and `missing` are what a silent service means. */
export const pagingOf = ({ headers = {} }: Pick<ApiResponse<unknown>, 'headers'>, missing = 0) => ({
  nextPage: parseWholeNumber(headers['next-page'], missing),
  lastPage: parseWholeNumber(headers['last-page'], missing),
  totalItems: parseWholeNumber(headers['total-items'], 0),
  searchId: headers['tracking-search-id'] ?? null,
});

/** All pages of one listing are asked for with the time of its first page, a minute back. */
export const dateToOf = (page: number, firstPageDate?: string) =>
  page > 1 && firstPageDate ? firstPageDate : `@${Math.floor(Date.now() / 1000) - 60}`;

/** What a list on screen needs to know, whether its pages go by number, offset or token. */
export interface Paged<Item> {
  items?: readonly Item[];
  /** Of the first page. */
  status: StatusType;
  /** Of the later ones, where the slice tells them apart. */
  nextStatus?: StatusType;
  hasNext?: boolean;
  /** Replaces the rows by this message and a retry button. */
  error?: string;
}

type PagedState<Item> = Partial<typeof loadedPage> & { items?: readonly Item[]; hasNext?: boolean; error?: string };

/** For the selector of a slice that uses `loadingPage`. Rows that are held stay on screen when a request fails. */
export function pagedOf<Item>({ items, isFetching, isFetchingNext, hasNext, error }: PagedState<Item>): Paged<Item> {
  const settledStatus = error ? 'REJECTED' : items ? 'RESOLVED' : 'IDLE';
  return {
    items,
    status: isFetching ? 'PENDING' : settledStatus,
    nextStatus: isFetchingNext ? 'PENDING' : settledStatus,
    hasNext,
    error: items?.length ? undefined : error,
  };
}
