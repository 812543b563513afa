import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';
import { isIos } from '@/core/flavour';
import type { Paged } from '@/core/paging';
import type { StatusType } from '@/core/StatusType';
import { i18n } from '@/i18n/i18n';
import { NavigationActions } from '@/navigation/actions';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { Text } from '@/theme/Text';
import { renderScreen } from '@test/renderScreen';
import { startStore } from '@test/startStore';
import { AnimatedTextHeader } from '../header/AnimatedTextHeader';
import { AnimatedListItem } from './AnimatedListItem';
import { InfiniteList } from './InfiniteList';
import { List } from './List';
import { PagedList } from './PagedList';
import { PauseAfterRemoval } from './PauseAfterRemoval';

jest.useFakeTimers();
beforeAll(() => i18n.changeLanguage('en'));

// One row is shorter than the screen, so each of these lists stands at its end.
const items = ['row'];
const row = (item: string) => <Text>{item}</Text>;

/** The texts on screen, and "spinner" for one. */
const shown = () => [
  ...screen.queryAllByText(/./).map(({ children }) => children.join('')),
  ...screen.queryAllByLabelText('Loading').map(() => 'spinner'),
];

test.each<[Partial<ComponentProps<typeof InfiniteList<string>>>, string[], number]>([
  [{}, ['spinner'], 0],
  [{ renderHeader: () => row('header'), renderPlaceHolder: row('skeleton') }, ['header', 'skeleton'], 0],
  [{ data: [], emptyListText: 'none', currentPage: 1, nextPage: 1 }, ['none'], 0],
  [{ data: [], emptyListText: 'none', renderEmpty: () => row('own') }, ['own'], 0],
  [{ data: items, errorMessage: 'broken' }, ['broken'], 0],
  [{ data: items, errorMessage: 'broken', onRefresh() {} }, ['broken', 'Try again'], 0],
  [{ data: items, currentPage: 2, nextPage: 3 }, ['row'], 1],
  [{ data: items, currentPage: 2, nextPage: 3, isLoading: true }, ['row'], 0],
  [{ data: items, currentPage: 2, nextPage: 3, isNextPageLoading: true }, ['row', 'spinner'], 0],
  [{ data: items, currentPage: 0, nextPage: 1 }, ['row'], 0],
  [{ data: items, currentPage: 3, nextPage: 3 }, ['row', 'end'], 0],
])('an infinite list with %j shows %j and asks %i times', (props, expected, requests) => {
  const loadMoreData = jest.fn();
  render(<InfiniteList renderRow={row} endListText="end" loadMoreData={loadMoreData} {...props} />);
  expect(shown()).toEqual(expected);
  expect(loadMoreData).toHaveBeenCalledTimes(requests);
});

test.each([true, false])('a list drives its header only if that scrolls: %s', (isScrollable) => {
  const isScrolling = makeMutable(false);
  render(
    <AnimatedTextHeader title="Title" leftComponent={null} isScrollable={isScrollable} isScrolling={isScrolling}>
      <List data={items} renderRow={row} />
    </AnimatedTextHeader>,
  );
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'scrollBeginDrag');
  expect(isScrolling.value).toBe(isScrollable);
});

test('where a refresh ends under another screen, an iPhone’s indicator stops after the return', async () => {
  let endRefresh!: () => void;
  function Page() {
    const [isLoading, setIsLoading] = useState(true);
    endRefresh = () => setIsLoading(false);
    return <List data={items} renderRow={row} isLoading={isLoading} onRefresh={() => {}} />;
  }
  const screens = { HELP: () => ({ default: Page }), ALL_SPONSORS: () => ({ default: () => null }) };
  const { dispatch } = await renderScreen('HELP', { rows: { screens } });
  const isRunning = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

  await dispatch(NavigationActions.navigate({ routeName: 'ALL_SPONSORS' }));
  act(endRefresh);
  expect(isRunning()).toBe(isIos());
  await dispatch(NavigationActions.back());
  expect(isRunning()).toBe(isIos());
  act(() => jest.advanceTimersByTime(500));
  expect(isRunning()).toBe(false);
});

test.each<[string, number, [rows: string, status?: 'PENDING'][]]>([
  ['a row has left', 0, [['ab'], ['b']]],
  ['another has taken its place', 0, [['ab'], ['bc']]],
  ['a row has left while the list is read', 0, [['ab', 'PENDING'], ['b', 'PENDING'], ['b']]],
  ['a row has come', 1, [['b'], ['ab']]],
  ['the list was read again', 1, [['bcd'], ['bcd', 'PENDING'], ['b']]],
  ['a reading has brought a row in above', 0, [['bc'], ['bc', 'PENDING'], ['abc']]],
  ['a reading has taken a row away above', 0, [['abc'], ['abc', 'PENDING'], ['bc']]],
  ['a reading has put another in its place', 0, [['a'], ['a', 'PENDING'], ['b']]],
])('right after %s, a press counts %i times', (_, times, steps) => {
  const onPress = jest.fn();
  const press = () => fireEvent.press(screen.getByText('b'));
  // It stays where it is.
  const onHeaderPress = jest.fn();
  const renderHeader = <Text onPress={onHeaderPress}>header</Text>;
  const draw = (rows: string, status: StatusType = 'RESOLVED') => (
    <PauseAfterRemoval ids={[...rows]} status={status}>
      <List data={[...rows]} renderRow={(id) => <Text onPress={onPress}>{id}</Text>} renderHeader={renderHeader} />
    </PauseAfterRemoval>
  );
  render(draw(''));
  steps.forEach((step) => screen.rerender(draw(...step)));
  press();
  fireEvent.press(screen.getByText('header'));
  expect([onPress, onHeaderPress].map(({ mock }) => mock.calls.length)).toEqual([times, 1]);
  act(() => jest.advanceTimersByTime(600));
  press();
  expect(onPress).toHaveBeenCalledTimes(times + 1);
});

describe('a paged list', () => {
  const FAILED = 'This could not be loaded';
  const { store } = startStore();
  const load = jest.fn();
  const paged = (list: Paged<string>) => (
    <Provider store={store}>
      <PagedList list={list} load={load} keyOf={String} row={row} empty={row('none')} endText="end" />
    </Provider>
  );
  beforeEach(() => load.mockClear());

  test.each<[Paged<string>, string[], string[]]>([
    [{ items: [], status: 'IDLE' }, ['spinner'], []],
    [{ items: [], status: 'PENDING', error: 'of the last try' }, ['spinner'], []],
    [{ items: [], status: 'RESOLVED', hasNext: true }, ['none'], []],
    [{ status: 'REJECTED' }, [FAILED, 'Please try again in a moment.', 'Try again'], []],
    [{ items, status: 'REJECTED', error: 'broken' }, [FAILED, 'broken', 'Try again'], []],
    [{ items, status: 'RESOLVED' }, ['row', 'end'], []],
    [{ items, status: 'RESOLVED', hasNext: true }, ['row'], ['next']],
    [{ items, status: 'PENDING', nextStatus: 'IDLE', hasNext: true }, ['row'], []],
    [{ items, status: 'RESOLVED', nextStatus: 'PENDING', hasNext: true }, ['row', 'spinner'], []],
    [{ items, status: 'RESOLVED', nextStatus: 'REJECTED', hasNext: true }, ['row', 'Try again'], []],
  ])('of %j shows %j and asks for %j', (list, expected, requests) => {
    render(paged(list));
    expect(shown()).toEqual(expected);
    expect(load.mock.calls.flat()).toEqual(requests);
  });

  test('ends when two next pages running bring nothing new, until its first page comes again', () => {
    let list: Paged<string> = { items, status: 'RESOLVED', nextStatus: 'RESOLVED', hasNext: true };
    const after = (change: Partial<Paged<string>>) => {
      list = { ...list, items: [...list.items!], ...change };
      act(() => screen.rerender(paged(list)));
      return load.mock.calls.length;
    };
    render(paged(list));
    expect(load).toHaveBeenCalledTimes(1);
    expect([after({ items: [...items, 'b'] }), after({}), after({}), after({})]).toEqual([2, 3, 3, 3]);
    expect(shown()).toEqual(['row', 'b', 'end']);

    after({ status: 'PENDING' });
    expect(after({ status: 'RESOLVED', items: ['c'] })).toBe(4);
  });

  test('holds the indicator for a pull, and for no other reload', () => {
    const control = () => screen.UNSAFE_getByType(RefreshControl);
    const isHeldWhile = (status: Paged<string>['status']) => {
      act(() => screen.rerender(paged({ items, status })));
      return control().props.refreshing;
    };
    render(paged({ items, status: 'RESOLVED' }));
    fireEvent(control(), 'refresh');
    expect(load.mock.calls).toEqual([['first']]);
    expect((['PENDING', 'RESOLVED', 'PENDING'] as const).map(isHeldWhile)).toEqual([true, false, false]);
  });
});

test.each([
  [{ index: 3 }, 180],
  [{ index: 400 }, 600],
  [{ index: 3, isImmediate: true }, 0],
])('a row with %j comes in after %i ms', (props, expected) => {
  render(
    <AnimatedListItem {...props} delay={60}>
      {row('row')}
    </AnimatedListItem>,
  );
  const [animated] = screen.UNSAFE_root.findAll((node) => node.props.entering?.getDelay);
  expect(animated.props.entering.getDelay()).toBe(expected);
});
