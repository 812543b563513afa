import { playedPhone } from '../playedPhone';
import type * as phone from './biometrics';

const getSensor = () => playedPhone().biometricSensor;

/** No sensor, until `qvlPhone.biometricSensor` describes one. */
export const biometrics: typeof phone.biometrics = {
  hasHardware: async () => !!getSensor(),
  isEnrolled: async () => !!getSensor(),
  getTypes: async () => [getSensor()?.type].filter((type) => !!type),
  getEnrolledLevel: async () => (getSensor() ? 'biometric' : 'none'),
  prompt: async () =>
    getSensor()?.recognises ? { success: true } : { success: false, error: 'authentication_failed' },
};
