import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { BiometricService } from '@/domain/account/model/BiometricService';
import { googleKit } from '@/platform/signIn/signInKits';

/** Nothing until the device answers, and nothing when it can't. */
function useDeviceAnswer<Answer>(question: () => Promise<Answer>) {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    question().then(setAnswer, (error) => logger.warn('The device did not tell what it offers', error));
  }, [question]);
  return answer;
}

async function getBiometrics() {
  const stored = (await BiometricService.hasBiometric()) && (await BiometricService.getCredentials());
  return stored ? { username: stored.username, type: await BiometricService.getBiometricType() } : undefined;
}

/**
 * The props of `LoginView` that depend on the device. A finger or a face hands `loginAction` what is stored, which may be
 * another member's: `acceptsAddress` says whose address will do.
 */
export function useDeviceMethods(
  loginAction: (email: string, password: string) => void,
  acceptsAddress: (address: string) => boolean = () => true,
) {
  const biometrics = useDeviceAnswer(getBiometrics);
  const biometricType = biometrics && acceptsAddress(biometrics.username) ? biometrics.type : undefined;
  const hasPlayService = useDeviceAnswer(googleKit.hasPlayServices) ?? false;

  async function onPressBiometrics() {
    const { success } = await BiometricService.authenticateFingerPrint();
    const stored = success && (await BiometricService.getCredentials());
    if (stored && acceptsAddress(stored.username)) loginAction(stored.username, stored.password);
  }

  return { biometricType, hasPlayService, onPressBiometrics };
}
