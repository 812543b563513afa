import { checkAndSafeRequest } from './checkAndSafeRequest';
import { permissionTexts } from './permissionTexts';

/** Runs the action once the camera may be used. */
export function checkCameraPermissions(action: () => void) {
  void checkAndSafeRequest('camera', permissionTexts.camera()).then((status) => status === 'granted' && action());
}
