import { playedPhone, type OpenedAddress } from '../playedPhone';

const ON_THIS_MACHINE = /^https?:\/\/(localhost|127\.0\.0\.\d+)(:\d+)?([/?#]|$)/;

/** Notes the address in `qvlPhone.opened` and opens it. A browser that a test drives opens this machine's alone. */
export function openWindow(opened: OpenedAddress, features = '') {
  (playedPhone().opened ??= []).push(opened);
  if (navigator.webdriver && !ON_THIS_MACHINE.test(opened.url)) return;
  window.open(opened.url, '_blank', `noopener,${features}`);
}
