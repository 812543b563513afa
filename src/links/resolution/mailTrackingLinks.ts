import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import { buildSettings } from '@/platform/settings/buildSettings';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { maskedUrl } from '@/tracking/maskSecrets';
import { originOf } from '../originOf';
import type { Allowance } from './Allowance';
import { followRedirects } from './followRedirects';

const asPattern = (host: string) =>
  new RegExp(`^https?://${host.trim().replaceAll('.', '\\.').replaceAll('?', '[a-z]')}$`, 'i');

/** The links in our e-mails lead to a host that counts the click. */
export const isSendinBlueUrl = (link: string) =>
  !!buildSettings.MAIL_TRACKING_HOSTS?.split(',').some((host) => asPattern(host).test(originOf(link) ?? ''));

async function askDestination(link: string, allowance: Allowance) {
  // These hosts may have no certificate for our domain. What they answer is trusted no more than the link was.
  for (const address of new Set([link, link.replace(/^https/i, 'http')])) {
    const { answer } = await followRedirects(address, allowance, { Accept: 'application/json' });
    if (answer) return answer.json();
  }
  throw new Error('No answer');
}

export async function resolveSendinBlueUrl(link: string, allowance: Allowance) {
  try {
    const body = await askDestination(link, allowance);
    return isRecord(body) && typeof body.url === 'string' ? body.url : undefined;
  } catch (failure) {
    logger.warn('Cannot resolve sendingBlueLink.', maskedUrl(link));
    const error = new Error(`Cannot resolve sendingBlueLink. ${(failure as Error).message}`);
    errorReporting.captureException(Object.assign(error, { name: 'SendinBlueResolveError' }));
    return undefined;
  }
}
