import type { WebRoute } from './WebRoute';

/** One candidate for each pattern, of any language. */
export const inlineRoutes = <Id extends string>(routes: WebRoute<Id>[]) =>
  routes.flatMap(({ key, urls }) =>
    Object.values(urls).flatMap((patterns) => patterns.map((route) => ({ key, route }))),
  );
