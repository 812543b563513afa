import type { TextStyle } from 'react-native';

/** What a text field needs of the system to look like ours. */
export const textEntry = {
  style: { includeFontPadding: false } as TextStyle,
  /** Lets a field of several lines grow with its text. */
  growing: { textAlignVertical: 'top' } as TextStyle,
  /** Where the Tab key moves the focus, the caret alone is too little to follow it. */
  needsFocusMark: false,
};
