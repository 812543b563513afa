import type { KeyboardEvent } from 'react';
import type * as phone from './pressOnSpace';

// In a browser, a touchable that isn't a button only answers Enter.
export const pressOnSpace: typeof phone.pressOnSpace = {
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};
