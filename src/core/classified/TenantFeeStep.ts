/** The steps of the funnel in which a tenant pays a rental's fee, in their order. */
export const TenantFeeStep = { START: 'start', YOUR_HOME: 'yourHome', PAYMENT: 'payment', SUCCESS: 'success' } as const;
export type TenantFeeStep = (typeof TenantFeeStep)[keyof typeof TenantFeeStep];
