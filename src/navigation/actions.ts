import { goBackAction } from '@/core/goBackAction';
import type { RouteName } from './RouteName';
import type { Params, ParamsOf } from './RouteParams';

export const NAVIGATION_PREFIX = 'Navigation/';

export type Destination<Name extends RouteName = RouteName> = { routeName: Name; params?: ParamsOf<Name> };
type Going<Type> = { type: Type; routeName: RouteName; params?: Params; key?: string };

/** `keepsOthers`: no screen that another key names closes for it, for someone may be writing there. */
export type NavigateAction = Going<'Navigation/NAVIGATE'> & { keepsOthers?: boolean };
export type ResetAction = { type: 'Navigation/RESET'; index: number; actions: NavigateAction[]; key?: string };

/** A move between screens: a plain record, dispatched to the store like any other action. */
export type NavigationAction =
  | NavigateAction
  | Going<'Navigation/PUSH'>
  | Going<'Navigation/REPLACE'>
  | ResetAction
  | { type: 'Navigation/BACK' }
  | { type: 'Navigation/POP' }
  | { type: 'Navigation/COMPLETE_TRANSITION' };

export const isNavigationAction = (action: { type: string }): action is NavigationAction =>
  action.type.startsWith(NAVIGATION_PREFIX);

export const NavigationActions = {
  NAVIGATE: 'Navigation/NAVIGATE',
  BACK: 'Navigation/BACK',
  /** Shows the route wherever it sits. An open screen of that route (and `key`) is shown again, not doubled. */
  navigate: <Name extends RouteName>(to: Destination<Name> & Pick<NavigateAction, 'key' | 'keepsOthers'>) =>
    ({ type: 'Navigation/NAVIGATE', ...to }) as NavigateAction,
  back: (): NavigationAction => goBackAction(),
} as const;

export const StackActions = {
  PUSH: 'Navigation/PUSH',
  POP: 'Navigation/POP',
  COMPLETE_TRANSITION: 'Navigation/COMPLETE_TRANSITION',
  /** Always adds a screen, also over one of the same route. */
  push: <Name extends RouteName>(to: Destination<Name>) => ({ type: 'Navigation/PUSH', ...to }) as NavigationAction,
  replace: <Name extends RouteName>(to: Destination<Name>) =>
    ({ type: 'Navigation/REPLACE', ...to }) as NavigationAction,
  /** A whole new stack, bottom first: in the navigator of `key`, else in the nearest one that has these routes. */
  reset: (stack: Omit<ResetAction, 'type'>): NavigationAction => ({ type: 'Navigation/RESET', ...stack }),
  pop: (): NavigationAction => ({ type: 'Navigation/POP' }),
  completeTransition: (): NavigationAction => ({ type: 'Navigation/COMPLETE_TRANSITION' }),
} as const;

/** Starts afresh on one screen, with nothing to go back to. */
export const redirectTo = (routeName: RouteName) =>
  StackActions.reset({ index: 0, actions: [NavigationActions.navigate({ routeName })] });
