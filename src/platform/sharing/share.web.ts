import { playedPhone } from '../playedPhone';
import type * as phone from './share';

const recordShare = (entry: object) => void (playedPhone().shared ??= []).push(entry);

/** A browser has none of the phone's applications: what they would be handed is noted in `qvlPhone.shared`. */
export const share: typeof phone.share = {
  toApp: async (target, shared) => recordShare({ target, ...shared }),
  async throughMenu(shared) {
    const { shareMenuChoice } = playedPhone();
    if (shareMenuChoice === null) throw new Error('The share menu was left');
    if (!shareMenuChoice) await navigator.share?.({ title: shared.title, text: shared.message, url: shared.url });
    recordShare({ target: 'menu', ...shared });
    return shareMenuChoice;
  },
  async asText(text) {
    recordShare({ target: 'menu', ...text });
    await navigator.share?.({ title: text.title, text: text.message, url: text.url });
  },
  byAddress: async (address) => recordShare({ address }),
};
