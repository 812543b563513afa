import type { Action } from '@reduxjs/toolkit';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { IdentityEmail } from '@/domain/account/model/AuthenticationSettings';
import { AuthenticationSettingsSlice } from '@/domain/account/store/AuthenticationSettingsSlice';
import { AuthenticationVerificationSlice } from '@/domain/account/store/AuthenticationVerificationSlice';
import { IconEmailOutline, IconTrash } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { t } from './texts';

interface Props {
  email: IdentityEmail;
  isVisible: boolean;
  onClose(): void;
}

export function OptionsModal({ email: { value: email, verified }, isVisible, onClose }: Props) {
  const dispatch = useDispatch();

  function send(request: Action) {
    // A second tap may land while the sheet slides away.
    if (isVisible) dispatch(request);
    onClose();
  }

  const resend = {
    text: t('options.resendVerification'),
    icon: <IconEmailOutline size={16} color={COLORS.BLACK} />,
    action: () => send(AuthenticationVerificationSlice.actions.request({ email })),
  };
  const remove = {
    text: t('options.deleteEmail'),
    icon: <IconTrash size={16} color={COLORS.ERROR} />,
    textStyle: styles.remove,
    action: () => send(AuthenticationSettingsSlice.actions.deleteEmailRequest({ email })),
  };

  return (
    <BottomSheetActions
      isVisible={isVisible}
      onClose={onClose}
      title={breakableEmail(email)}
      items={verified ? [remove] : [resend, remove]}
    />
  );
}

const styles = StyleSheet.create({ remove: { color: COLORS.ERROR } });
