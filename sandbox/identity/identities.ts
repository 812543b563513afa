import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { accounts } from '../accounts';
import type { Member } from '../members/Member';
import { members, memberUuid } from '../members/members';

export const PROVIDERS = ['google', 'facebook', 'apple'];

/** What the identity server knows of a member beyond their record, which holds the main address and the password. */
interface Identity {
  otherAddresses: { value: string; verified: boolean }[];
  /** By provider, the address of the account there; `false` once unlinked. */
  links: Record<string, string | false | undefined>;
}

const identities = seeded(() => {
  const otherAddresses = [
    { value: 'c.durand@atelier.example.com', verified: true },
    { value: 'camille.durand@famille.example.com', verified: false },
  ];
  return new Map<string, Identity>([
    [memberUuid('member'), { otherAddresses, links: { google: accounts.member.email } }],
  ]);
});

export function identityOf({ uuid }: Member) {
  if (!identities.has(uuid)) identities.set(uuid, { otherAddresses: [], links: {} });
  return identities.get(uuid)!;
}

export const addressesOf = (member: Member) => [
  { value: member.email, verified: member.isEmailVerified },
  ...identityOf(member).otherAddresses,
];

export const plainAddress = (address: unknown) => String(address).trim().toLowerCase();

export const isAddress = (address: unknown) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(plainAddress(address));

export const memberAtAddress = (address: unknown) =>
  members.find((member) => addressesOf(member).some(({ value }) => value === plainAddress(address)));

export const memberLinkedTo = (provider: string, address: string) =>
  members.find((member) => identityOf(member).links[provider] === address);

export const describeIdentity = (member: Member) => ({
  // Not the member's uuid, which the client must take from the metadata.
  id: uuidOf(`identity ${member.uuid}`),
  traits: { emails: addressesOf(member).map(({ value }) => value) },
  verifiable_addresses: addressesOf(member).map((address) => ({ id: uuidOf(address.value), via: 'email', ...address })),
  metadata_public: { uuid: member.uuid },
});
