import { buildSettings } from '@/platform/settings/buildSettings';
import { originOf } from '../originOf';
import type { Allowance } from './Allowance';
import { followRedirects } from './followRedirects';

export function isBitlyUrl(link: string) {
  const host = originOf(link)?.split('//')[1];
  return !!host && host === buildSettings.SHORT_LINK_HOST?.toLowerCase();
}

/** When the shortener doesn't answer, the short link itself. */
export const resolveBitlyUrl = async (link: string, allowance: Allowance) =>
  (await followRedirects(link, allowance)).url;
