import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { googleKit } from '@/platform/signIn/signInKits';
import { BiometricService } from '@/domain/account/model/BiometricService';

/** Nothing until the device answers, and nothing when it can't. */
function useAnswerTo<Answer>(question: () => Promise<Answer>) {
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
 * another member's: `accepts` says whose address will do.
 */
export function useDeviceMethods(
  loginAction: (email: string, password: string) => void,
  accepts: (address: string) => boolean = () => true,
) {
  const biometrics = useAnswerTo(getBiometrics);
  const biometricType = biometrics && accepts(biometrics.username) ? biometrics.type : undefined;
  const hasPlayService = useAnswerTo(googleKit.hasPlayServices) ?? false;

  async function onPressBiometrics() {
    const { success } = await BiometricService.authenticateFingerPrint();
    const stored = success && (await BiometricService.getCredentials());
    if (stored && accepts(stored.username)) loginAction(stored.username, stored.password);
  }

  return { biometricType, hasPlayService, onPressBiometrics };
}
