/*
 * Takes a profile offline or back online and reports a refusal to the form. The link opens one of
 * two sheets, the sheet's button calls `changeStatus`, and the request goes through the store. The
 * new status comes back in `proProfile`, where going offline opens the reactivation sheet. A
 * rejected change reaches the caller through `handlers.failure`.
 */
import { useId, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Problem } from '@/core/ApiResponse';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProProfileActiveModal, ProProfileDeletedModal } from '@/domain/pros/components/statusSheets';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToUserSettingsAction } from '@/navigation/destinations/application';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useUpdate } from '@/ui/hooks/useUpdate';

/** Taking a profile offline and back online: the two sheets, and the link that opens the right one. */
export function useStatusChange(
  proProfile: ProProfile | undefined,
  handlers: { start(): void; failure(problem?: Problem): void },
) {
  const dispatch = useDispatch();
  const { id, status } = proProfile ?? {};
  const requestStatus = useTypedSelector((state) => profileProSelectors.proProfileStatusPostStatus(state, id));
  // Sent with each request and used again to look up the last change, so that the outcome read
  // here is tied to this form as well as to the profile.
  const formId = useId();
  const lastChange = useTypedSelector((state) => profileProSelectors.statusChangeOf(state, formId, id));
  const isOffline = status === 'unpublished';
  const isWaiting = requestStatus === 'PENDING';
  const isDeactivationAsked = !!useNavigationParam('PRO_PROFILE_EDITION', 'shouldOpenDeactivateModal');
  // A profile that is offline already has its own sheet, under which this one would wait.
  const [isDeactivating, setIsDeactivating] = useState(isDeactivationAsked && !isOffline);
  // Starts open for a profile that is already offline. Once it is published again, `isOffline`
  // turns false and the update below closes the sheet.
  const [isReactivating, setIsReactivating] = useState(isOffline);

  // A link may reach a form that is already open.
  useUpdate(() => setIsDeactivating(isDeactivationAsked && !isOffline), [isDeactivationAsked]);
  // This is also how a deactivation is confirmed.
  useUpdate(() => setIsReactivating(isOffline), [isOffline]);
  useOutcome(lastChange?.type, { rejected: () => handlers.failure(lastChange?.error) });

  function changeStatus(to: NonNullable<ProProfile['status']>) {
    // Comes before `start`, so the form is not told of a change that is never sent: there is no
    // record without an id, and a second press during a pending request is dropped.
    if (!id || isWaiting) return;
    handlers.start();
    dispatch(proProfileSlice.actions.updateProfileProStatus({ status: to, id, formId }));
  }

  // Not the opposite of `isOffline`: with a status that is undefined, both are false.
  const isPublished = status === 'published';
  return {
    isOffline,
    offerReactivation: () => setIsReactivating(true),
    link: proProfile && {
      isPublished,
      isWaiting,
      // Only a published profile is offered deactivation; any other status, a missing one
      // included, leads to reactivation.
      onPress: () => (isPublished ? setIsDeactivating(true) : setIsReactivating(true)),
    },
    sheets: (
      <>
        <ProProfileActiveModal
          isVisible={isDeactivating}
          setModalVisible={() => setIsDeactivating(false)}
          disableAction={() => changeStatus('unpublished')}
          trackingData={proTradeTracking(proProfile)}
        />
        <ProProfileDeletedModal
          isVisible={isReactivating}
          setModalVisible={() => setIsReactivating(false)}
          enableAction={() => changeStatus('published')}
          onBackHomeButtonPressed={() => dispatch(navigateToUserSettingsAction())}
        />
      </>
    ),
  };
}
