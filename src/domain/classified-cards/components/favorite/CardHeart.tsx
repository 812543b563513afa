/*
 * Draws the heart of one ad and sends its changes to the store. What it shows comes from the
 * awaited favorites first and from the ad's record after that, with no state in the component. A
 * press therefore dispatches a request, and the heart follows the store, even when a list hands
 * the same component another ad.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { SavedClassifiedSlice } from '@/domain/classified/store/lists/SavedClassifiedSlice';
import { translate } from '@/i18n/translate';
import { haptics } from '@/platform/input/haptics';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { AwaitedFavoritesSelectors } from '../../store/AwaitedFavoritesSlice';
import { FavoriteButton } from './FavoriteButton';

const RIPPLE = { borderless: true, radius: 24 };

interface Props {
  classified: Pick<Classified, 'slug' | 'uuid' | 'isStarred'>;
  style?: StyleProp<ViewStyle>;
}

/** The heart on an ad's picture. It turns at the press, and back if the service refuses. */
export function CardHeart({ classified: { slug, uuid, isStarred = false }, style }: Props) {
  const dispatch = useDispatch();
  // An awaited false must win over a starred record, or a heart just turned off would stay lit;
  // hence ?? and not ||. Only null or undefined falls back to the record.
  const isFavorite = useTypedSelector((state) => AwaitedFavoritesSelectors.isStarred(state, slug)) ?? isStarred;

  function toggle() {
    // Both keys go into the request, so without either a press changes nothing.
    if (!slug || !uuid) return;
    if (isFavorite) {
      haptics.trigger('impactLight');
      dispatch(FavoriteClassifiedsSlice.actions.requestRemoveFavorite({ slug, uuid }));
      // The saved list drops the ad at once, without waiting for the answer.
      dispatch(SavedClassifiedSlice.actions.remove({ slug }));
    } else {
      haptics.trigger('notificationSuccess');
      // Sent for adding only; removing has no such event.
      trackQvlEvent('ad - added to favorites');
      dispatch(FavoriteClassifiedsSlice.actions.requestAddFavorite({ slug, uuid }));
    }
  }

  // The button inside is not accessible by itself, so the name and the selected state are given
  // here.
  return (
    <TrackedPressable
      // Analytics count a press under the state that it leaves, as on the ad's own page.
      label={isFavorite ? TOUCH.ADD_TO_FAVORITE : TOUCH.REMOVE_FROM_FAVORITE}
      aria-label={translate('componentsSvgs:favorites')}
      aria-pressed={isFavorite}
      accessibilityState={{ selected: isFavorite }}
      android_ripple={RIPPLE}
      backgroundRippleColor={COLORS.WHITE}
      activeOpacity={0.7}
      hitSlop={METRICS.SPACING_12}
      onPress={toggle}
      style={style}
    >
      <FavoriteButton
        isSelected={isFavorite}
        size={METRICS.GRID_24}
        tertiaryColor={COLORS.BLACK}
        isAccessible={false}
        recyclingKey={uuid}
      />
    </TrackedPressable>
  );
}
