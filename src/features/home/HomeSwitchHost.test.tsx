import { act, render } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { List } from '@/ui/list/List';
import { HomeSwitchAwareScrollView, HomeSwitchHost, useHomeSwitch } from './HomeSwitchHost';

jest.useFakeTimers();

test('the header reaches the scroll view of each list for as long as it is there', () => {
  const views = createRef<Map<string, unknown>>();
  function Header() {
    const { scrollViewRefs } = useHomeSwitch()!;
    useImperativeHandle(views, () => scrollViewRefs);
    return null;
  }
  const page = (...tabs: string[]) => (
    <HomeSwitchHost>
      <Header />
      {tabs.map((tab) => (
        <List key={tab} data={[]} renderScrollComponent={HomeSwitchAwareScrollView} />
      ))}
    </HomeSwitchHost>
  );
  const scrollable = () => [...views.current!.values()].filter((view) => 'scrollTo' in (view as object));

  const { rerender } = render(page('ads', 'pros'));
  act(() => jest.advanceTimersByTime(100));
  expect(scrollable()).toHaveLength(2);
  rerender(page('pros'));
  expect(scrollable()).toHaveLength(1);
});
