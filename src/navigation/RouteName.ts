import { appTree } from './tree/appTree';
import { routesOf, type RoutesOf } from './tree/Tree';

/** A screen's name, in the order of the tree. Analytics and error reports receive these texts: never respell one. */
export type RouteName = Exclude<RoutesOf<typeof appTree>, `${string}Flow`>;

export const RouteName = Object.fromEntries(
  routesOf(appTree).flatMap((name) => (name.endsWith('Flow') ? [] : [[name, name]])),
) as { readonly [Name in RouteName]: Name };
