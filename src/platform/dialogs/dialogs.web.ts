import type { ViewProps, ViewStyle } from 'react-native';
import type * as phone from './dialogs';

export const dialogs: typeof phone.dialogs = {
  unreachableProps: { 'aria-hidden': true, inert: true } as ViewProps,
  hiddenStyle: { visibility: 'hidden' } as ViewStyle,
  // A browser scrolls a "hidden" overflow towards a field that takes the focus, even one that is still sliding in.
  clippingStyle: { overflowX: 'clip', overflowY: 'clip' } as ViewStyle,
  getFocusedElement: () => document.activeElement,
  takeFocus(view, opener) {
    const dialog = view as unknown as HTMLElement;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });

    // The opener is out of reach until the render that closes the dialog is through.
    return () =>
      queueMicrotask(() => {
        const { activeElement, body } = document;
        if (activeElement === body || dialog.contains(activeElement))
          (opener as HTMLElement | null)?.focus({ preventScroll: true });
      });
  },
};
