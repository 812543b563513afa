import { withPage } from '@/core/paging';
import type { PagedRequestState, Pages } from './ProProfileState';

export type LoadedPage = { page: number; nextPage: number };

export const pendingPage = <Error>(
  formerState: PagedRequestState<Error> | undefined,
  page = 1,
): PagedRequestState<Error> => ({
  ...formerState,
  error: undefined,
  keepsPlace: undefined,
  [page > 1 ? 'nextPageType' : 'type']: 'PENDING',
});

export const RESOLVED_PAGE = { type: 'RESOLVED', nextPageType: 'RESOLVED' } as const;

export const rejectedPage = <Error>(error?: Error) => ({ type: 'REJECTED', nextPageType: 'REJECTED', error }) as const;

/** With `id`, an entry that something newer has pushed from one page into the next is held once. */
export function storePage<Item>(
  list: Pages<Item>,
  items: Item[],
  { page, nextPage }: LoadedPage,
  id?: NoInfer<keyof Item>,
) {
  list.items = withPage(list.items, items, page, id);
  list.currentPage = page;
  list.nextPage = nextPage;
}

type AdList<Error, Ad = unknown> = Pages<Ad> & { getStatus?: PagedRequestState<Error> };
export type AdPageRequest = { page?: number } & Pick<PagedRequestState, 'keepsPlace'>;

/** Lists of ads count a page as current from the moment it is asked for. */
export function startAdPage<Error>(list: AdList<Error>, { page = 1, keepsPlace }: AdPageRequest) {
  if (keepsPlace && list.items?.length) return void (list.getStatus = { ...list.getStatus, keepsPlace });
  list.getStatus = pendingPage(list.getStatus, page);
  list.currentPage = page;
}

/** Where the member's place is kept, the later pages stay too, unless the first one or the counts have changed. */
export function storeAdPage<Ad extends { uuid?: string }>(
  list: AdList<unknown, Ad>,
  ads: Ad[],
  pagination: LoadedPage,
  hasSameCounts: boolean,
) {
  const { items = [], getStatus } = list;
  const isSame = hasSameCounts && ads.length > 0 && ads.every(({ uuid }, index) => uuid === items[index]?.uuid);
  if (getStatus?.keepsPlace && isSame) list.items = [...ads, ...items.slice(ads.length)];
  else storePage(list, ads, pagination);
  list.getStatus = RESOLVED_PAGE;
}

export function rejectAdPage<Error>(list: AdList<Error>, error?: Error) {
  const { getStatus, currentPage = 1 } = list;
  // Left equal to `nextPage`, the page that failed would read as the end of the list, and never be asked for again.
  if (getStatus?.nextPageType === 'PENDING' && currentPage > 1) list.currentPage = currentPage - 1;
  if (getStatus?.isOutdated) list.items = undefined;
  list.getStatus = rejectedPage(error);
}
