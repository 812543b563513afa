import type { TextInput, TextStyle, ViewProps } from 'react-native';

/** What a text field needs of the system to look like ours. */
export const textEntry = {
  style: { includeFontPadding: false } as TextStyle,
  /** Lets a field of several lines grow with its text. */
  growingStyle: { textAlignVertical: 'top' } as TextStyle,
  /** Where the Tab key moves the focus, the caret alone is too little to follow it. */
  needsFocusMark: false,
  /** For how long a keyboard may bring back a text that was just taken from its field, in milliseconds. */
  settlingMs: 500,
  /** For a view whose presses must leave the focus in the field, as they do on a phone. */
  keepFocusProps: {} as ViewProps,
  /** A `ref` for a field that takes the focus with a text in it: typing goes on after that text, as on a phone. */
  putCaretAtEnd(_field: TextInput | null) {},
};
