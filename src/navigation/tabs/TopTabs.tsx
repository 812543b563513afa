import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { COLORS } from '@/theme/tokens';
import { NestedTopTabs } from '../view/NestedTopTabs';
import { EqualTabBar } from './EqualTabBar';
import { pressTab } from './pressTab';
import { ScrollingTabBar } from './ScrollingTabBar';
import type { TopTab } from './TopTabButton';

const BARS = { equal: EqualTabBar, scrolling: ScrollingTabBar };

export interface TopTabsProps {
  /** One for each route of the host's navigator, whose order holds. */
  tabs: readonly TopTab[];
  /** `equal` shares the width, and leaves out a count of 0. `scrolling` is for many tabs, each as wide as its label. */
  look: keyof typeof BARS;
  /** May be animated: for a bar that lies over its lists and slides away. */
  barStyle?: ComponentProps<typeof Animated.View>['style'];
  /** With the route that shows now: also at first, and when a parameter of it changes. */
  onTabChange?(route: string): void;
}

/** The top tabs of a host screen: their bar, and under it the screen of the one that is chosen. */
export function TopTabs({ tabs, look, barStyle, onTabChange }: TopTabsProps) {
  const Bar = BARS[look];
  return (
    <NestedTopTabs
      screenListeners={onTabChange && { state: ({ data: { state } }) => onTabChange(state.routeNames[state.index]) }}
      tabBar={({ state, navigation, position }) => (
        <Animated.View style={[styles.bar, barStyle]}>
          <Bar
            tabs={state.routeNames.map((name) => tabs.find(({ route }) => route === name) ?? { label: name })}
            index={state.index}
            position={position}
            onPress={(index) => pressTab({ state, navigation }, index)}
          />
        </Animated.View>
      )}
    />
  );
}

const styles = StyleSheet.create({ bar: { zIndex: 1, backgroundColor: COLORS.WHITE } });
