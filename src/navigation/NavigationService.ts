import { authenticationFlow } from './tree/appTree';
import { hasRouteWithin, type Tree } from './tree/Tree';

export const NAVIGATOR_NAME = { AUTHENTICATION: 'AUTHENTICATION' } as const;

const navigators = new Map<string, Tree>();

/** Lets links ask whether a destination is open to visitors. */
export const NavigationService = {
  registerNavigator(name: string, navigator: Tree) {
    navigators.set(name, navigator);
  },
  isScreenInNavigator: (name: string, routeName: string): boolean => hasRouteWithin(navigators.get(name), routeName),
};

NavigationService.registerNavigator(NAVIGATOR_NAME.AUTHENTICATION, authenticationFlow);
