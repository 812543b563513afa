import type { User } from '@/core/member/User';

// Pick lists show the values of each enumeration in the order in which they stand here.

export const TENANT_TYPE = { TENANT: 'tenant', GUARANTOR: 'guarantor' } as const;
export type TENANT_TYPE = (typeof TENANT_TYPE)[keyof typeof TENANT_TYPE];

export const GUARANTOR_RELATION = {
  PARENT: 'parent',
  SIBLING: 'sibling',
  FRIEND: 'friend',
  /** The public rent guarantee: an organisation, not a person. */
  VISALE_GUARANTEE: 'visale_guarantee',
} as const;
export type GUARANTOR_RELATION = (typeof GUARANTOR_RELATION)[keyof typeof GUARANTOR_RELATION];

/** Professional situations. A person has one at most. */
export const TENANT_REVENUE_TYPE = {
  PERMANENT_CONTRACT: 'permanent_contract',
  PERMANENT_CONTRACT_TRIAL_PERIOD: 'permanent_contract_trial_period',
  FIXED_TERM_CONTRACT: 'fixed_term_contract',
  TEMPORARY_WORKER: 'temporary_worker',
  FREELANCE: 'freelance',
  CIVIL_SERVANT: 'civil_servant',
  NON_EMPLOYED: 'non_employed',
  JOB_SEEKER: 'job_seeker',
  RETIRED: 'retired',
  STUDENT: 'student',
  WORK_STUDY: 'work_study',
  INTERN: 'intern',
} as const;
export type TENANT_REVENUE_TYPE = (typeof TENANT_REVENUE_TYPE)[keyof typeof TENANT_REVENUE_TYPE];

export const OTHER_TENANT_REVENUE_TYPE = {
  ANNUITIES: 'annuities',
  SOCIAL_AID: 'social_aid',
  PENSION: 'pension',
  SCHOLARSHIP: 'scholarship',
} as const;
export type OTHER_TENANT_REVENUE_TYPE = (typeof OTHER_TENANT_REVENUE_TYPE)[keyof typeof OTHER_TENANT_REVENUE_TYPE];

export interface TenantRevenue {
  type: TENANT_REVENUE_TYPE | OTHER_TENANT_REVENUE_TYPE;
  /** Net per month, in whole euros. */
  amount: number;
}

/** A tenant or a guarantor, the same on the wire and in the store. */
export interface TenantPerson {
  /** Absent until the service has created the person. */
  personId?: string;
  personType: TENANT_TYPE;
  /** Absent for someone who was entered by hand. */
  memberId?: string;
  firstName: string;
  lastName: string;
  email?: string;
  /** One text, as typed. */
  phoneNumber?: string;
  pictureUrl?: string;
  /** Of a guarantor. */
  relationship?: GUARANTOR_RELATION;
  revenues: TenantRevenue[];
}

export const userToPerson = (user: Partial<User>): TenantPerson => ({
  lastName: user.lastName ?? '',
  firstName: user.firstName ?? '',
  email: user.email,
  pictureUrl: user.picture,
  memberId: user.uuid,
  personType: TENANT_TYPE.TENANT,
  revenues: [],
});
