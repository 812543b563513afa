import { isBlurhash } from './isBlurhash';

/** Nothing when the request fails, or when the host is no image service and answers with something else. */
export async function fetchBlurhash(url: string) {
  try {
    const response = await fetch(url);
    if (!response.ok || response.headers.get('content-type')?.startsWith('image/')) return undefined;
    const text = (await response.text()).trim();
    return isBlurhash(text) ? text : undefined;
  } catch {
    return undefined;
  }
}
