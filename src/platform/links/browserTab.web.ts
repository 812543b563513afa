import type * as phone from './browserTab';
import { openWindow } from './openWindow.web';
import { playedPhone } from '../playedPhone';

/** A small window plays the tab. It gets no handle on the application, and so the application can't close it. */
export const browserTab: typeof phone.browserTab = {
  async open(url, options) {
    if (playedPhone().hasBrowserTab === false || !/^https?:/i.test(url)) throw new Error('No tab can be shown');
    openWindow({ by: 'tab', url, ...options }, `popup,width=${innerWidth},height=${innerHeight}`);
  },
  async dismiss() {},
};
