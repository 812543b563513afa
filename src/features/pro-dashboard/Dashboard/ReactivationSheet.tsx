import { useId, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProProfileDeletedModal } from '@/domain/pros/components/statusSheets';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { BRIEF_MS, tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { useOutcome } from '@/ui/hooks/useOutcome';

// It covers the sheet's way back.
const FAILURE_TOAST = { toast: 'pro profile reactivation', duration: BRIEF_MS };

/** Stands over a profile that is offline as the dashboard opens, and comes back when the service refuses. */
export function ReactivationSheet({ proProfile: { id = '', status } = {} }: { proProfile?: ProProfile }) {
  const dispatch = useDispatch();
  const [isVisible, setModalVisible] = useState(status === 'unpublished');
  // The edition changes the status too, and tells its own failures.
  const formId = useId();
  const lastChange = useTypedSelector((state) => profileProSelectors.statusChangeOf(state, formId, id));

  useOutcome(lastChange?.type, {
    rejected() {
      setModalVisible(true);
      dispatch(tellFailure(FAILURE_TOAST, lastChange?.error));
    },
  });

  function reactivate() {
    if (lastChange?.type === 'PENDING') return;
    dispatch(withdrawFailure(FAILURE_TOAST));
    dispatch(proProfileSlice.actions.updateProfileProStatus({ id, status: 'published', formId }));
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
