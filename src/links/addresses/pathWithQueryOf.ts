import { parseUrl } from '@/core/parseUrl';

export function pathWithQueryOf(address: string) {
  const url = parseUrl(address);
  return url ? url.pathname + url.search : '';
}
