import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProProfileDeletedModal } from '@/domain/pros/components/statusSheets';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { failureMessage } from '@/services/answers/failureText';
import { useOutcome } from '@/ui/hooks/useOutcome';

// It covers the sheet's way back, so it leaves by itself.
const TOAST = { uuid: 'pro profile reactivation', duration: 5000 };

/** Stands over a profile that is offline as the dashboard opens, and comes back when the service refuses. */
export function ReactivationSheet({ proProfile: { id = '', status } = {} }: { proProfile?: ProProfile }) {
  const dispatch = useDispatch();
  const [isVisible, setModalVisible] = useState(status === 'unpublished');
  // The edition changes the status too, and tells its own failures.
  const [hasAsked, setHasAsked] = useState(false);
  const postStatus = useTypedSelector((state) => profileProSelectors.proProfileStatusPostStatus(state, id));
  const problem = useTypedSelector((state) => profileProSelectors.proProfileStatusPostError(state, id));

  useOutcome(postStatus, {
    resolved: () => setHasAsked(false),
    rejected() {
      if (!hasAsked) return;
      setHasAsked(false);
      setModalVisible(true);
      dispatch(ToastSlice.actions.pushError({ ...TOAST, message: failureMessage(problem) }));
    },
  });

  function reactivate() {
    if (postStatus === 'PENDING') return;
    setHasAsked(true);
    dispatch(ToastSlice.actions.removeMessage(TOAST));
    dispatch(profileProSlice.actions.updateProfileProStatus({ id, status: 'published' }));
  }

  return (
    <ProProfileDeletedModal
      isVisible={isVisible}
      setModalVisible={setModalVisible}
      enableAction={reactivate}
      onBackHomeButtonPressed={() => dispatch(navigateToClassifieds())}
    />
  );
}
