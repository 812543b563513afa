import {
  BaseRouter,
  createNavigatorFactory,
  useNavigationBuilder,
  type CommonActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { isNavigationAction } from '../actions';
import { initialStateOf, type NavigatorState } from '../state/navigatorState';
import { reduceNavigation } from '../state/reduceNavigation';
import { appTree } from '../tree/appTree';
import { nestedNavigator } from './nestedNavigator';

const createInitialState = () => initialStateOf(appTree) as NavigationState;

/** The library's routers don't know the store's actions, so these rise to the root, which holds the whole state. */
const createRootRouter = (): Router<NavigationState, NavigationAction> => ({
  ...BaseRouter,
  type: 'switch',
  getInitialState: createInitialState,
  getRehydratedState: (state) => (state.stale === false ? state : createInitialState()),
  getStateForRouteNamesChange: (state) => state,
  getStateForRouteFocus: (state) => state,
  getStateForAction: (state, action) =>
    isNavigationAction(action)
      ? (reduceNavigation(appTree, state as NavigatorState, action) as NavigationState)
      : BaseRouter.getStateForAction(state, action as CommonActions.Action),
});

function Switch({ children }: { children: ReactNode }) {
  const { state, descriptors, render } = useNavigationBuilder(createRootRouter, { children });
  const { key } = state.routes[state.index];
  return render(<Fragment key={key}>{descriptors[key].render()}</Fragment>);
}

/** The root switch: it shows one child at a time, and a flow that is left is discarded. */
export const AppNavigator = nestedNavigator(createNavigatorFactory(Switch)());
