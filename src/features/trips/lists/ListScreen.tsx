import { useLayoutEffect, useState, type ReactNode } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { TopTabs, type TopTabsProps } from '@/navigation/tabs/TopTabs';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { Screen } from '@/ui/screen/Screen';

interface Props extends Pick<TopTabsProps, 'tabs' | 'onTabChange'> {
  title: string;
  right?: ReactNode;
  /** Between the header and the tabs. */
  children?: ReactNode;
}

/** The frame of the host's bookings and of the guest's trips. */
export function ListScreen({ title, right, children, ...tabsProps }: Props) {
  // Both lists choose a tab as they open, and the pager is drawn only then: an iPhone's that is moved before its first
  // frame never reports its page, and the first tab would no longer bring it back.
  const [isTabChosen, setIsTabChosen] = useState(false);
  const drawTabs = useEffectEvent(() => setIsTabChosen(true));
  // As a layout effect it draws them for the same frame. The effects that choose still run before.
  useLayoutEffect(() => drawTabs(), []);

  return (
    <Screen header="bar" scrolls={false} title={title} left={<TrackedBackButton />} right={right}>
      {children}
      {isTabChosen && <TopTabs look="scrolling" {...tabsProps} />}
    </Screen>
  );
}
