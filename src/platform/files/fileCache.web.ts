import { playedPhone } from '../playedPhone';
import type * as phone from './fileCache';

const addressByPath = new Map<string, string>();
const keyOf = ({ folder, name }: phone.CachePath) => `${folder}/${name}`;

/** In memory. A file that is viewed is noted in `qvlPhone.viewedFiles`, and opens in a tab unless a test drives. */
export const fileCache: typeof phone.fileCache = {
  holds: (path) => addressByPath.has(keyOf(path)),

  write(path, content) {
    // Whatever it really is: a page under a "blob:" address would run as ours.
    addressByPath.set(keyOf(path), URL.createObjectURL(new Blob([content], { type: 'application/pdf' })));
  },

  clear() {
    addressByPath.forEach((address) => URL.revokeObjectURL(address));
    addressByPath.clear();
  },

  async view(path) {
    (playedPhone().viewedFiles ??= []).push(keyOf(path));
    if (!navigator.webdriver) window.open(addressByPath.get(keyOf(path)), '_blank', 'noopener');
  },
};
