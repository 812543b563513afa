import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToProProfile } from '@/navigation/destinations/proProfile';

/** The page may have changed the subscription: both ways out of it read the profile again. */
export function useProfileExits(proProfileId: string) {
  const dispatch = useDispatch();
  function reload() {
    if (proProfileId) dispatch(proProfileSlice.actions.requestProfilePro({ proProfileId }));
  }
  return {
    goBack() {
      reload();
      dispatch(goBackAction());
    },
    goToProfile() {
      reload();
      dispatch(navigateToProProfile(proProfileId));
    },
  };
}
