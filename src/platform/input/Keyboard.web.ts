import type * as phone from './Keyboard';

const TEXT_FIELDS = 'textarea, input:not([type=checkbox], [type=radio], [type=range], [type=file])';
const isTextField = (target: EventTarget | null) => target instanceof HTMLElement && target.matches(TEXT_FIELDS);

/** The keyboard counts as shown while a text field has the focus. It covers nothing. */
export const Keyboard: typeof phone.Keyboard = {
  addListener(event, listener) {
    const type = event.endsWith('Show') ? 'focusin' : 'focusout';
    // From one field straight to the next, a keyboard stays where it is.
    const onFocusChange = ({ target, relatedTarget }: FocusEvent) =>
      isTextField(target) && !isTextField(relatedTarget) && listener({ endCoordinates: { height: 0 } });
    document.addEventListener(type, onFocusChange);
    return { remove: () => document.removeEventListener(type, onFocusChange) };
  },
  isVisible: () => isTextField(document.activeElement),
  getHeight: () => 0,
  onHeight: () => () => {},
  dismiss() {
    if (Keyboard.isVisible()) (document.activeElement as HTMLElement).blur();
  },
};
