import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToProProfile } from '@/navigation/destinations/proProfile';

/** The page may have changed the subscription: whichever way leads out of it, the profile is read again. */
export function useProfileExits(proProfileId: string) {
  const dispatch = useDispatch();
  const isReadAgain = useRef(false);
  function reload() {
    isReadAgain.current = true;
    if (proProfileId) dispatch(proProfileSlice.actions.requestProfilePro({ proProfileId }));
  }

  // The phone's own ways back pass by neither exit. A logout closes the page too, and then there is nobody to read for.
  const onClose = useEffectEvent(() => {
    if (!isReadAgain.current && CurrentUserSelectors.userUuid(storeAccess.getState())) reload();
  });
  useEffect(() => onClose, []);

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
