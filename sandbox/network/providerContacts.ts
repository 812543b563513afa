/*
 * Adds a fixed pair of members for each provider to an owner's acquaintances, with the provider's
 * name as their source.
 */
import type { AccountName } from '@sandbox/accounts';
import type { Member } from '@sandbox/members/Member';
import { memberOf } from '@sandbox/members/members';
import { addAcquaintances } from './acquaintances';

/** The members found in everyone's account at each provider. */
const CONTACTS = {
  facebook: ['outsideEuro', 'noPhone'],
  google: ['priorityTenant', 'renewingHost'],
  outlook: ['proLight', 'proNew'],
} satisfies Record<string, AccountName[]>;

/**
 * Importing twice adds nothing, as `addAcquaintances` passes over the owner and members already
 * known.
 */
export const importContactsAt = (provider: keyof typeof CONTACTS, owner: Member) =>
  addAcquaintances(
    owner,
    CONTACTS[provider].map((account) => memberOf(account)),
    provider,
  );
