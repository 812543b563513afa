import type { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import type { TenantFeeStep } from '@/core/classified/TenantFeeStep';

export const TenantFeePayableBy = { LANDLORD: 'landlord', TENANT: 'tenant', SHARED: 'shared' } as const;
export type TenantFeePayableBy = (typeof TenantFeePayableBy)[keyof typeof TenantFeePayableBy];

/** The service charge of a long-term rental. Its amounts stay in hundredths: divide only to show them. */
export interface TenantFee {
  /** What there is to pay. */
  total100: number;
  /** Before the member's priority tenant pack is deducted. */
  subtotal100: number;
  /** Zero or absent for a member without the pack. */
  tenantPackPrice100?: number;
  /** Per month. */
  classifiedRentPrice100: number;
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    TenantFeeStep: TenantFeeStep;
    ClassifiedUnpublishedReason: ClassifiedUnpublishedReason;
  }
}
