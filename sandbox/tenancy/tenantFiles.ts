/*
 * Keeps the sandbox's tenant files and recommendations in two seeded arrays, and holds the
 * functions that build a file, find one and work out ids. The ids are made from a fixed phrase and
 * member uuids, so nothing else has to be stored to work them out again. newTenantFile only builds
 * the object: a caller such as deliverPackFile has to push it into tenantFiles before a lookup can
 * find it.
 */
import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Member } from '../members/Member';
import { refusal } from './refusal';

export interface Person {
  personId: string;
  personType: 'tenant' | 'guarantor';
  memberId?: string;
  firstName: string;
  lastName: string;
  email?: string;
  phoneNumber?: string;
  pictureUrl?: string;
  relationship?: string;
  /**
   * toTenantProfile compares `type` with SITUATIONS to decide whether a tenant is complete; it
   * doesn't look at `amount`.
   */
  revenues: { type: string; amount: number }[];
}

export interface TenantFile {
  memberUuid: string;
  shareToken: string;
  tenantRelationship: string | null;
  /** The main tenant is the first. */
  persons: Person[];
}

/** A request and, once it has a `content`, the recommendation that answers it: they share their id. */
export interface Recommendation {
  id: string;
  tenantUuid: string;
  authorUuid: string;
  requestMessage: string;
  /**
   * Tested for truth in toTenantProfile, so an empty string counts as no answer yet.
   */
  content?: string;
  hiddenAt?: string;
}

// prettier-ignore
export const SITUATIONS = [
  'permanent_contract', 'permanent_contract_trial_period', 'fixed_term_contract', 'temporary_worker', 'freelance',
  'civil_servant', 'non_employed', 'job_seeker', 'retired', 'student', 'work_study', 'intern',
];

export const tenantFiles = seeded<TenantFile[]>(() => []);
export const recommendations = seeded<Recommendation[]>(() => []);

export const shareTokenOf = (memberUuid: string) => uuidOf(`share token ${memberUuid}`);

/**
 * The tenant comes first in the text, so A asking B and B asking A are two recommendations. A
 * second request from A to B has the same text as the first.
 */
export const recommendationIdOf = (tenantUuid: string, authorUuid: string) =>
  uuidOf(`recommendation ${tenantUuid} ${authorUuid}`);

/** A file in which the member is the only person. */
export const newTenantFile = (member: Member, revenues: Person['revenues'] = []): TenantFile => ({
  memberUuid: member.uuid,
  shareToken: shareTokenOf(member.uuid),
  tenantRelationship: null,
  persons: [
    {
      personId: uuidOf(`main tenant ${member.uuid}`),
      personType: 'tenant',
      memberId: member.uuid,
      firstName: member.firstName,
      lastName: member.lastName,
      email: member.email,
      phoneNumber: member.cellphone,
      pictureUrl: member.picture,
      revenues,
    },
  ],
});

export const findTenantFile = (memberUuid: string) => tenantFiles.find((file) => file.memberUuid === memberUuid);

/**
 * Throws where findTenantFile returns undefined, so a caller can use the result without a check.
 */
export function tenantFileOf({ uuid }: Member) {
  const file = findTenantFile(uuid);
  if (!file) throw refusal(404, 'Vous n’avez pas encore de Dossier Locataire.');
  return file;
}
