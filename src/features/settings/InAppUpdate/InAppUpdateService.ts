import { isIos } from '@/core/flavour';
import { storeUpdates, type DownloadEnd } from '@/platform/appStore/storeUpdates';
import { Alert } from '@/platform/dialogs/Alert';
import { alertT } from './texts';

/** Whether the member wants to go to the App Store. A forced update leaves no choice. */
const askToUpgrade = (forceUpgrade: boolean) =>
  new Promise<boolean>((answer) => {
    const cancel = { text: alertT('buttonCancelText'), style: 'cancel' as const, onPress: () => answer(false) };
    const upgrade = { text: alertT('buttonUpgradeText'), onPress: () => answer(true) };
    Alert.alert(alertT('title'), alertT('message'), forceUpgrade ? [upgrade] : [cancel, upgrade]);
  });

export const InAppUpdateService = {
  checkNeedsUpdate: () => storeUpdates.check(),
  installUpdate: () => storeUpdates.install(),

  /** Google Play asks the member by itself; on an iPhone the alert is ours. */
  async startUpdate({ forceUpgrade }: { forceUpgrade: boolean }): Promise<DownloadEnd> {
    if (isIos() && !(await askToUpgrade(forceUpgrade))) return 'cancelled';
    return storeUpdates.download(forceUpgrade ? 'immediate' : 'flexible');
  },
};
