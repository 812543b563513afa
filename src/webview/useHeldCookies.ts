import { useEffect } from 'react';
import { isAndroid } from '@/core/flavour';
import { clearCookies, holdCookies } from '@/platform/web/cookies';

/** A page keeps its session while it is open. Android's requests share its cookies, so there they go with it. */
export function useHeldCookies() {
  useEffect(() => {
    const release = holdCookies();
    return () => {
      // Asked while we still hold them, this is carried out by the last to let go.
      if (isAndroid()) void clearCookies();
      void release();
    };
  }, []);
}
