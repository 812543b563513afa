import { NavigationActions, StackActions, type NavigationAction } from './actions';
import type { RouteName } from './RouteName';
import type { ParamsOf } from './RouteParams';

const MOVES = { navigate: NavigationActions.navigate, push: StackActions.push, replace: StackActions.replace };

interface Row {
  /** `navigate` when not said. */
  by?: keyof typeof MOVES;
  key?: string;
  guard?: (action: NavigationAction) => NavigationAction;
}

/**
 * Makes the creator of a destination from its row. `params` turns the creator's arguments into the route's parameters;
 * with `'asGiven'` its one argument is those parameters; without it, the creator takes nothing.
 *
 * Name every field, also those without a value: a screen that is already open keeps the ones that are left out.
 */
export function destination<Name extends RouteName>(
  routeName: Name,
  row: Row & { params: 'asGiven' },
): (params: ParamsOf<Name>) => NavigationAction;
export function destination<Name extends RouteName, Args extends unknown[] = []>(
  routeName: Name,
  row?: Row & { params?: (...args: Args) => ParamsOf<Name> },
): (...args: Args) => NavigationAction;
export function destination(
  routeName: RouteName,
  { by = 'navigate', key, guard, params }: Row & { params?: 'asGiven' | ((...args: any[]) => any) } = {},
) {
  return (...args: unknown[]) => {
    const action = MOVES[by]({
      routeName,
      ...(key && { key }),
      ...(params && { params: params === 'asGiven' ? args[0] : params(...args) }),
    });
    return guard ? guard(action) : action;
  };
}
