import type { ReactNode } from 'react';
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
  return (
    <Screen header="bar" scrolls={false} title={title} left={<TrackedBackButton />} right={right}>
      {children}
      <TopTabs look="scrolling" {...tabsProps} />
    </Screen>
  );
}
