import { isIos } from '@/core/flavour';
import { permissions, type Permission, type PermissionStatus } from '@/platform/permissions/permissions';
import type { PermissionRequestTexts } from './PermissionRequestTexts';
import { safeRequest } from './safeRequest';
import { showPermissionDialog } from './showPermissionDialog';

const openSettings = async () => void (await permissions.openSettings());

/**
 * Takes the member through whatever the permission's status calls for. No answer ever comes once they are sent to the
 * settings: nothing runs on their return, they touch the control again.
 */
export async function checkAndSafeRequest(
  permission: Permission,
  texts: PermissionRequestTexts,
): Promise<PermissionStatus> {
  const status = await permissions.check(permission);
  if (status === 'denied') return isIos() ? permissions.request(permission) : safeRequest(permission, texts);
  if (status === 'limited' && texts.buttons[2]) {
    return showPermissionDialog(
      texts,
      () => 'unavailable',
      () => 'limited',
      openSettings,
    );
  }
  // With two buttons a limited permission is as good as blocked: only the settings can widen it.
  if ((status === 'blocked' || status === 'limited') && texts.openSettingsLabel) {
    return showPermissionDialog(texts, () => 'denied', openSettings);
  }
  return status;
}
