import { logger } from '@/core/logger';
import { onConnectivity } from '@/platform/network/connectivity';
import { pushService } from '@/platform/push/pushService';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { registerAgain } from './pushNotifications';

const STORAGE_KEY = 'former_push_token';

async function waitForNetwork() {
  let stop = () => {};
  await new Promise<void>((resolve) => {
    stop = onConnectivity((isReachable) => isReachable && resolve());
  });
  stop();
}

/** Also at each start, for a logout whose process ended before the network came back. */
export async function dropFormerToken() {
  try {
    if (!(await keyValueStore.get(STORAGE_KEY))) return;
    await waitForNetwork();
    await pushService.deleteToken();
    await keyValueStore.remove(STORAGE_KEY);
    registerAgain();
  } catch (error) {
    logger.warn('The former member’s push token stays', error);
  }
}

/**
 * After a logout that the platform doesn't know of: it goes on sending the member's pushes to this phone, where the system
 * shows them to whoever holds it. Without its token, none arrives. Until it is known whether the platform was told, the
 * token counts as theirs: the process may end first.
 */
export async function disownPushToken(isPlatformTold: Promise<boolean> | boolean = false) {
  await keyValueStore.set(STORAGE_KEY, 'true');
  await ((await isPlatformTold) ? keyValueStore.remove(STORAGE_KEY) : dropFormerToken());
}
