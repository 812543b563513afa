import type { ReactNode } from 'react';

/** One sheet or popover above the screens. */
export interface Layer {
  id: string;
  children: ReactNode;
  /** Its name for screen readers. */
  label?: string;
  /** Puts what lies below out of reach. */
  isModal: boolean;
  /** It ends in its buttons, at the very bottom of the window. */
  fillsBottom?: boolean;
  isClosing?: boolean;
  /** Its screen isn't the one in front. */
  isScreenCovered: boolean;
  /** Without it, the system's back goes on to the screen. */
  onBack?(): void;
  /** Its content threw while it was drawn: there is nothing to show. */
  onFailure?(): void;
}

/** The last of these is the dialog that the member is using. */
export const isOpenDialog = ({ isModal, isClosing, isScreenCovered }: Layer) =>
  isModal && !isClosing && !isScreenCovered;

let stack: readonly Layer[] = [];
const listeners = new Set<() => void>();

function setStack(next: readonly Layer[]) {
  stack = next;
  listeners.forEach((listener) => listener());
}

/** From bottom to top: in the order of their opening, but those that are part of a screen stay below all dialogs. */
export const layers = {
  get: () => stack,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  put(layer: Layer) {
    if (stack.some(({ id }) => id === layer.id)) setStack(stack.map((one) => (one.id === layer.id ? layer : one)));
    else setStack(layer.isModal ? [...stack, layer] : [layer, ...stack]);
  },
  remove: (id: string) => setStack(stack.filter((layer) => layer.id !== id)),
};
