import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { nestedNavigator } from './nestedNavigator';

export const NestedTopTabs = nestedNavigator(createMaterialTopTabNavigator(), () => ({
  backBehavior: 'none' as const,
  screenOptions: { lazy: true },
}));
