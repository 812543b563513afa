import type * as phone from './Alert';

function createElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  cssText: string,
  ...content: (Node | string)[]
) {
  const element = document.createElement(tag);
  element.style.cssText = cssText;
  element.append(...content);
  return element;
}

/** A modal dialog of the page, in the system's looks as the phone's is. */
export const Alert: typeof phone.Alert = {
  alert(title, message = '', buttons = [{ text: 'OK' }], { cancelable, onDismiss } = {}) {
    const choices = buttons.map(({ text, style, onPress }) => {
      const color = style === 'destructive' ? 'firebrick' : 'darkslategray';
      const button = createElement(
        'button',
        `all:unset; padding:10px 12px; cursor:pointer; text-align:right; font-weight:600; color:${color}`,
        text,
      );
      button.onclick = () => {
        dialog.remove();
        onPress?.();
      };
      return button;
    });
    const dialog = createElement(
      'dialog',
      'width:270px; padding:20px 20px 10px; border:0; border-radius:16px; font:14px/1.4 system-ui',
      createElement('h2', 'margin:0; font-size:17px', title),
      createElement('p', 'margin:8px 0 12px; white-space:pre-line', message),
      createElement('div', 'display:flex; flex-wrap:wrap; justify-content:flex-end', ...choices),
    );
    dialog.role = 'alertdialog';
    dialog.ariaLabel = title;
    dialog.oncancel = (event) => cancelable || event.preventDefault();
    dialog.onclose = () => {
      dialog.remove();
      onDismiss?.();
    };
    document.body.append(dialog);
    dialog.showModal();
  },
};
