import { openWindow } from './openWindow.web';
import { playedPhone } from '../playedPhone';
import type * as phone from './systemLinks';

const USUAL_SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'geo'];

const canOpen = (url: string) =>
  (playedPhone().openableSchemes ?? USUAL_SCHEMES).some((scheme) => url.toLowerCase().startsWith(`${scheme}:`));

export const systemLinks: typeof phone.systemLinks = {
  canOpen: async (url) => canOpen(url),
  async open(url) {
    if (!canOpen(url)) throw new Error('No application opens this address');
    openWindow({ by: 'system', url });
  },
};
