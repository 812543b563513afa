import type { Action } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AppLayers } from '@/app/AppLayers';
import { features } from '@/app/features';
import type { Feature } from '@/core/feature';
import { homeFeature } from '@/features/home/feature';
import { NavigationActions } from '@/navigation/actions';
import type { RouteName } from '@/navigation/RouteName';
import type { ParamsOf } from '@/navigation/RouteParams';
import { NestedTopTabs } from '@/navigation/view/NestedTopTabs';
import { startStore, type StoreOptions } from './startStore';

interface Options<Name extends RouteName> extends StoreOptions {
  params?: ParamsOf<Name>;
  /** Dispatched before anything is drawn: the signed-in member, what a slice already holds. */
  given?: Action[];
  /** The home lies under most screens, and would send its requests in every test: without this it is an empty page. */
  hasHome?: boolean;
}

const blank = () => ({ default: () => null });
const emptyHome: Feature = {
  hosts: { CLASSIFIEDS: () => ({ default: () => <NestedTopTabs tabBar={() => null} /> }) },
  screens: { HOME_CLASSIFIEDS_LIST: blank, HOME_PRO_LIST: blank },
};

/** Opens a route in the whole application, with its real store and navigator but without start-up. */
export async function renderScreen<Name extends RouteName>(routeName: Name, options: Options<Name> = {}) {
  const { store, actions } = startStore(options);
  const { rows = {}, given = [], params, hasHome } = options;
  // A test's own screens stand in for those of the same routes.
  const drawn = features.map((one) => (one === homeFeature && !hasHome ? emptyHome : one));
  const kept = drawn.map((one) => ({
    ...one,
    screens: without(one.screens, rows.screens),
    hosts: without(one.hosts, rows.hosts),
    tabBar: without(one.tabBar, rows.tabBar),
  }));
  given.forEach((action) => store.dispatch(action));

  render(
    <Provider store={store}>
      <AppLayers features={[...kept, rows]} />
    </Provider>,
  );

  /** Dispatches, and waits for the screens that this loads. */
  const dispatch = (...next: Action[]) => act(async () => next.forEach((action) => store.dispatch(action)));
  // A sign-in that was given ends by going home, a few promises later: the route is opened after that.
  await dispatch();
  await dispatch(NavigationActions.navigate({ routeName, params }));
  return { store, actions, dispatch };
}

const without = (rows: object = {}, replaced: object = {}) =>
  Object.fromEntries(Object.entries(rows).filter(([name]) => !(name in replaced)));
