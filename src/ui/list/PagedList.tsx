import { useRef, useState, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Paged } from '@/core/paging';
import { useUpdate } from '../hooks/useUpdate';
import { LoadFailure } from '../screen/LoadFailure';
import { PageMarginContext } from '../screen/ScreenScrollView';
import { List, type ListProps } from './List';
import { ListEnd } from './ListEnd';
import { ListLoader } from './ListLoader';
import { RetryButton } from './RetryButton';
import { useFruitlessPages } from './useFruitlessPages';

type ReplacedProps =
  | `render${string}`
  | 'data'
  | 'keyExtractor'
  | 'errorMessage'
  | 'isLoading'
  | 'onRefresh'
  | 'onEndReached';

export interface PagedListProps<Item> extends Omit<ListProps<Item>, ReplacedProps | 'emptyListText'> {
  list: Paged<Item>;
  /** 'first' on a pull or a retry. The screen asks for the very first page itself, on opening or at each focus. */
  load(which: 'first' | 'next'): unknown;
  keyOf(item: Item): string;
  row(item: Item, index: number): ReactElement;
  /** Stays while the list loads, and when it is empty or has failed. */
  header?: ReactElement;
  empty?: ReactNode;
  /** In place of the spinner. */
  skeleton?: ReactNode;
  separator?: ComponentType;
  /** Below the last row of the last page. */
  endText?: string;
  /** In place of that text. */
  end?: ReactNode;
  renderScrollComponent?: ListProps<Item>['renderScrollComponent'];
}

const NO_ITEMS = [] as const;

/** The list of a slice that loads page by page. Other props, a scroll handler for one, reach the `List`. */
export function PagedList<Item>(props: PagedListProps<Item>) {
  const { list, load, keyOf, row, header, empty, skeleton, separator, endText, end, ...rest } = props;
  const { items = NO_ITEMS, status, nextStatus = status, error } = list;
  const isPending = status === 'PENDING';
  const hasRows = items.length > 0;
  // A slice with one status doesn't tell which page is loading.
  const fruitlessPages = useFruitlessPages(items, keyOf, isPending && nextStatus !== status);
  const hasNext = list.hasNext && !fruitlessPages.hasEnded;

  // Only the member's own pull holds the indicator: a reload at each focus goes unseen.
  const [isPullRefreshing, setPullRefreshing] = useState(false);
  useUpdate(() => {
    if (!isPending) setPullRefreshing(false);
  }, [isPending]);

  const hasFailed = !isPending && (!!error || (status === 'REJECTED' && !hasRows));
  const hasNextFailed = hasNext && nextStatus === 'REJECTED';
  const isWaiting = status === 'IDLE' || (isPending && !isPullRefreshing);

  function loadFirst() {
    if (isPending) return;
    setPullRefreshing(!hasFailed);
    load('first');
  }

  const lastExtendedList = useRef<Paged<Item>>(undefined);
  function onEndReached() {
    // A page that failed waits for its button, or a list that stands at its end would ask without pause.
    if (!hasRows || hasFailed || !hasNext || hasNextFailed || isPending || nextStatus === 'PENDING') return;
    if (lastExtendedList.current === list) return;
    lastExtendedList.current = list;
    if (fruitlessPages.isWorthAsking()) load('next');
  }

  function renderInsteadOfRows() {
    if (!hasFailed) return isWaiting ? (skeleton ?? <ListLoader />) : empty;
    return (
      <PageMarginContext value={Number(StyleSheet.flatten(rest.contentContainerStyle)?.paddingHorizontal ?? 0)}>
        <LoadFailure text={error || undefined} onRetry={loadFirst} />
      </PageMarginContext>
    );
  }

  function renderFooter() {
    if (hasNextFailed) return <RetryButton onPress={() => load('next')} />;
    if (!hasNext && end) return <>{end}</>;
    return <ListEnd isLoading={hasNext && nextStatus === 'PENDING'} text={hasNext ? undefined : endText} />;
  }

  return (
    <List
      {...rest}
      data={hasFailed ? NO_ITEMS : items}
      keyExtractor={keyOf}
      renderRow={row}
      renderHeader={header}
      renderSeparator={separator}
      renderEmpty={renderInsteadOfRows}
      renderFooter={hasRows && !hasFailed ? renderFooter() : null}
      isLoading={isPending && isPullRefreshing}
      onRefresh={loadFirst}
      onEndReached={onEndReached}
    />
  );
}
