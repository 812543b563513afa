/** An ISO date, counted from now: a seed that uses it is dated from the moment of the reset. */
export const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
