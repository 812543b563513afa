import { requireNativeModule } from 'expo';
import { addUpdateListener, checkForUpdate, startUpdate } from 'expo-in-app-updates';

export interface StoreCheck {
  /** The store offers a version newer than the running one. */
  shouldUpdate: boolean;
  storeVersion?: string;
  reason: string;
  /** Android: an update that the application started earlier isn't installed yet. */
  isInProgress: boolean;
}

export type DownloadEnd = 'downloaded' | 'cancelled';

/** Updates from within the application: Google Play's flows, or the application's page in the App Store. */
export const storeUpdates = {
  async check(): Promise<StoreCheck> {
    const { updateAvailable, updateInProgress = false, storeVersion } = await checkForUpdate();
    const reason = updateAvailable ? 'The store has a newer version' : 'The store has no newer version';
    return { shouldUpdate: updateAvailable, storeVersion, reason, isInProgress: updateInProgress };
  },

  /** An immediate update covers the application, a flexible one downloads behind it. The App Store reports no download. */
  async download(kind: 'flexible' | 'immediate') {
    let unsubscribers: (() => void)[] = [];
    const end = new Promise<DownloadEnd>((resolve) => {
      unsubscribers = [
        addUpdateListener('updateDownloaded', () => resolve('downloaded')),
        addUpdateListener('updateCancelled', () => resolve('cancelled')),
      ];
    });
    try {
      if (!(await startUpdate(kind === 'immediate'))) throw new Error(`The store refused to start the ${kind} update`);
      return await end;
    } finally {
      for (const unsubscribe of unsubscribers) unsubscribe();
    }
  },

  /** Android restarts the application in its new version. `plugins/withInstallOnRequest` adds this to the library. */
  install: () => requireNativeModule<{ completeUpdate(): Promise<void> }>('ExpoInAppUpdates').completeUpdate(),
};
