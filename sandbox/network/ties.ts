import { idOf } from '@sandbox/kit/idOf';
import { seeded } from '@sandbox/kit/seeded';
import type { Member } from '@sandbox/members/Member';

/** One direction between two members. Whether the sponsorship stands is told by the sponsee's `sponsorUuids` alone. */
export interface Tie {
  sponsorUuid: string;
  sponseeUuid: string;
  /** How the sponsor knows the sponsee. */
  relationship?: string;
  /** Since when the sponsor's answer is awaited: they were asked, or can sponsor in return. */
  awaitedSince?: number;
  isRequested?: boolean;
  motivation?: string;
  isRefused?: boolean;
}

export const ties = seeded<Tie[]>(() => []);

export const findTie = (sponsor: Member, sponsee: Member) =>
  ties.find(({ sponsorUuid, sponseeUuid }) => sponsorUuid === sponsor.uuid && sponseeUuid === sponsee.uuid);

export function changeTie(sponsor: Member, sponsee: Member, changes: Partial<Tie>) {
  const tie = findTie(sponsor, sponsee);
  if (tie) Object.assign(tie, changes);
  else ties.push({ sponsorUuid: sponsor.uuid, sponseeUuid: sponsee.uuid, ...changes });
}

export function statusOf(sponsor: Member, sponsee: Member) {
  if (sponsee.sponsorUuids.includes(sponsor.uuid)) return 'ACCEPTED';
  const tie = findTie(sponsor, sponsee);
  if (tie?.isRefused) return 'REFUSED';
  return tie?.awaitedSince ? 'PENDING' : 'OTHER';
}

const RELATIONSHIPS = [
  'Amis d’enfance',
  'Anciens collègues',
  'Voisins',
  'Amis de longue date',
  'Même promotion',
  'Cousins',
  'Parents d’élèves',
  'Amis de la famille',
];

/** What the sponsor wrote of the sponsee. Every seeded sponsorship has such a text, always the same. */
export function relationshipOf(sponsor: Member, sponsee: Member) {
  if (statusOf(sponsor, sponsee) !== 'ACCEPTED') return undefined;
  const pair = [sponsor.uuid, sponsee.uuid].sort().join();
  return findTie(sponsor, sponsee)?.relationship ?? RELATIONSHIPS[idOf(pair) % RELATIONSHIPS.length];
}
