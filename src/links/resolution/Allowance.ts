const MAX_HOPS = 10;
const MAX_MILLISECONDS = 10_000;

/** What one link may still cost, over all its redirects, trackers and sign-in pages: start-up waits for it. */
export interface Allowance {
  hopsLeft: number;
  signal: AbortSignal;
}

export async function withAllowance<Result>(resolve: (allowance: Allowance) => Promise<Result>) {
  const requests = new AbortController();
  const timer = setTimeout(() => requests.abort(), MAX_MILLISECONDS);
  try {
    return await resolve({ hopsLeft: MAX_HOPS, signal: requests.signal });
  } finally {
    clearTimeout(timer);
    // Only headers were needed: a page, or a large file, may still be arriving.
    requests.abort();
  }
}
