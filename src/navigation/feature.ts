import { every, family } from '@/core/bindings';
import { feature } from '@/core/feature';
import { NAVIGATION_PREFIX, type NavigationAction } from './actions';
import { handleNavigationAction } from './handleNavigationAction';

export const navigation = feature({
  bindings: [every(family<NavigationAction>(NAVIGATION_PREFIX), handleNavigationAction)],
  screens: {
    IMAGES_BOARD_SCREEN: () => import('./pictures/ImagesBoardRoute'),
    IMAGES_VIEWER_SCREEN: () => import('./pictures/ImagesViewerRoute'),
  },
  hosts: { MAIN_MENU_NAVIGATOR: () => import('./tabs/MainTabs') },
});
