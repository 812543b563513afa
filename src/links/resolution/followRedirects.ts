import { requestOneHop, type Hop } from '@/platform/network/requestOneHop';
import { removeCredentialsFromUrl } from '../addresses/removeCredentialsFromUrl';
import { originOf } from '../originOf';
import type { Allowance } from './Allowance';

function nextAddress({ url, location }: Hop) {
  try {
    const next = location && new URL(location, url).href;
    return originOf(next) && removeCredentialsFromUrl(next!);
  } catch {
    return undefined;
  }
}

/**
 * Where an address ends, with the answer there. It never fails: when no answer comes, the allowance is spent or a
 * redirect leaves the web, it gives the last address it knows. `Authorization` stays behind with the first host.
 */
export async function followRedirects(link: string, allowance: Allowance, headers: Record<string, string> = {}) {
  if (!originOf(link)) return { url: link };
  const { Authorization, ...publicHeaders } = headers;
  let url = removeCredentialsFromUrl(link);

  while (allowance.hopsLeft-- > 0) {
    const answer = await requestOneHop(url, headers, allowance.signal).catch(() => undefined);
    const next = answer && nextAddress(answer);
    if (!next) return { url: answer?.url ?? url, answer };
    if (originOf(next) !== originOf(url)) headers = publicHeaders;
    url = next;
  }
  return { url };
}
