import { List, type ListProps } from './List';
import { ListEnd } from './ListEnd';

interface Props<Item> extends Omit<ListProps<Item>, 'ref'> {
  /** The first page is loading. It only stops the paging: no indicator is held. */
  isLoading?: boolean;
  isNextPageLoading?: boolean;
  currentPage?: number;
  /** Equal to `currentPage` once the last page is loaded. */
  nextPage?: number;
  loadMoreData?(): unknown;
  endListText?: string;
}

/** A `List` that asks for the next page, by number, when its end comes near. */
export function InfiniteList<Item>({
  isLoading,
  isNextPageLoading,
  currentPage,
  nextPage,
  loadMoreData,
  endListText,
  ...rest
}: Props<Item>) {
  function onEndReached() {
    const hasNext = currentPage && nextPage && currentPage < nextPage;
    if (hasNext && !isLoading && !isNextPageLoading) loadMoreData?.();
  }

  const end = <ListEnd isLoading={isNextPageLoading} text={currentPage === nextPage ? endListText : undefined} />;
  return <List onEndReached={onEndReached} renderFooter={rest.data?.length ? end : null} {...rest} />;
}
