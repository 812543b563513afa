import { v4 as uuid } from 'uuid';
import { ReduxActionObserverService } from '@/core/actionObserver/ReduxActionObserverService';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';

const MAX_HOPS = 10;
const MAX_MILLISECONDS = 10_000;

/** What one link may still cost, over all its redirects, trackers and sign-in pages: start-up waits for it. */
export interface Allowance {
  hopsLeft: number;
  signal: AbortSignal;
  /** The member has left: no route's handler may act on their link any more. */
  isVoid?: boolean;
}

/** A logout ends the resolution at once, with nothing: the link must not open for the next member. */
export async function withAllowance<Result>(resolve: (allowance: Allowance) => Promise<Result>) {
  const requests = new AbortController();
  const timer = setTimeout(() => requests.abort(), MAX_MILLISECONDS);
  const allowance: Allowance = { hopsLeft: MAX_HOPS, signal: requests.signal };
  let watch: { remove(): void } | undefined;
  const logout = new Promise<undefined>((end) => {
    watch = ReduxActionObserverService.subscribe(uuid(), CurrentUserSlice.actions.logoutSuccess, () => {
      allowance.isVoid = true;
      end(undefined);
    });
  });
  try {
    return await Promise.race([resolve(allowance), logout]);
  } finally {
    watch?.remove();
    clearTimeout(timer);
    // Only headers were needed: a page, or a large file, may still be arriving.
    requests.abort();
  }
}
