const TWO_DAYS = 48 * 3600;

/** The seconds that a host has to answer a request. Ads that don't say leave two days. */
export const approvalTimeOf = (ad?: { approvalTime?: number | null }) => ad?.approvalTime || TWO_DAYS;
