import type * as phone from './BackHandler';
import { Keyboard } from './Keyboard.web';

type Handler = Parameters<typeof phone.BackHandler.addEventListener>[1];

const handlers: { handler: Handler }[] = [];
const pressBack = () => handlers.toReversed().some(({ handler }) => handler());

// One spare entry in the history turns the browser's back into a press; a press that nobody takes leaves the page.
const addSpareEntry = () => history.pushState('spare', '');
if (history.state !== 'spare') addSpareEntry();
window.addEventListener('popstate', () => (pressBack() ? addSpareEntry() : history.back()));

function handleKey({ key }: KeyboardEvent) {
  if (key !== 'Escape' || document.querySelector('dialog[open]')) return;
  // As on Android, the first press only puts the keyboard away.
  if (Keyboard.isVisible()) Keyboard.dismiss();
  else pressBack();
}
// Text fields keep their keys from bubbling.
window.addEventListener('keydown', handleKey, { capture: true });

/** Escape and the browser's own back button play Android's. */
export const BackHandler: typeof phone.BackHandler = {
  addEventListener(_event, handler) {
    const entry = { handler };
    handlers.push(entry);
    return { remove: () => void (handlers.includes(entry) && handlers.splice(handlers.indexOf(entry), 1)) };
  },
};
