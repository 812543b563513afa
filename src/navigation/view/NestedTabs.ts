import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { nestedNavigator } from './nestedNavigator';

export const NestedTabs = nestedNavigator(createBottomTabNavigator(), () => ({
  backBehavior: 'firstRoute' as const,
  screenOptions: { headerShown: false },
}));
