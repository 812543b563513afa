/*
 * Declares the developer feature: the screens load through dynamic imports, the menu through a
 * require made on demand, and the gallery saga is bound to the action that marks the application
 * ready.
 */
import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { openGalleryFromAddress } from './gallery/openGalleryFromAddress';

export const developerFeature = feature({
  bindings: [latest(markAppAsReadyAction, openGalleryFromAddress)],
  screens: {
    DEV_CONFIG: () => import('./DevConfig/DevConfigScreen'),
    GALLERY: () => import('./gallery/GalleryScreen'),
  },
  overlays: { developerMenu: () => require('./DeveloperMenu/DeveloperMenuView') },
});
