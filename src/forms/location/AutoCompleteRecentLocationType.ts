/** The context that a picker's search serves. */
export const AutoCompleteRecentLocationType = { SEARCH: 'SEARCH', OTHER: 'OTHER', PRO_EDITION: 'PRO_EDITION' } as const;
export type AutoCompleteRecentLocationType = keyof typeof AutoCompleteRecentLocationType;
