import type { ApiResponse } from './ApiResponse';

/** Page 1 replaces what is held, a later page follows it. With `id`, the first of two equal ids stays. */
export const withPage = <Item>(held: Item[] | undefined, items: Item[], page = 1, id?: keyof Item): Item[] => {
  const all = page > 1 && held ? [...held, ...items] : items;
  const seen = new Set();
  return id ? all.filter((item) => !seen.has(item[id]) && seen.add(item[id])) : all;
};

/** Page 1 and later pages load under flags of their own, so that a list on screen stays while it grows. */
export const loadingPage = (page = 1) => ({ isFetching: page === 1, isFetchingNext: page > 1 });
export const loadedPage = { isFetching: false, isFetchingNext: false };

const whole = (text: string | undefined, otherwise: number) => parseInt(text ?? '', 10) || otherwise;
/** What the headers of a list say; `page` and `missing` are what a silent service means. */
export const pagingOf = ({ headers = {} }: Pick<ApiResponse<unknown>, 'headers'>, missing = 0) => ({
  nextPage: whole(headers['next-page'], missing),
  lastPage: whole(headers['last-page'], missing),
  totalItems: whole(headers['total-items'], 0),
  searchId: headers['tracking-search-id'] ?? null,
});

/** All pages of one listing are asked for with the time of its first page, a minute back. */
export const dateToOf = (page: number, held?: string) =>
  page > 1 && held ? held : `@${Math.floor(Date.now() / 1000) - 60}`;
