import { accounts } from '../accounts';
import { members } from '../members/members';

/**
 * The member behind what a played provider hands out, a text such as "google:camille@example.com". Every member has
 * an account at every provider, under their own address; without an address it is the first account's.
 */
export function memberAtProvider(provider: string, proof = '') {
  if (!proof.startsWith(`${provider}:`)) return undefined;
  const address = proof.slice(provider.length + 1) || accounts.member.email;
  return members.find(({ email }) => email === address);
}
