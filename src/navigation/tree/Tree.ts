import type { RouteName } from '../RouteName';

/** The two flows of the root switch are routes, but no screens. */
export type TreeRoute = RouteName | 'AuthenticationFlow' | 'ModalFlow';

/** A navigator as data: its routes in order, and the navigators that some of them hold. */
export interface Tree {
  kind: 'switch' | 'stack' | 'tabs' | 'topTabs';
  routes: readonly TreeRoute[];
  nested?: Partial<Record<string, Tree>>;
  /** How a stack brings in its screens: as each route asks, or at once over the one below. Else as the system does. */
  presents?: 'byRoute' | 'popUps';
}

export const holds = (tree: Tree, name: string) => tree.routes.includes(name as TreeRoute);

/** True when the route is in this navigator or in one nested in it, at any depth. */
export const knows = (tree: Tree | undefined, name: string): tree is Tree =>
  !!tree && (holds(tree, name) || Object.values(tree.nested ?? {}).some((child) => knows(child, name)));
