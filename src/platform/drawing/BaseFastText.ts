import type { ComponentType } from 'react';
// @ts-expect-error It is exported, but only the library's opt-in types declare it.
import { unstable_NativeText, type TextProps } from 'react-native';

/** The system's bare text view: no press handling, and no texts within it. */
export const BaseFastText: ComponentType<TextProps> = unstable_NativeText;
