import { systemLinks } from '@/platform/links/systemLinks';
import { isSafeToOpen } from './isSafeToOpen';
import { t } from './texts';

async function canOpen(url: string) {
  try {
    return await systemLinks.canOpen(url);
  } catch {
    throw new Error(t('failedToOpenLink'));
  }
}

/**
 * Hands an address to the system, and rejects when that fails: the caller decides what to show.
 * An address of an unusual scheme opens only with `isOwn`, which says that the application built it itself.
 */
export async function checkAndOpenURL(url: string, { isOwn = false } = {}) {
  const isSupported = (isOwn || isSafeToOpen(url)) && (await canOpen(url));
  if (!isSupported) throw new Error(`URL not supported: ${url}`);
  await systemLinks.open(url);
}
