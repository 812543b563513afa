import { logger } from '@/core/logger';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { biometrics, type PromptResult } from '@/platform/signIn/biometrics';
import { secureStore } from '@/platform/storage/secureStore';
import { loginT } from './texts';

const ENTRY = 'biometric.credentials';

interface StoredCredentials {
  username: string;
  password: string;
}

const isFeatureFlagEnabled = () => FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.TOUCH_ID);

/** Gives true, the store's failure, or nothing while the flag is off. */
async function changeStore(change: () => Promise<void>) {
  if (!isFeatureFlagEnabled()) return undefined;
  try {
    await change();
    return true;
  } catch (error) {
    return error as Error;
  }
}

/** A finger or a face in place of typing: the device keeps an e-mail and a password, and its prompt releases them. */
export const BiometricService = {
  isFeatureFlagEnabled,

  getBiometricType: async () => (await biometrics.getTypes().catch(() => [])).at(0),

  hasBiometric: async () =>
    isFeatureFlagEnabled() &&
    (await biometrics.hasHardware()) &&
    (await biometrics.isEnrolled()) &&
    (await biometrics.getEnrolledLevel()) === 'biometric',

  async authenticateFingerPrint(): Promise<PromptResult> {
    if (!isFeatureFlagEnabled()) return { success: false, error: 'Feature Flag' };
    try {
      return await biometrics.prompt({
        promptMessage: loginT('biometricTitle'),
        cancelLabel: loginT('biometricCancelText'),
        fallbackLabel: loginT('biometricFallbackLabel'),
      });
    } catch {
      return { success: false, error: loginT('biometricSensorErrorDescription') };
    }
  },

  /** Asks for no finger: run `authenticateFingerPrint` before signing in with them. */
  async getCredentials() {
    if (!isFeatureFlagEnabled()) return undefined;
    try {
      const stored: StoredCredentials | null = JSON.parse((await secureStore.get(ENTRY)) ?? 'null');
      return stored?.username ? stored : undefined;
    } catch (error) {
      // By its name alone: a parser's message quotes the text.
      logger.warn('The stored credentials could not be read', (error as Error).name);
      return undefined;
    }
  },

  setCredentials: (username: string, password: string) =>
    changeStore(() => secureStore.set(ENTRY, JSON.stringify({ username, password }))),

  resetCredentials: () => changeStore(() => secureStore.remove(ENTRY)),
};
