import { seeded } from '@sandbox/kit/seeded';
import { memberUuid } from '@sandbox/members/members';

export interface Allowance {
  /** How many property ads the subscription keeps online. Absent without a subscription. */
  propertyQuota?: number | null;
  /** Paid for, and not yet published. */
  jobAds?: number;
}

/** What professionals may publish without paying, by their uuid. */
export const allowances = seeded(
  () =>
    new Map<string, Allowance>([
      [memberUuid('professional'), { propertyQuota: 200, jobAds: 2 }],
      [memberUuid('proCustomPlan'), { propertyQuota: 1 }],
    ]),
);
