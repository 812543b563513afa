import { useId, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { ProProfileDeletedModal } from '@/domain/pros/components/statusSheets';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { BRIEF_MS, tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { useOutcome } from '@/ui/hooks/useOutcome';

// It covers the sheet's way back.
const TELLING = { toast: 'pro profile reactivation', duration: BRIEF_MS };

/** Stands over a profile that is offline as the dashboard opens, and comes back when the service refuses. */
export function ReactivationSheet({ proProfile: { id = '', status } = {} }: { proProfile?: ProProfile }) {
  const dispatch = useDispatch();
  const [isVisible, setModalVisible] = useState(status === 'unpublished');
  // The edition changes the status too, and tells its own failures.
  const formId = useId();
  const last = useTypedSelector((state) => profileProSelectors.statusChangeOf(state, formId, id));

  useOutcome(last?.type, {
    rejected() {
      setModalVisible(true);
      dispatch(tellFailure(TELLING, last?.error));
    },
  });

  function reactivate() {
    if (last?.type === 'PENDING') return;
    dispatch(withdrawFailure(TELLING));
    dispatch(profileProSlice.actions.updateProfileProStatus({ id, status: 'published', formId }));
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
