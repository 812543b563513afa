import { NavigationActions, StackActions, type NavigationAction } from './actions';
import type { RouteName } from './RouteName';
import type { ParamsOf } from './RouteParams';

const { navigate } = NavigationActions;
const MOVES = {
  navigate,
  navigateOver: (to: Parameters<typeof navigate>[0]) => navigate({ ...to, keepsOthers: true }),
  push: StackActions.push,
  replace: StackActions.replace,
};

interface Row<Name extends RouteName> {
  /** `navigate` when not said. */
  by?: keyof typeof MOVES;
  /** Names the screen among those of its route: always alike, or after the subject that its parameters tell. */
  key?: string | ((params: ParamsOf<Name>) => string | undefined);
  guard?: (action: NavigationAction) => NavigationAction;
}

/**
 * Makes the creator of a destination from its row. `params` turns the creator's arguments into the route's parameters;
 * with `'asGiven'` its one argument is those parameters; without it, the creator takes nothing.
 *
 * `navigate` brings back a screen of that route from anywhere below, with all that it holds: typed words, a payment that
 * has ended. Can it be open for another subject? Then give it a `key` made of its subject, which the member finds again as
 * they left it, or `push` where each visit starts anew.
 *
 * But it closes all that lies above, also what is being written there. Can a notification or a message lead to the screen
 * meanwhile? Then `navigateOver`: where a screen with a key or with steps would close, this one opens anew on top. It keeps
 * nothing but what it takes along by itself, as a conversation does its draft. What is written or paid for needs a key even
 * where it has but one subject, and closes by itself once it is sent.
 *
 * Name every field, also those without a value: a screen that is already open keeps the ones that are left out.
 */
export function destination<Name extends RouteName>(
  routeName: Name,
  row: Row<Name> & { params: 'asGiven' },
): (params: ParamsOf<Name>) => NavigationAction;
export function destination<Name extends RouteName, Args extends unknown[] = []>(
  routeName: Name,
  row?: Row<Name> & { params?: (...args: Args) => ParamsOf<Name> },
): (...args: Args) => NavigationAction;
export function destination(
  routeName: RouteName,
  { by = 'navigate', key, guard, params }: Row<any> & { params?: 'asGiven' | ((...args: any[]) => any) } = {},
) {
  return (...args: unknown[]) => {
    const given = params === 'asGiven' ? args[0] : params?.(...args);
    const screenKey = typeof key === 'function' ? key(given) : key;
    const action = MOVES[by]({
      routeName,
      ...(screenKey && { key: screenKey }),
      ...(params && { params: given }),
    });
    return guard ? guard(action) : action;
  };
}
