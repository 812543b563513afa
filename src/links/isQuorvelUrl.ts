import { originOf } from './originOf';
import { ownOrigins } from './ownOrigins';

/** True when scheme, host and port are exactly those of one of the service's sites. Nothing else is trusted. */
export function isQuorvelUrl(address: string | undefined, { includeAccounts = true } = {}) {
  const origin = originOf(address);
  if (!origin) return false;
  return ownOrigins.sites().includes(origin) || (includeAccounts && ownOrigins.accounts().includes(origin));
}
