import { checkCameraPermissions } from './checkCameraPermissions';
import { checkGalleryPermissions } from './checkGalleryPermissions';

/** Whether a pick failed for want of a permission. The member is then led to it: trying again would never help. */
export function explainRefusal(error: unknown) {
  const { code } = error as { code?: string };
  if (code === 'E_NO_CAMERA_PERMISSION') checkCameraPermissions(() => {});
  else if (code === 'E_NO_LIBRARY_PERMISSION') checkGalleryPermissions(() => {});
  else return false;
  return true;
}
