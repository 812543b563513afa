import { AccessibilityInfo } from 'react-native';

/** Has the screen reader say what shows without taking its focus, after what it is saying. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
