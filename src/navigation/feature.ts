import { every, family } from '@/core/bindings';
import { feature } from '@/core/feature';
import { NAVIGATION_PREFIX, type NavigationAction } from './actions';
import { handleNavigationAction } from './handleNavigationAction';

export const navigation = feature({
  bindings: [every(family<NavigationAction>(NAVIGATION_PREFIX), handleNavigationAction)],
});
