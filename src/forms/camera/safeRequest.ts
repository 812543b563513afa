import { permissions, type Permission } from '@/platform/permissions/permissions';
import type { PermissionRequestTexts } from './PermissionRequestTexts';
import { showPermissionDialog } from './showPermissionDialog';

/** Explains, then has the system ask. A refusal for good leads to the settings, and then no answer ever comes. */
export function safeRequest(permission: Permission, texts: PermissionRequestTexts) {
  async function request() {
    const status = await permissions.request(permission);
    const isInSettings = status === 'blocked' && (await permissions.openSettings());
    return isInSettings ? undefined : status;
  }
  return showPermissionDialog(texts, () => 'denied', request);
}
