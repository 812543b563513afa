import type * as phone from './biometrics';
import { playedPhone } from '../playedPhone';

const sensor = () => playedPhone().biometricSensor;

/** No sensor, until `qvlPhone.biometricSensor` describes one. */
export const biometrics: typeof phone.biometrics = {
  hasHardware: async () => !!sensor(),
  isEnrolled: async () => !!sensor(),
  getTypes: async () => [sensor()?.type].filter((type) => !!type),
  getEnrolledLevel: async () => (sensor() ? 'biometric' : 'none'),
  prompt: async () => (sensor()?.recognises ? { success: true } : { success: false, error: 'authentication_failed' }),
};
