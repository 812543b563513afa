import type { SharedValue } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { AppsAvailabilitySelectors } from '@/domain/promotions/store/AppsAvailabilitySlice';
import { translate } from '@/i18n/translate';
import { useLanguage } from '@/i18n/useLanguage';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { getQvlRouteForLanguage } from '@/links/routes/getQvlRouteForLanguage';
import { haptics } from '@/platform/input/haptics';
import { IconExport, IconHeart } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { ShareModal } from '@/ui/share/ShareModal';
import { useModal } from '@/ui/sheet/useModal';
import { ActionsContainer, ClassifiedHeaderBase, HeaderAction } from '../ad/ClassifiedHeaderBase';
import { RENTAL_TRACKING } from '../ad/RENTAL_TRACKING';
import { headerT } from './texts';
import { useOpenedCard, useRental } from './useRental';

const { requestAddFavorite, requestRemoveFavorite } = FavoriteClassifiedsSlice.actions;

export function TenantHeader({ animatedValue }: { animatedValue: SharedValue<number> }) {
  const { uuid, rental } = useRental();
  const card = useOpenedCard();
  const apps = useTypedSelector(AppsAvailabilitySelectors.items);
  const language = useLanguage();
  const share = useModal();
  const url =
    rental?.url ||
    buildQvlURL(
      getQvlRouteForLanguage('next__ui__vacation-rental__classifiedUuid', language, { classifiedUuid: uuid }),
    );

  return (
    <>
      <ClassifiedHeaderBase
        animatedValue={animatedValue}
        // White controls need a photo under them.
        hasLightBackground={!rental && !card?.coverPhoto}
        isAlwaysVisible={!!rental && !rental.coverPhoto && !rental.photos.length}
        rightHeader={(color) => (
          <ActionsContainer>
            <FavoriteButton color={color} />
            <HeaderAction aria-label={headerT('share')} label={TOUCH.SHARE} onPress={share.open}>
              <IconExport size={METRICS.GRID_24} color={color} />
            </HeaderAction>
          </ActionsContainer>
        )}
      />
      <ShareModal
        isVisible={share.isVisible}
        setVisibility={(isVisible) => isVisible || share.handleClose()}
        classified={{ priceCurrency: 'EUR', title: rental?.title, url }}
        appsAvailabilityItems={apps}
      />
    </>
  );
}

/** The cache turns it at the request, and back if the service refuses. */
function FavoriteButton({ color }: { color: string }) {
  const dispatch = useDispatch();
  const { uuid, rental } = useRental();
  const isFavorite = !!rental?.isFavorite;

  function toggle() {
    if (!rental) return;
    haptics.trigger(isFavorite ? 'impactLight' : 'notificationSuccess');
    if (!isFavorite) trackQvlEvent('ad - added to favorites', RENTAL_TRACKING);
    dispatch((isFavorite ? requestRemoveFavorite : requestAddFavorite)({ slug: rental.slug, uuid }));
  }

  return (
    <HeaderAction
      label={TOUCH.ADD_TO_FAVORITE}
      aria-label={translate('componentsSvgs:favorites')}
      aria-pressed={isFavorite}
      accessibilityState={{ selected: isFavorite }}
      onPress={toggle}
    >
      <IconHeart
        size={METRICS.GRID_24}
        color={isFavorite ? COLORS.ERROR : color}
        backgroundColor={isFavorite ? COLORS.ERROR : COLORS.TRANSPARENT}
      />
    </HeaderAction>
  );
}
