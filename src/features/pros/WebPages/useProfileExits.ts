import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { profileProSlice } from '@/domain/pros/store/profile/profileProSlice';
import { navigateToProProfile } from '@/navigation/destinations/proProfile';

/** The page may have changed the subscription: both ways out of it read the profile again. */
export function useProfileExits(proProfileId: string) {
  const dispatch = useDispatch();
  function reload() {
    if (proProfileId) dispatch(profileProSlice.actions.requestProfilePro({ proProfileId }));
  }
  return {
    back() {
      reload();
      dispatch(goBackAction());
    },
    toProfile() {
      reload();
      dispatch(navigateToProProfile(proProfileId));
    },
  };
}
