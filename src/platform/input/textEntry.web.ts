import type { TextStyle } from 'react-native';
import type * as phone from './textEntry';

export const textEntry: typeof phone.textEntry = {
  style: { outlineStyle: 'solid', outlineWidth: 0 },
  growing: { fieldSizing: 'content' } as TextStyle,
  needsFocusMark: true,
};
