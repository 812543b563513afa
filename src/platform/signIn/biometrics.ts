import * as LocalAuthentication from 'expo-local-authentication';

export type BiometricType = 'fingerprint' | 'facialRecognition' | 'iris';
/** "secret" is a PIN, a pattern or a passcode, and nothing more. */
export type SecurityLevel = 'none' | 'secret' | 'biometric';
export type PromptResult = { success: true } | { success: false; error: string };

interface PromptTexts {
  promptMessage: string;
  cancelLabel: string;
  fallbackLabel: string;
}

const TYPES: Record<LocalAuthentication.AuthenticationType, BiometricType> = {
  [LocalAuthentication.AuthenticationType.FINGERPRINT]: 'fingerprint',
  [LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION]: 'facialRecognition',
  [LocalAuthentication.AuthenticationType.IRIS]: 'iris',
};

export const biometrics = {
  hasHardware: () => LocalAuthentication.hasHardwareAsync(),
  isEnrolled: () => LocalAuthentication.isEnrolledAsync(),
  getTypes: async () => (await LocalAuthentication.supportedAuthenticationTypesAsync()).map((type) => TYPES[type]),
  async getEnrolledLevel(): Promise<SecurityLevel> {
    const level = await LocalAuthentication.getEnrolledLevelAsync();
    if (level === LocalAuthentication.SecurityLevel.NONE) return 'none';
    return level === LocalAuthentication.SecurityLevel.SECRET ? 'secret' : 'biometric';
  },
  /** The device's own code is never taken in place of the finger or the face. */
  prompt: (texts: PromptTexts): Promise<PromptResult> =>
    LocalAuthentication.authenticateAsync({ ...texts, disableDeviceFallback: true }),
};
