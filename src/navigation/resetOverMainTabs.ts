import { NavigationActions, StackActions, type Destination } from './actions';
import type { RouteName } from './RouteName';

/** Ends a flow on this screen: its steps leave the stack, and back leads to the main tabs. */
export const resetOverMainTabs = <Name extends RouteName>(screen: Destination<Name> & { key?: string }, key?: string) =>
  StackActions.reset({
    index: 1,
    ...(key && { key }),
    actions: [NavigationActions.navigate({ routeName: 'MAIN_MENU_NAVIGATOR' }), NavigationActions.navigate(screen)],
  });
