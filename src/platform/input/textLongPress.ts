import type { TextProps } from 'react-native';

/** The props that make a text answer a long press. */
export const textLongPress = (onLongPress: () => void): TextProps => ({ onLongPress });
