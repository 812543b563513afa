import type { RouteName } from './RouteName';
import type { TRANSITION_TYPE } from './TRANSITION_TYPE';

/**
 * The parameters of each route. A file of destinations adds its own:
 * `declare module '../RouteParams' { interface RouteParams { LOGIN: { hasBackButton?: boolean } } }`.
 * Never name one `screen` or `state`: a nested navigator would take it for an order.
 */
export interface RouteParams {}

export type Params = Record<string, unknown>;

export type ParamsOf<Name extends RouteName> = (Name extends keyof RouteParams ? RouteParams[Name] : Params) & {
  transition?: TRANSITION_TYPE;
};
