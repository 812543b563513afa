import { getLaunchOption } from '../settings/getLaunchOption';
import type * as phone from './incomingUrls';

/** No system hands addresses to a page: `dispatchEvent(new CustomEvent('url', { detail: address }))` plays one. */
export const onIncomingUrl: typeof phone.onIncomingUrl = (listener) => {
  const onUrlEvent = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener('url', onUrlEvent);
  return () => window.removeEventListener('url', onUrlEvent);
};

/** `?link=…` in the page's address plays it. */
export const getLaunchUrl: typeof phone.getLaunchUrl = async () => getLaunchOption('link');
