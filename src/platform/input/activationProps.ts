import { Platform, type ViewProps } from 'react-native';

/** What runs when a screen reader presses a view that takes no touches itself. */
export const activationProps = (onPress: () => void): ViewProps =>
  Platform.OS === 'ios'
    ? { onAccessibilityTap: onPress } // as an action it would be offered by its name, in English
    : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: onPress };
