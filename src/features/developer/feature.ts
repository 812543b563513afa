import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { openAskedGalleryPage } from './gallery/openAskedGalleryPage';

export const developerFeature = feature({
  bindings: [latest(markAppAsReadyAction, openAskedGalleryPage)],
  screens: { GALLERY: () => import('./gallery/GalleryScreen') },
});
