/** What every event about a tenant's recommendations carries. */
export const RENT = { recommendation_category: 'rent' };
