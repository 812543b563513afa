/** A navigator as data: its routes in order, and the navigators that some of them hold. */
export interface Tree {
  kind: 'switch' | 'stack' | 'tabs' | 'topTabs';
  routes: readonly string[];
  nested?: Partial<Record<string, Tree>>;
  /** How a stack brings in its screens: as each route asks, or at once over the one below. Else as the system does. */
  presents?: 'byRoute' | 'popUps';
}

/** The routes of a navigator, and of those nested in it. */
export type RoutesOf<One> =
  | (One extends { routes: readonly (infer Name)[] } ? Name : never)
  | (One extends { nested: infer Nested } ? { [Route in keyof Nested]: RoutesOf<Nested[Route]> }[keyof Nested] : never);

const nestedTrees = (tree: Tree) => Object.values(tree.nested ?? {}) as Tree[];

export const routesOf = (tree: Tree): string[] => [...tree.routes, ...nestedTrees(tree).flatMap(routesOf)];

export const hasOwnRoute = (tree: Tree, name: string) => tree.routes.includes(name);

/** True when the route is in this navigator or in one nested in it, at any depth. */
export const hasRouteWithin = (tree: Tree | undefined, name: string): tree is Tree =>
  !!tree && (hasOwnRoute(tree, name) || nestedTrees(tree).some((child) => hasRouteWithin(child, name)));
