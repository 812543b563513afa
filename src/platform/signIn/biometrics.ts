import * as Phone from 'expo-local-authentication';

export type BiometricType = 'fingerprint' | 'facialRecognition' | 'iris';
/** "secret" is a PIN, a pattern or a passcode, and nothing more. */
export type SecurityLevel = 'none' | 'secret' | 'biometric';
export type PromptResult = { success: true } | { success: false; error: string };

interface PromptTexts {
  promptMessage: string;
  cancelLabel: string;
  fallbackLabel: string;
}

const TYPES: Record<Phone.AuthenticationType, BiometricType> = {
  [Phone.AuthenticationType.FINGERPRINT]: 'fingerprint',
  [Phone.AuthenticationType.FACIAL_RECOGNITION]: 'facialRecognition',
  [Phone.AuthenticationType.IRIS]: 'iris',
};

export const biometrics = {
  hasHardware: () => Phone.hasHardwareAsync(),
  isEnrolled: () => Phone.isEnrolledAsync(),
  getTypes: async () => (await Phone.supportedAuthenticationTypesAsync()).map((type) => TYPES[type]),
  async getEnrolledLevel(): Promise<SecurityLevel> {
    const level = await Phone.getEnrolledLevelAsync();
    if (level === Phone.SecurityLevel.NONE) return 'none';
    return level === Phone.SecurityLevel.SECRET ? 'secret' : 'biometric';
  },
  /** The device's own code is never taken in place of the finger or the face. */
  prompt: (texts: PromptTexts): Promise<PromptResult> =>
    Phone.authenticateAsync({ ...texts, disableDeviceFallback: true }),
};
