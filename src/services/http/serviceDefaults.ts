/** What every client starts from. */
export const serviceDefaults = { timeout: 30_000, headers: { 'Cache-Control': 'no-cache' } };
