import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type Handlers = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Whether a text field has the focus, and the handlers to give it in place of its own. */
export function useHasFocus(ownHandlers: Handlers): [hasFocus: boolean, handlers: Handlers] {
  const [hasFocus, setHasFocus] = useState(false);
  return [
    hasFocus,
    {
      onFocus(event) {
        setHasFocus(true);
        ownHandlers.onFocus?.(event);
      },
      onBlur(event) {
        setHasFocus(false);
        ownHandlers.onBlur?.(event);
      },
    },
  ];
}
