import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { AwaitedFavoritesSelectors } from '@/domain/classified-cards/store/AwaitedFavoritesSlice';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { haptics } from '@/platform/input/haptics';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

const { requestAddFavorite, requestRemoveFavorite } = FavoriteClassifiedsSlice.actions;

/** The ad's heart and its toggle. It turns at the press, and back if the service refuses. */
export function useFavorite() {
  const dispatch = useDispatch();
  const { slug = '', uuid, isStarred: wasStarred = false } = useClassifiedContext().classified ?? {};
  const isStarred = useTypedSelector((state) => AwaitedFavoritesSelectors.isStarred(state, slug)) ?? wasStarred;

  const toggle = useCallback(() => {
    if (!slug || !uuid) return;
    haptics.trigger(isStarred ? 'impactLight' : 'notificationSuccess');
    if (!isStarred) trackQvlEvent('ad - added to favorites');
    dispatch((isStarred ? requestRemoveFavorite : requestAddFavorite)({ slug, uuid }));
  }, [dispatch, isStarred, slug, uuid]);

  return [isStarred, toggle] as const;
}
