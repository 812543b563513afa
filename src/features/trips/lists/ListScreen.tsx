import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { TopTabs } from '@/navigation/tabs/TopTabs';
import type { TopTab } from '@/navigation/tabs/TopTabButton';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { BackButton } from '@/ui/header/BackButton';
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
  const dispatch = useDispatch();
  function back() {
    trackUserInteraction('BACK_ACTION');
    dispatch(goBackAction());
  }

  return (
    <Screen header="bar" scrolls={false} title={title} left={<BackButton onBackAction={back} />} right={right}>
      {children}
      <TopTabs look="scrolling" tabs={tabs} />
    </Screen>
  );
}
