/*
 * Runs the side effects of a visit to a rental's page, and returns nothing: the sections read the
 * results from the store. It requests the rental when the stored one is missing or old, then the
 * host's profile once a record names the host. The slug, when known, marks the ad as in use and as
 * viewed, and the use is cleared on leaving. The click is tracked only with a fully loaded record.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { FRESH_MS } from '@/core/FRESH_MS';
import { StatusType } from '@/core/StatusType';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedsSelectors, ClassifiedsSlice } from '@/domain/bookings/store/rlx/ClassifiedsSlice';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { ProfileInfoSlice } from '@/domain/members/store/ProfileInfoSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { RENTAL_TRACKING } from '../ad/RENTAL_TRACKING';
import { useOwner, useRental } from './useRental';

const { PENDING, RESOLVED } = StatusType;

/** Its price may have changed, or the ad be gone. */
function isOutdated(uuid: string) {
  // A rental without a load time counts as loaded at 0, the epoch, and so comes out as outdated.
  const loadedAt = ClassifiedsSelectors.selectLoadedAtById(storeAccess.getState(), uuid) ?? 0;
  return Date.now() - loadedAt > FRESH_MS;
}

/** Asks for what the cache lacks of the rental and its host, and counts the ad as seen. */
export function useRentalVisit() {
  const dispatch = useDispatch();
  const { uuid, rental, status } = useRental();
  const { owner, profileStatus } = useOwner();
  const isInFront = useIsInFront();

  // In a layout effect, so that the first frame never shows the failure of an earlier visit.
  const isOpening = useRef(true);
  // On opening, anything but a resolved and fresh rental is requested, a former failure included.
  // Later runs ask only when the status has vanished and the screen is in front. A failure during
  // the visit leaves a status, so it isn't requested again in a loop.
  useLayoutEffect(() => {
    // Another screen may lay a poorer record over ours, which takes its status away.
    const shouldLoad = isOpening.current ? status !== RESOLVED || isOutdated(uuid) : isInFront && !status;
    // Cleared on the first run whether or not it loads, so that a change of status, such as to
    // pending, is judged by the second test.
    isOpening.current = false;
    if (shouldLoad) dispatch(ClassifiedsSlice.actions.getClassified(uuid));
  }, [dispatch, uuid, status, isInFront]);
  // This reload checks neither status nor age, unlike the effect above.
  useSubscriptionWhileFocus(onLongAbsence, () => dispatch(ClassifiedsSlice.actions.getClassified(uuid)));

  const ownerId = owner?.id;
  // Skips a profile that is on its way or already there; any other status, or none, leads to a
  // request.
  const loadOwnerProfile = useEffectEvent((id: string) => {
    if (profileStatus !== PENDING && profileStatus !== RESOLVED)
      dispatch(ProfileInfoSlice.actions.requestProfileInfo({ id }));
  });
  // Depends on the host's id alone, so a profile request that fails doesn't set off another by
  // changing the status.
  useEffect(() => {
    if (ownerId) loadOwnerProfile(ownerId);
  }, [ownerId]);

  const slug = rental?.slug;
  // Keyed on the slug and not on the record, so a reload that brings the same slug doesn't count
  // the view twice. When the slug changes, React clears the former one before adding the next.
  useEffect(() => {
    if (!slug) return;
    dispatch(ClassifiedDetailsSlice.actions.addClassifiedDetailsUsage({ slug }));
    dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug }));
    // `void` drops what `dispatch` returns, since an effect's cleanup should return nothing.
    return () => void dispatch(ClassifiedDetailsSlice.actions.clearClassifiedDetails({ slug }));
  }, [dispatch, slug]);

  const searchId = useTypedSelector(SearchClassifiedsSelectors.searchId);
  const trackingParams = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'trackingParams');
  // Optional keys are spread in only when they apply, so they are absent rather than empty. The
  // navigation's parameters come last and win over any key of the same name.
  const properties = rental && {
    ...RENTAL_TRACKING,
    ad_id: -1,
    ad_uuid: rental.id,
    ad_city: rental.location.city,
    ad_zip: rental.location.zip,
    ad_booking_option: rental.hasOnlinePayment,
    ...(rental.labels.includes('special offer') && { discount_type: 'special_offer' }),
    is_owner: false,
    ...(!!searchId && { search_id: searchId }),
    ...trackingParams,
  };
  // A poorer record from a list may exist before the load ends, so nothing is handed over until
  // the status is resolved.
  useTrackShown('ad clicked', status === RESOLVED ? properties : undefined);
}
