export const StripeAccountStatus = {
  ENABLED: 'enabled',
  NONE: 'none',
  PENDING: 'pending',
  UNCOMPLETED: 'uncompleted',
} as const;
export type StripeAccountStatus = (typeof StripeAccountStatus)[keyof typeof StripeAccountStatus];

/** The account through which a host is paid, as the service sends it. What it still lacks is in the readiness. */
export interface StripeAccount {
  status: StripeAccountStatus;
  uuidMember: string;
  requirements: unknown[];
}

export interface AnnualIncome {
  year: string;
  documentUri: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    createStripeAccount: { url?: string };
    getStripeAccount: StripeAccount;
    getAnnualIncomes: AnnualIncome[];
  }
}
