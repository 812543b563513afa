import type { TextStyle, ViewProps } from 'react-native';
import type * as phone from './textEntry';

export const textEntry: typeof phone.textEntry = {
  style: { outlineStyle: 'solid', outlineWidth: 0, textOverflow: 'ellipsis' } as TextStyle,
  growingStyle: { fieldSizing: 'content' } as TextStyle,
  needsFocusMark: true,
  settlingMs: 0,
  keepFocusProps: { onMouseDown: (event: MouseEvent) => event.preventDefault() } as ViewProps,
  putCaretAtEnd(field) {
    const element = field as unknown as HTMLTextAreaElement | null;
    element?.setSelectionRange(element.value.length, element.value.length);
  },
};
