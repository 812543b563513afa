import { useLayoutEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { StatusType } from '@/core/StatusType';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { ClassifiedKeys } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { ClassifiedPriceAlertSelectors } from '@/domain/classified/store/details/ClassifiedPriceAlertSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { ClassifiedRentalSubscriptionSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { TenantFeeSlice } from '@/domain/tenancy/store/TenantFeeSlice';
import type { OpenedAd } from '@/navigation/destinations/classifiedDetail';
import { useIsInFront } from '@/ui/focus/useIsInFront';

const { actions } = ClassifiedDetailsSlice;
const { RESOLVED } = StatusType;

/** Opened from its publication or a conversation, the ad first comes as a record that knows its owner by uuid alone. */
const isOwnedBy = ({ vanity, uuid }: Partial<User>, { user, owner }: Partial<Classified> = {}) =>
  user?.vanity ? user.vanity === vanity : !!owner?.uuid && owner.uuid === uuid;

/** Keeps what is held under a slug in the cache, and marks the ad as seen. */
function useUsage(slug: string | undefined) {
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    if (!slug) return;
    dispatch(actions.addClassifiedDetailsUsage({ slug }));
    dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug }));
    return () => void dispatch(actions.clearClassifiedDetails({ slug }));
  }, [dispatch, slug]);
}

/**
 * The ad's two records, and the requests for all that the cache lacks. They go out in layout effects, so that the
 * first frame already shows the card's record, and never a spinner or the failure of an earlier visit.
 */
export function useAdRecords(opened: OpenedAd) {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const proProfileId = useTypedSelector((state) => CurrentUserSelectors.currentUserProProfileUuidList(state)?.[0]);
  const classified = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.item(state, opened.slug));
  const status = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.statusType(state, opened.slug));
  const isGone = useTypedSelector((state) => LegacyClassifiedDetailsSelectors.isGone(state, opened.slug));

  // An old link may know the ad by a former slug: all the rest lies under its own.
  const { slug, uuid } = classified ?? {};
  const newStatus = useTypedSelector((state) => NewClassifiedDetailsSelectors.statusType(state, slug));
  const held = useTypedSelector((state) => NewClassifiedDetailsSelectors.item(state, slug));
  // A heart that was tapped on the card leaves a record of one field.
  const newClassified = held?.uuid ? held : undefined;
  const isMyClassified = !!member && isOwnedBy(member, classified);

  function askForAd() {
    if (!opened.slug) return;
    dispatch(actions.set(opened));
    dispatch(actions.request({ slug: opened.slug }));
  }

  const askAtOpening = useEffectEvent(() => {
    if (newClassified?.uuid && newClassified.tenantFeeApplicable && member?.uuid) {
      const fee = { classifiedId: newClassified.uuid, memberId: member.uuid };
      dispatch(TenantFeeSlice.actions.requestTenantFeeByClassifiedId(fee));
    }
    if (status !== RESOLVED) askForAd();
    // They may have bought the pack since they last saw this ad.
    if (classified?.isTenantPackActive && member?.vanity && !member.isPriorityTenant) {
      dispatch(UserProfileSlice.actions.requestUserProfile({ vanity: member.vanity }));
    }
  });

  function askForRest(keys: ClassifiedKeys) {
    const state = storeAccess.getState();
    const isOwnRental = isMyClassified && classified?.category === CategoryEnum.VACATIONS_RENTALS;
    if (newStatus !== RESOLVED) dispatch(actions.requestNewClassified(keys));
    if (isOwnRental && ClassifiedRentalSubscriptionSelectors.statusType(state, keys.slug) !== RESOLVED) {
      dispatch(actions.classifiedRentalSubscriptionRequest(keys));
    }
    if (ClassifiedPriceAlertSelectors.statusType(state, keys.slug) !== RESOLVED) {
      dispatch(actions.classifiedPriceAlertRequestList(keys));
    }
  }
  const askOnceKnown = useEffectEvent(askForRest);

  const classifiedId = opened.uuid ?? uuid;
  const ownerId = opened.user?.uuid ?? classified?.user?.uuid;

  useUsage(opened.slug);
  useUsage(slug === opened.slug ? undefined : slug);
  useLayoutEffect(() => {
    if (proProfileId) dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }));
  }, [dispatch, proProfileId]);
  useLayoutEffect(() => {
    if (classifiedId && ownerId) dispatch(actions.requestClassifiedConversation({ classifiedId, ownerId }));
  }, [dispatch, classifiedId, ownerId]);
  useLayoutEffect(() => askAtOpening(), []);
  useLayoutEffect(() => {
    if (slug && uuid) askOnceKnown({ slug, uuid });
  }, [slug, uuid]);

  // An edition drops the ad from the cache at each save, and the last may end after the member is back here.
  const isDropped = useIsInFront() && !status;
  const askAgain = useEffectEvent(() => {
    if (!LegacyClassifiedDetailsSelectors.statusType(storeAccess.getState(), opened.slug)) askForAd();
  });
  useLayoutEffect(() => {
    if (isDropped) askAgain();
  }, [isDropped]);

  /** The older record too: it alone tells whether the ad has gone meanwhile. */
  function retry() {
    if (opened.slug) dispatch(actions.request({ slug: opened.slug }));
    if (slug && uuid) askForRest({ slug, uuid });
  }

  const ad = useMemo(
    () => ({ classified, newClassified, isMyClassified }),
    [classified, newClassified, isMyClassified],
  );
  return { ad, status, newStatus, isGone, retry };
}
