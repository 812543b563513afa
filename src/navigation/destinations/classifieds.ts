import { destination } from '../destination';
import { PendingMember } from '../guards';

declare module '../RouteParams' {
  interface RouteParams {
    USER_CLASSIFIEDS: { vanity: string; firstName?: string };
  }
}

export const navigateToClassifieds = destination('CLASSIFIEDS');

export const navigateToHomeClassifiedsList = destination('HOME_CLASSIFIEDS_LIST');

export const navigateToHomeProList = destination('HOME_PRO_LIST');

export const navigateToMyClassifiedsAction = destination('MY_CLASSIFIEDS', { guard: PendingMember });

export const navigateToUserClassifiedsAction = destination('USER_CLASSIFIEDS', {
  by: 'push',
  params: (vanity: string, firstName?: string) => ({ vanity, firstName }),
});

/** @public */
export const navigateToSavedClassifiedsAction = destination('FAVORITES_CLASSIFIEDS', { guard: PendingMember });

export const navigateToFavoritesScreen = destination('FAVORITES_SCREEN');
