import type * as phone from './authSession';
import { playedPhone } from '../playedPhone';

/** A page can't catch a window that leaves for "qvl://": the sandbox is asked where its provider would lead. */
export const authSession: typeof phone.authSession = {
  async open(url, returnTo) {
    const { providerAnswer } = playedPhone();
    if (providerAnswer === 'cancel') return undefined;
    if (providerAnswer === 'failure') throw new Error('No browser can show the page');

    const page = new URL(url);
    if (providerAnswer) page.searchParams.set('login_hint', providerAnswer.email);
    const { location } = await (await fetch(page, { headers: { accept: 'application/json' } })).json();
    return location?.startsWith(returnTo) ? location : undefined;
  },
  getBrowsers: async () => ({ servicePackages: [] }),
};
