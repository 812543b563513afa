import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { nestedNavigator } from './nestedNavigator';
import { placeholderTabBar } from '../placeholder/PlaceholderTabBar';

export const NestedTabs = nestedNavigator(createBottomTabNavigator(), () => ({
  backBehavior: 'firstRoute' as const,
  screenOptions: { headerShown: false },
  tabBar: placeholderTabBar('bottom'),
}));
