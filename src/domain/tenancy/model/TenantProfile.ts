import type { TenantPerson } from './TenantPerson';

/** Only the service sets it. */
export const TenantProfileStatus = { DRAFT: 'draft', COMPLETED: 'completed' } as const;
export type TenantProfileStatus = (typeof TenantProfileStatus)[keyof typeof TenantProfileStatus];

/** In the order of the pick list. */
export const TENANT_RELATION = {
  MARRIED: 'married',
  ROOMMATES: 'roommates',
  PARTNERS: 'partners',
  CIVIL_PARTNERSHIP: 'civil_partnership',
  OTHER: 'other',
} as const;
export type TENANT_RELATION = (typeof TENANT_RELATION)[keyof typeof TENANT_RELATION];

/** The steps in which a file is filled in, in their order. */
export const TenantFileStep = {
  START: 'start',
  TENANT_LIST: 'tenant_list',
  FINANCIAL_SITUATION: 'financial_situation',
  FINANCIAL_GUARANTEE: 'financial_guarantee',
} as const;
export type TenantFileStep = (typeof TenantFileStep)[keyof typeof TenantFileStep];

interface RecommendationMember {
  id: string;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string;
}

export interface Recommendation {
  id: string;
  content: string;
  /** Present while the tenant hides it. */
  hiddenAt?: string;
  /** Its author. */
  memberFrom?: RecommendationMember;
}

export interface RecommendationRequest {
  id: string;
  requestMessage?: string;
  /** The tenant who asks. */
  memberFrom?: RecommendationMember;
  memberTo?: RecommendationMember;
}

/** A member's tenant file: who would live in the home, who stands surety, and what their network says of them. */
export interface TenantProfile {
  status: TenantProfileStatus;
  /** The member whose file it is. */
  mainTenant?: TenantPerson;
  otherTenants?: TenantPerson[];
  guarantors?: TenantPerson[];
  tenantRelationship?: TENANT_RELATION;
  recommendations?: Recommendation[];
  recommendationRequests?: RecommendationRequest[];
}

/** Some members have no last name. */
type PersonResponse = Omit<TenantPerson, 'firstName' | 'lastName'> &
  Partial<Record<'firstName' | 'lastName', string | null>>;

export interface TenantProfileResponse extends Omit<
  TenantProfile,
  'tenantRelationship' | 'mainTenant' | 'otherTenants' | 'guarantors'
> {
  mainTenant?: PersonResponse;
  otherTenants?: PersonResponse[];
  guarantors?: PersonResponse[];
  tenantRelationship?: TENANT_RELATION | null;
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    TenantProfile: TenantProfile;
    TenantFileStep: TenantFileStep;
  }
}

const toPerson = (person: PersonResponse): TenantPerson => ({
  ...person,
  firstName: person.firstName ?? '',
  lastName: person.lastName ?? '',
});

export function normalizeTenantProfile(answer: TenantProfileResponse): TenantProfile {
  const { tenantRelationship, mainTenant, otherTenants, guarantors, recommendations, ...file } = answer;
  return {
    ...file,
    ...(recommendations && { recommendations }),
    ...(mainTenant && { mainTenant: toPerson(mainTenant) }),
    ...(otherTenants && { otherTenants: otherTenants.map(toPerson) }),
    ...(guarantors && { guarantors: guarantors.map(toPerson) }),
    ...(tenantRelationship && { tenantRelationship }),
  };
}

/** The main tenant, then the others. */
export const tenantsOf = ({ mainTenant, otherTenants = [] }: Partial<TenantProfile> = {}) =>
  mainTenant ? [mainTenant, ...otherTenants] : otherTenants;
