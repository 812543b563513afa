import { NestedTabs } from '../view/NestedTabs';
import { TabBar } from './TabBar';

/** The home of a signed-in member. */
export default function MainTabs() {
  return (
    <NestedTabs
      tabBar={({ state, navigation, insets }) => (
        <TabBar state={state} navigation={navigation} bottomInset={insets.bottom} />
      )}
    />
  );
}
