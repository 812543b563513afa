import { useDispatch, useStore } from 'react-redux';
import type { Problem } from '@/core/ApiResponse';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import { NEW_ACCOUNT_FAKE_ID } from '@/domain/pros/store/profile/ProProfileState';
import { failureText } from '@/services/answers/failureText';

/** The save of a profile, or without an id its creation. The worker leads on from a success. */
export function useProfileSave(id = NEW_ACCOUNT_FAKE_ID) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const statusIn = (state: RootState) => profileProSelectors.proProfilePostStatus(state, id);

  return {
    status: useTypedSelector(statusIn),
    problem: useTypedSelector((state) => profileProSelectors.proProfilePostError(state, id)),
    save(proProfile: ProProfile) {
      // Rules are checked asynchronously: two quick presses both pass them before the button is disabled.
      if (statusIn(store.getState()) !== 'PENDING') dispatch(profileProSlice.actions.updateProfilePro({ proProfile }));
    },
  };
}

/** For a refusal that no field on the screen tells. */
export const refusalText = (problem?: Problem) => problem?.violations?.[0]?.message || failureText(problem, 'detail');
