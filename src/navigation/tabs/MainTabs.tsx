import { NestedTabs } from '../view/NestedTabs';
import { TabBar } from './TabBar';

/** The home of a signed-in member. */
export default function MainTabs() {
  return <NestedTabs tabBar={(props) => <TabBar {...props} />} />;
}
