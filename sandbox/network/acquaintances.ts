import { seeded } from '@sandbox/kit/seeded';
import type { Member } from '@sandbox/members/Member';
import { findMember } from '@sandbox/members/members';

interface Acquaintance {
  ownerUuid: string;
  uuid: string;
  source: string;
  isHidden?: boolean;
}

/** Whom each member probably knows, best first: both kinds of suggestion are drawn from them. */
export const acquaintances = seeded<Acquaintance[]>(() => []);

const heldBy = (owner: Member) => acquaintances.filter(({ ownerUuid }) => ownerUuid === owner.uuid);

/** What an import has found goes first. A hidden member stays hidden. */
export function addAcquaintances(owner: Member, found: Member[], source: string) {
  const known = new Set([owner.uuid, ...heldBy(owner).map(({ uuid }) => uuid)]);
  const added = [...new Set(found)].filter(({ uuid }) => !known.has(uuid));
  acquaintances.unshift(...added.map(({ uuid }) => ({ ownerUuid: owner.uuid, uuid, source })));
}

export function hideAcquaintance(owner: Member, other: Member) {
  addAcquaintances(owner, [other], 'manual');
  for (const one of heldBy(owner)) if (one.uuid === other.uuid) one.isHidden = true;
}

export const acquaintancesOf = (owner: Member) =>
  heldBy(owner).flatMap(({ uuid, source, isHidden }) => {
    const member = findMember(uuid);
    return member && !member.isDeleted && !isHidden ? [{ member, source }] : [];
  });
