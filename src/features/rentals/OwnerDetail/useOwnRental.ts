import { useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { ClassifiedKeys } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { useTrackShown } from '@/ui/hooks/useTrackShown';

const { actions } = ClassifiedDetailsSlice;
const { REJECTED, RESOLVED } = StatusType;

/** The ad's current record and its subscription, asked for again at each return to the screen. Counts the ad as seen. */
export function useOwnRental({ uuid, slug }: ClassifiedKeys) {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const status = useTypedSelector((state) => NewClassifiedDetailsSelectors.statusType(state, slug));
  const storedAd = useTypedSelector((state) => NewClassifiedDetailsSelectors.item(state, slug));
  // A heart that was tapped on a card leaves a record of one field.
  const ad = storedAd?.uuid ? storedAd : undefined;

  useLayoutEffect(() => {
    if (!slug) return;
    if (LegacyClassifiedDetailsSelectors.statusType(storeAccess.getState(), slug) !== RESOLVED)
      dispatch(actions.request({ slug }));
    dispatch(actions.addClassifiedDetailsUsage({ slug }));
    dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug }));
    return () => void dispatch(actions.clearClassifiedDetails({ slug }));
  }, [dispatch, slug]);

  function load() {
    if (!uuid || !slug) return;
    dispatch(actions.requestNewClassified({ uuid, slug }));
    dispatch(actions.classifiedRentalSubscriptionRequest({ uuid, slug }));
  }
  const loadInFront = useEffectEvent(() => isInFront && load());
  // In a layout effect, so that the first frame never shows the failure of an earlier visit.
  useLayoutEffect(() => void loadInFront(), [isInFront, uuid, slug]);
  useSubscriptionWhileFocus(onLongAbsence, load);
  // An edition drops the ad from the cache at each save, and the last may end after the host is back here.
  useLayoutEffect(() => {
    if (!NewClassifiedDetailsSelectors.statusType(storeAccess.getState(), slug)) loadInFront();
  }, [status, slug]);

  // The older record words the status: left as it is, it would say of a paid ad that it awaits its payment.
  const refreshOlderRecord = useEffectEvent(() => {
    if (ad && isOlderRecordBehind(slug, ad)) dispatch(actions.request({ slug }));
  });
  useEffect(() => refreshOlderRecord(), [ad?.paymentStatus, ad?.publicationStatus]);

  const searchId = useTypedSelector(SearchClassifiedsSelectors.searchId);
  useTrackShown('ad clicked', ad && { ...adTracking(ad), ...(!!searchId && { search_id: searchId }) });

  function retry() {
    if (LegacyClassifiedDetailsSelectors.statusType(storeAccess.getState(), slug) === REJECTED)
      dispatch(actions.request({ slug }));
    load();
  }
  return { ad, status: uuid && slug ? status : REJECTED, retry };
}

function isOlderRecordBehind(slug: string, { paymentStatus, publicationStatus }: NewClassified) {
  const state = storeAccess.getState();
  const status = LegacyClassifiedDetailsSelectors.statusType(state, slug);
  const record = LegacyClassifiedDetailsSelectors.item(state, slug);
  // Taking the ad offline drops it from the cache.
  if (status !== RESOLVED) return !status;
  return record?.paymentStatus !== paymentStatus || record?.publicationStatus !== publicationStatus;
}

const adTracking = (ad: NewClassified) => ({
  ad_category: ad.category,
  ad_id: -1,
  ad_uuid: ad.uuid,
  ad_type: ad.type,
  ad_advantage: ad.advantage,
  ad_city: ad.city,
  ad_moderation_status: ad.moderationStatus,
  ad_payment_status: ad.paymentStatus,
  ad_publication_status: ad.publicationStatus,
  ad_zip: ad.zip,
  ad_booking_option: ad.isSecureBookingActivated,
  is_owner: true,
  exceptional_host: ad.hasSuperHost,
  nb_pictures_displayed: ad.nbPhotosToDisplay,
  nb_pictures_uploaded: ad.nbUploadedPhotos,
});
