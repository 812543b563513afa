import { createContext, use, useId } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { Problem } from '@/core/ApiResponse';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { NEW_ACCOUNT_FAKE_ID } from '@/domain/pros/store/profile/ProProfileState';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { failureText } from '@/services/answers/failureText';

/** For a form in several screens: the save of one may be refused for a field of another. */
export const SharedFormContext = createContext<string | undefined>(undefined);

/** The save of a profile, or without an id its creation. The worker leads on from a success. */
export function useProfileSave(id = NEW_ACCOUNT_FAKE_ID) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const ownId = useId();
  const formId = use(SharedFormContext) ?? ownId;
  const selectSave = (state: RootState) => profileProSelectors.saveOf(state, formId, id);
  const lastSave = useTypedSelector(selectSave);

  return {
    status: lastSave?.type,
    problem: lastSave?.error,
    save(proProfile: ProProfile) {
      // Rules are checked asynchronously: two quick presses both pass them before the button is disabled.
      if (selectSave(store.getState())?.type === 'PENDING') return;
      dispatch(proProfileSlice.actions.updateProfilePro({ proProfile, formId }));
    },
  };
}

/** For a refusal that no field on the screen tells. */
export const refusalText = (problem?: Problem) =>
  failureText({ ...problem, detail: problem?.violations?.[0]?.message || problem?.detail }, 'detail');
