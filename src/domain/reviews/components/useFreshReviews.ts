import { useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { FRESH_MS } from '@/core/FRESH_MS';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import type { ReviewList } from '../store/ReviewsSlice';

/**
 * Others write reviews, publish and answer them: a list that was read a while ago is read again when its page opens or
 * comes back to the front. What is held stays on show meanwhile.
 */
export function useFreshReviews(select: (state: RootState) => ReviewList | undefined, load: () => void) {
  const isInFront = useIsInFront();
  // A link may open the page that is in front already.
  const { params } = useRoute();
  const refresh = useEffectEvent(() => {
    const { status, loadedAt } = select(storeAccess.getState()) ?? {};
    if (loadedAt !== undefined && status !== 'PENDING' && Date.now() - loadedAt >= FRESH_MS) load();
  });
  useLayoutEffect(() => {
    if (isInFront) refresh();
  }, [isInFront, params]);
}
