import { useLayoutEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { FRESH_MS } from '@/core/FRESH_MS';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isOwnedBy } from '@/domain/classified/model/records/isOwnedBy';
import type { ClassifiedKeys } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ClassifiedPriceAlertSelectors } from '@/domain/classified/store/details/ClassifiedPriceAlertSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { ClassifiedRentalSubscriptionSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import type { OpenedAd } from '@/navigation/destinations/classifiedDetail';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';

const { actions } = ClassifiedDetailsSlice;
const { PENDING, REJECTED, RESOLVED } = StatusType;

const needsRequest = (status?: StatusType) => status !== RESOLVED && status !== PENDING;

/** Keeps what is held under a slug in the cache, and marks the ad as seen. */
function useKeepCached(slug: string | undefined) {
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    if (!slug) return;
    dispatch(actions.addClassifiedDetailsUsage({ slug }));
    dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug }));
    return () => void dispatch(actions.clearClassifiedDetails({ slug }));
  }, [dispatch, slug]);
}

/**
 * The ad's two records, and the requests for all that the cache lacks or has held for long. They go out in layout
 * effects, so that the first frame already shows the card's record, and never a spinner or the failure of an earlier
 * visit. Once a record has come, it stays through a reload and its failure, unless the service says that it is gone.
 */
export function useAdRecords(openedAd: OpenedAd) {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const proProfileId = useTypedSelector((state) => CurrentUserSelectors.currentUserProProfileUuidList(state)?.[0]);
  const classified = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, openedAd.slug));
  const requestStatus = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.statusType(state, openedAd.slug));
  const loadedAt = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.loadedAt(state, openedAd.slug));
  const isClassifiedGone = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.isGone(state, openedAd.slug));
  const isInFront = useIsInFront();

  // An old link may know the ad by a former slug: all the rest lies under its own.
  const { slug, uuid } = classified ?? {};
  const newStatus = useTypedSelector((state) => NewClassifiedDetailsSelectors.statusType(state, slug));
  const isNewClassifiedGone = useTypedSelector((state) => NewClassifiedDetailsSelectors.isGone(state, slug));
  const storedRecord = useTypedSelector((state) => NewClassifiedDetailsSelectors.item(state, slug));
  // A heart that was tapped on the card leaves a record of one field.
  const newClassified = storedRecord?.uuid ? storedRecord : undefined;
  const isMyClassified = !!member && isOwnedBy(member, classified);

  function askForAd(card = openedAd) {
    if (!openedAd.slug) return;
    dispatch(actions.set(card));
    dispatch(actions.request({ slug: openedAd.slug }));
  }

  const askAtOpening = useEffectEvent(() => {
    if (newClassified?.uuid && newClassified.tenantFeeApplicable && member?.uuid) {
      const fee = { classifiedId: newClassified.uuid, memberId: member.uuid };
      dispatch(TenantFeeSlice.actions.requestTenantFeeByClassifiedId(fee));
    }
    if (!loadedAt) askForAd();
  });

  function askForMissingRecords(keys: ClassifiedKeys) {
    const state = storeAccess.getState();
    const isOwnRental = isMyClassified && classified?.category === CategoryEnum.VACATIONS_RENTALS;
    if (needsRequest(NewClassifiedDetailsSelectors.statusType(state, keys.slug))) {
      dispatch(actions.requestNewClassified(keys));
    }
    if (isOwnRental && needsRequest(ClassifiedRentalSubscriptionSelectors.statusType(state, keys.slug))) {
      dispatch(actions.classifiedRentalSubscriptionRequest(keys));
    }
    if (needsRequest(ClassifiedPriceAlertSelectors.statusType(state, keys.slug))) {
      dispatch(actions.classifiedPriceAlertRequestList(keys));
    }
  }
  const askOnceIdentified = useEffectEvent(askForMissingRecords);

  /** Both, since each tells what the other doesn't: whether the ad has gone, whether it has been paid for. */
  function readAgain() {
    if (openedAd.slug) dispatch(actions.request({ slug: openedAd.slug }));
    if (!slug || !uuid) return;
    dispatch(actions.requestNewClassified({ slug, uuid }));
    askForMissingRecords({ slug, uuid });
  }
  const refreshIfOld = useEffectEvent(() => {
    // Their author may have paid for it, or changed it, on the site.
    if (loadedAt && (isMyClassified || Date.now() - loadedAt > FRESH_MS)) readAgain();
  });

  const classifiedId = openedAd.uuid ?? uuid;
  const ownerId = openedAd.user?.uuid ?? classified?.user?.uuid;

  useKeepCached(openedAd.slug);
  useKeepCached(slug === openedAd.slug ? undefined : slug);
  useLayoutEffect(() => {
    if (proProfileId) dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }));
  }, [dispatch, proProfileId]);
  useLayoutEffect(() => {
    // At each return too: a first message may have been sent from here, on the site's own page.
    if (isInFront && classifiedId && ownerId)
      dispatch(actions.requestClassifiedConversation({ classifiedId, ownerId }));
  }, [dispatch, isInFront, classifiedId, ownerId]);
  useLayoutEffect(() => askAtOpening(), []);
  useLayoutEffect(() => {
    if (slug && uuid) askOnceIdentified({ slug, uuid });
  }, [slug, uuid]);
  useLayoutEffect(() => {
    if (isInFront) refreshIfOld();
  }, [isInFront]);
  useSubscriptionWhileFocus(onLongAbsence, readAgain);

  // An edition drops the ad from the cache at each save, and the last may end after the member is back here.
  const isDropped = isInFront && !requestStatus;
  const askAgain = useEffectEvent(() => {
    if (LegacyClassifiedDetailsSelectors.statusType(storeAccess.getState(), openedAd.slug)) return;
    // The card would show the title and the price from before the edition.
    askForAd({ ...openedAd, title: undefined, price: undefined });
  });
  useLayoutEffect(() => {
    if (isDropped) askAgain();
  }, [isDropped]);

  const ad = useMemo(
    () => ({ classified, newClassified, isMyClassified }),
    [classified, newClassified, isMyClassified],
  );
  return {
    ad,
    status: loadedAt ? RESOLVED : requestStatus,
    newStatus,
    // The older record of an ad that isn't online may be withheld from its own author.
    isGone: isMyClassified ? !!isNewClassifiedGone && newStatus === REJECTED : !!isClassifiedGone,
    readAgain,
  };
}
