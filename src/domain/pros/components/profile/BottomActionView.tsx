import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToProProfileEdition } from '@/navigation/destinations/professionals';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { profileProSelectors } from '../../store/profile/profileProSelectors';
import { proT as t } from '../../texts';
import { ProContactModal, type ProOwner } from './ProContactModal';

interface Props {
  /** The member whose professional profile it is. */
  profile?: ProOwner;
  isMyProfile: boolean;
  isProProfilePending: boolean;
  proProfileId: string;
}

/** The `footer` of a professional's page: its owner edits it, anybody else gets in touch. */
export function BottomActionView({ profile, isMyProfile, isProProfilePending, proProfileId }: Props) {
  const dispatch = useDispatch();
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  const [isVisible, setVisibility] = useState(false);
  const edit = () => dispatch(navigateToProProfileEdition({ proProfileId }));

  function button() {
    if (!isMyProfile) {
      return {
        text: t('contact'),
        label: 'PROPROFILESCREEN_CONTACT_PROFILE',
        // Nobody can be written to yet, and this may turn out to be the member's own page.
        isLoading: !profile,
        isDisabled: !profile,
        onPress: () => setVisibility(true),
      };
    }
    return isProProfilePending
      ? { text: t('completeProProfile'), label: 'PROPROFILE_CONTAINER_STICKY_BUTTON_UPDATE_PROFILE', onPress: edit }
      : { text: t('update'), label: 'PROPROFILESCREEN_UPDATE_PROFILE', onPress: edit };
  }

  return (
    <>
      <FullWidthButton {...button()} />
      <ProContactModal {...{ profile, proProfile, isVisible, setVisibility }} />
    </>
  );
}
