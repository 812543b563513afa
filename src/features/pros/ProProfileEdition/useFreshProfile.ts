/*
 * Gives `useFreshRecord` what it needs for the signed-in member's profile: the status of the list
 * request, whether a save is under way, and the way to request the list.
 */
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { NEW_ACCOUNT_FAKE_ID } from '@/domain/pros/store/profile/ProProfileState';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { useFreshRecord } from '@/ui/hooks/useFreshRecord';

/** Reads the member's own profile as the form opens, or learns that there is none. */
export function useFreshProfile() {
  const dispatch = useDispatch();
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid) ?? '';
  return useFreshRecord({
    status: useTypedSelector((state) => profileProSelectors.proProfileListGetStatus(state, memberId)),
    isSaving: useTypedSelector((state) => {
      // Only the first profile of the list counts: of `['a', 'b']`, the save of `'a'` is watched.
      // A member with no profile has no id yet, so their save is looked up under the placeholder
      // id.
      const id = CurrentUserSelectors.currentUserProProfileUuidList(state)?.[0] ?? NEW_ACCOUNT_FAKE_ID;
      return profileProSelectors.proProfilePostStatus(state, id) === 'PENDING';
    }),
    load: () => void dispatch(proProfileSlice.actions.requestProProfileList({ memberId })),
  });
}
