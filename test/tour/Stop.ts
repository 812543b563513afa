import type { Action } from '@reduxjs/toolkit';
import { NavigationActions } from '@/navigation/actions';
import type { RouteName } from '@/navigation/RouteName';
import type { ParamsOf } from '@/navigation/RouteParams';
import { appTree } from '@/navigation/tree/appTree';
import { hasRouteWithin, type Tree } from '@/navigation/tree/Tree';
import type { AccountName } from '@sandbox/accounts';

export type Traveller = AccountName | 'visitor';

/** What a row may be excused from. Errors, lost values and nameless controls have no excuse. */
export type Check = 'staying' | 'resting' | 'keys' | 'width' | 'wayBack' | 'tellsFailure';

/** How one route is opened. Parameters and actions travel to the browser as JSON. */
export interface Stop<Name extends RouteName = RouteName> {
  /** `member` when not said. */
  as?: Traveller;
  params?: ParamsOf<Name>;
  /** The route that a member has open when they come here, where this one needs it. */
  over?: RouteName;
  /** What the screen before has put into the store. */
  given?: Action[];
  /** In place of the navigation, the request whose worker opens the route. */
  openedBy?: Action;
  /** Each with its reason. */
  excused?: Partial<Record<Check, string>>;
  /** Why no member ever sees this route. */
  neverShown?: string;
}

/** A screen that needs parameters is handed them by its row, or by the worker that opens it. */
type Opening<Name extends RouteName> =
  Partial<ParamsOf<Name>> extends ParamsOf<Name> ? unknown : { params: ParamsOf<Name> } | { openedBy: Action };

export type Stops = { [Name in RouteName]: Stop<Name> & Opening<Name> };

/** Each traveller's routes. `TOUR=LOGIN,BOOKING_.*` keeps only these. */
export function itineraries(stops: Stops) {
  const wanted = new RegExp(`^(${process.env.TOUR?.replaceAll(',', '|') ?? '.*'})$`);
  const routes = new Map<Traveller, RouteName[]>();
  for (const route of Object.keys(stops) as RouteName[]) {
    const { as = 'member', neverShown } = stops[route];
    if (!neverShown && wanted.test(route)) routes.set(as, [...(routes.get(as) ?? []), route]);
  }
  return [...routes];
}

/** From wherever the last stop ended to this route: each group of actions is drawn before the next. */
export function stepsTo(routeName: RouteName, stops: Stops): Action[][] {
  const { as, params, over, given = [], openedBy } = stops[routeName] as Stop;
  const start = NavigationActions.navigate({ routeName: as === 'visitor' ? 'AUTHENTICATION_LANDING' : 'CLASSIFIEDS' });
  const opening = [...given, openedBy ?? NavigationActions.navigate({ routeName, params })];
  return [...(over ? stepsTo(over, stops) : [[start]]), opening];
}

const hosts = (tree: Tree | undefined, host: string, route: string): boolean =>
  Object.entries(tree?.nested ?? {}).some(
    ([name, child]) => hosts(child, host, route) || (name === host && hasRouteWithin(child, route)),
  );

/** A route that holds a navigator shows through one of that navigator's routes. */
export const isShown = (route: RouteName, inFront = '') => route === inFront || hosts(appTree, route, inFront);
