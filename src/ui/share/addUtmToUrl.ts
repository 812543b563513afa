import { parseUrl } from '@/core/parseUrl';

/** The address with the campaign values of a channel. One that can't be read stays as it is. */
export function addUtmToUrl(address: string, source: string) {
  const url = parseUrl(address);
  if (!url) return address;
  url.searchParams.set('utm_source', source);
  url.searchParams.set('utm_medium', 'virality');
  url.searchParams.set('utm_campaign', 'share.post');
  return url.toString();
}
