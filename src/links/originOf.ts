import { parseUrl } from '@/core/parseUrl';

// Parsers disagree on backslashes, blanks, escapes and a second "@" before the path, and the one that loads the page
// isn't ours: only what all of them read alike has an origin.
const PLAIN_WEB_ADDRESS = /^https?:\/\/(?:[\w.~%!$&'()*+,;=:-]*@)?[a-z\d.-]+(?::\d+)?(?:[/?#]|$)/i;

/** Scheme, host and port of an http(s) address; nothing for any other text. */
export const originOf = (address: string | undefined) =>
  address && PLAIN_WEB_ADDRESS.test(address) ? parseUrl(address)?.origin.toLowerCase() : undefined;
