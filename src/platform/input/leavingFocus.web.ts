import type * as phone from './leavingFocus';

/** A browser moves the focus as the button goes down, long before the press counts. */
export const leavingFocus: typeof phone.leavingFocus = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};
