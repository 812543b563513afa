import type * as phone from './Keyboard';

const TYPED_INTO = 'textarea, input:not([type=checkbox], [type=radio], [type=range], [type=file])';
const takesText = (target: EventTarget | null) => target instanceof HTMLElement && target.matches(TYPED_INTO);

/** The keyboard counts as shown while a text field has the focus. It covers nothing. */
export const Keyboard: typeof phone.Keyboard = {
  addListener(event, listener) {
    const type = event.endsWith('Show') ? 'focusin' : 'focusout';
    // From one field straight to the next, a keyboard stays where it is.
    const tell = ({ target, relatedTarget }: FocusEvent) =>
      takesText(target) && !takesText(relatedTarget) && listener({ endCoordinates: { height: 0 } });
    document.addEventListener(type, tell);
    return { remove: () => document.removeEventListener(type, tell) };
  },
  isVisible: () => takesText(document.activeElement),
  getHeight: () => 0,
  dismiss() {
    if (Keyboard.isVisible()) (document.activeElement as HTMLElement).blur();
  },
};
