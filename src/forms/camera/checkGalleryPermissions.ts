import { permissions } from '@/platform/permissions/permissions';
import { checkAndSafeRequest } from './checkAndSafeRequest';
import { permissionTexts } from './permissionTexts';

// The system's selection must come up over the library, not under it.
const SELECTION_DELAY = 100;

/** Runs the action once the photo library may be opened. */
export function checkGalleryPermissions(action: () => void) {
  void permissions.check('photos').then(async (current) => {
    const texts = current === 'limited' ? permissionTexts.limitedPhotos() : permissionTexts.photos();
    const status = await checkAndSafeRequest('photos', texts);
    if (status === 'limited') setTimeout(permissions.openLimitedPhotoPicker, SELECTION_DELAY);
    if (status !== 'denied' && status !== 'blocked') action();
  });
}
