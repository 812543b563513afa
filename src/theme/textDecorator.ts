import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** Lets a developer tool redraw the content of every `Text`, given the style it is drawn in. Empty in public builds. */
export const textDecorator: { current?: (content: ReactNode, style: TextStyle) => ReactNode } = {};
