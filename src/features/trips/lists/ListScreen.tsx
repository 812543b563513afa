import type { ReactNode } from 'react';
import { TopTabs } from '@/navigation/tabs/TopTabs';
import type { TopTab } from '@/navigation/tabs/TopTabButton';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { Screen } from '@/ui/screen/Screen';

interface Props {
  title: string;
  right?: ReactNode;
  tabs: TopTab[];
  /** Between the header and the tabs. */
  children?: ReactNode;
}

/** The frame of the host's bookings and of the guest's trips. */
export function ListScreen({ title, right, tabs, children }: Props) {
  return (
    <Screen header="bar" scrolls={false} title={title} left={<TrackedBackButton />} right={right}>
      {children}
      <TopTabs look="scrolling" tabs={tabs} />
    </Screen>
  );
}
