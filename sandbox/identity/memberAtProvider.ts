import { accounts } from '../accounts';
import { members } from '../members/members';
import { identityOf, memberLinkedTo, plainAddress } from './identities';

/**
 * The account behind what a played provider hands out, a text such as "google:camille@example.com". Without an
 * address it is the first account's.
 */
export const addressAtProvider = (provider: string, proof = '') =>
  proof.startsWith(`${provider}:`)
    ? plainAddress(proof.slice(provider.length + 1) || accounts.member.email)
    : undefined;

/** Every member has an account at every provider, under their own address: a first sign-in there links it. */
export function memberAtProvider(provider: string, proof?: string) {
  const address = addressAtProvider(provider, proof);
  if (!address) return undefined;
  const owner = members.find(({ email }) => email === address);
  if (owner && !memberLinkedTo(provider, address)) identityOf(owner).links[provider] ??= address;
  return memberLinkedTo(provider, address);
}
