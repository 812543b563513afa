import { createStackNavigator } from '@react-navigation/stack';
import { nestedNavigator } from './nestedNavigator';
import { stackOptions } from './stackOptions';
import { transitionWatch } from './transitionWatch';

export const NestedStack = nestedNavigator(createStackNavigator(), (tree) => ({
  screenOptions: ({ route }) => stackOptions(tree, route),
  screenListeners: { transitionEnd: transitionWatch.end },
}));
