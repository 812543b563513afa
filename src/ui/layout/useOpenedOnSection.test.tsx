import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useOpenedOnSection } from './useOpenedOnSection';
import { useWhenLayoutSettles } from './useWhenLayoutSettles';

jest.useFakeTimers();
const showSection = jest.fn();

function Page() {
  const scrollView = useRef<ScrollView>(null);
  const { isFollowing, readerProps } = useOpenedOnSection(scrollView, true);
  return (
    <ScrollView {...readerProps} ref={scrollView} testID="page">
      <View testID="section" onLayout={useWhenLayoutSettles(showSection, isFollowing)} />
    </ScrollView>
  );
}

const openedWith = (params: object) => (
  <NavigationRouteContext value={{ key: 'page', name: 'PAGE', params }}>
    <Page />
  </NavigationRouteContext>
);

function timesShownAfter(change: () => void) {
  showSection.mockClear();
  change();
  act(() => jest.advanceTimersByTime(1000));
  return showSection.mock.calls.length;
}

const INPUTS = ['touchStart', 'scrollBeginDrag', 'scrollToTop', 'clickCapture'];

test.each(INPUTS)('a page follows its section until %s', (input) => {
  render(openedWith({}));
  const moveSection = () => fireEvent(screen.getByTestId('section'), 'layout');
  const begin = () => fireEvent(screen.getByTestId('page'), input);

  expect([timesShownAfter(moveSection), timesShownAfter(moveSection)]).toEqual([1, 1]);
  expect(timesShownAfter(() => [moveSection(), begin()])).toBe(0);
  expect(timesShownAfter(moveSection)).toBe(0);
  expect(timesShownAfter(() => screen.rerender(openedWith({})))).toBe(1);
  expect(timesShownAfter(moveSection)).toBe(1);
});
