import { useId, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Problem } from '@/core/ApiResponse';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProProfileActiveModal, ProProfileDeletedModal } from '@/domain/pros/components/statusSheets';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import { navigateToUserSettingsAction } from '@/navigation/destinations/application';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useUpdate } from '@/ui/hooks/useUpdate';

/** Taking a profile offline and back online: the two sheets, and the link that opens the right one. */
export function useStatusChange(
  proProfile: ProProfile | undefined,
  on: { start(): void; failure(problem?: Problem): void },
) {
  const dispatch = useDispatch();
  const { id, status } = proProfile ?? {};
  const request = useTypedSelector((state) => profileProSelectors.proProfileStatusPostStatus(state, id));
  const formId = useId();
  const own = useTypedSelector((state) => profileProSelectors.statusChangeOf(state, formId, id));
  const isOffline = status === 'unpublished';
  const isWaiting = request === 'PENDING';
  const asksAtOnce = !!useNavigationParam('PRO_PROFILE_EDITION', 'shouldOpenDeactivateModal');
  // A profile that is offline already has its own sheet, under which this one would wait.
  const [isDeactivating, setIsDeactivating] = useState(asksAtOnce && !isOffline);
  const [isReactivating, setIsReactivating] = useState(isOffline);

  // A link may reach a form that is already open.
  useUpdate(() => setIsDeactivating(asksAtOnce && !isOffline), [asksAtOnce]);
  // This is also how a deactivation is confirmed.
  useUpdate(() => setIsReactivating(isOffline), [isOffline]);
  useOutcome(own?.type, { rejected: () => on.failure(own?.error) });

  function change(to: NonNullable<ProProfile['status']>) {
    if (!id || isWaiting) return;
    on.start();
    dispatch(profileProSlice.actions.updateProfileProStatus({ status: to, id, formId }));
  }

  const isPublished = status === 'published';
  return {
    isOffline,
    offerReactivation: () => setIsReactivating(true),
    link: proProfile && {
      isPublished,
      isWaiting,
      onPress: () => (isPublished ? setIsDeactivating(true) : setIsReactivating(true)),
    },
    sheets: (
      <>
        <ProProfileActiveModal
          isVisible={isDeactivating}
          setModalVisible={() => setIsDeactivating(false)}
          disableAction={() => change('unpublished')}
          trackingData={proTradeTracking(proProfile)}
        />
        <ProProfileDeletedModal
          isVisible={isReactivating}
          setModalVisible={() => setIsReactivating(false)}
          enableAction={() => change('published')}
          onBackHomeButtonPressed={() => dispatch(navigateToUserSettingsAction())}
        />
      </>
    ),
  };
}
