import { isVacationRental } from '@/core/isVacationRental';
import { storeAccess } from '@/core/storeAccess';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import type { ClassifiedContextValue } from '@/domain/classified-sections/components/ClassifiedContext';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useLeave } from '@/ui/hooks/useLeave';
import { tenantFeeTracking } from '../tenantFeeTracking';

/** A holiday rental goes to its own screen, as soon as it is known for one. Any other ad is counted as opened. */
export function useRedirectOrTrack({ classified: ad, newClassified, isMyClassified }: ClassifiedContextValue) {
  const trackingParams = useNavigationParam('CLASSIFIED_DETAIL', 'trackingParams');
  const isCalendarDisplayed = useNavigationParam('CLASSIFIED_DETAIL', 'isCalendarDisplayed');
  const leave = useLeave();
  const isRental = isVacationRental(ad);

  useEffectOnce(() => {
    if (!ad || !isRental) return false;
    const rental = { uuid: ad.uuid ?? '', slug: ad.slug ?? '' };
    leave(navigateToRLXClassifiedDetail({ ...rental, trackingParams, isCalendarDisplayed, replaceRoute: true }));
    return true;
  }, [isRental]);

  useEffectOnce(() => {
    if (!ad?.category || isRental) return false;
    trackQvlEvent('ad clicked', {
      ad_category: ad.category,
      ad_id: ad.id ?? -1,
      ad_uuid: ad.uuid,
      ad_type: ad.type,
      ad_advantage: ad.advantage,
      ad_city: ad.city,
      ad_price: ad.price,
      ad_moderation_status: ad.moderationStatus,
      ad_payment_status: ad.paymentStatus,
      ad_publication_status: ad.publicationStatus,
      ad_zip: ad.zip,
      ad_booking_option: ad.isSecureBookingActivated,
      is_owner: isMyClassified,
      exceptional_host: ad.hasSuperHost,
      nb_pictures_displayed: ad.nbPhotosToDisplay,
      nb_pictures_uploaded: ad.nbUploadedPhotos,
      search_id: SearchClassifiedsSelectors.searchId(storeAccess.getState()) ?? undefined,
      ...(ad.reviews && { ad_average_rating: ad.reviews.averageRating }),
      ...tenantFeeTracking(newClassified),
      ...trackingParams,
    });
    return true;
  }, [ad?.category]);
}
