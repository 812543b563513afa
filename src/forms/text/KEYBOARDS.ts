import type { TextInputProps } from 'react-native';

const VERBATIM = { autoCapitalize: 'none', autoCorrect: false } as const;
const PROPER_NAME = { autoCapitalize: 'words', autoCorrect: false } as const;

/** Layout and autofill by what a field asks for: `<TextInput {...KEYBOARDS.email} />`. */
export const KEYBOARDS = {
  email: { ...VERBATIM, keyboardType: 'email-address', autoComplete: 'email' },
  password: { ...VERBATIM, secureTextEntry: true, autoComplete: 'current-password' },
  newPassword: { ...VERBATIM, secureTextEntry: true, autoComplete: 'new-password' },
  oneTimeCode: { ...VERBATIM, keyboardType: 'number-pad', autoComplete: 'one-time-code' },
  firstName: { ...PROPER_NAME, autoComplete: 'given-name' },
  lastName: { ...PROPER_NAME, autoComplete: 'family-name' },
  address: { ...PROPER_NAME, autoComplete: 'street-address' },
  postalCode: { autoCapitalize: 'characters', autoCorrect: false, autoComplete: 'postal-code' },
  phone: { ...VERBATIM, keyboardType: 'phone-pad', autoComplete: 'tel' },
  /** Beside a dialling code. iOS doesn't know this hint, and takes its own. */
  nationalPhone: {
    ...VERBATIM,
    keyboardType: 'phone-pad',
    autoComplete: 'tel-national',
    textContentType: 'telephoneNumber',
  },
  url: { ...VERBATIM, keyboardType: 'url', autoComplete: 'url' },
} as const satisfies Record<string, TextInputProps>;
