/*
 * Lets a member set a new password, either from the security settings or as the last step of a
 * recovery. The form checks the password against the shared rules, then hands the request to the
 * settings change hook, which reports whether one is under way and calls back on success. That
 * callback clears the status and goes back, except at the end of a recovery.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { AuthenticationSettingsSlice } from '@/domain/account/store/AuthenticationSettingsSlice';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import type { TextInputProps } from '@/forms/text/TextInput';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BackButton } from '@/ui/header/BackButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { Screen } from '@/ui/screen/Screen';
import { PasswordInput } from '../PasswordInput/PasswordInput';
import { useSettingsChange } from '../useSettingsChange';
import { t } from './texts';

const { changePasswordRequest, clearSetSettingsStatus } = AuthenticationSettingsSlice.actions;

/**
 * Defined outside the screen so that its identity is stable; created on each render, it would
 * remount and lose the focus and the shown state. An error takes the place of the hint.
 */
const NewPasswordInput = (props: TextInputProps) => (
  <PasswordInput
    {...KEYBOARDS.newPassword}
    {...props}
    hasEye
    helpText={props.hasError ? undefined : t('passwordField.hint')}
  />
);

/** Sets a new password. At the end of a recovery there is no way back, and the recovery itself leads on from here. */
export default function PasswordSettingsScreen() {
  const dispatch = useDispatch();
  const endsRecovery = !!useNavigationParam('PASSWORD_SETTINGS_SCREEN', 'hideBackButton');
  const form = useForm({ defaultValues: { password: '' }, reValidateMode: 'onSubmit' });
  // Yields just whether the field is empty, so typing further characters does not render the
  // screen again.
  const isEmpty = useWatch({ control: form.control, compute: ({ password }) => !password });

  // Returning true marks the Android back press as handled, which keeps the member here at the end
  // of a recovery.
  useAndroidBackButton(() => endsRecovery);
  const { isBusy, send } = useSettingsChange(() => {
    dispatch(clearSetSettingsStatus());
    if (!endsRecovery) dispatch(NavigationActions.back());
  });

  const submit = form.handleSubmit(({ password }) => {
    // The disabled button does not cover the keyboard's send key, which submits too.
    if (isBusy) return;
    trackQvlEvent('login - Password attempted', { page: 'Password change' });
    send(changePasswordRequest({ password }));
  });

  return (
    <Screen
      title={t('title')}
      left={!endsRecovery && <BackButton />}
      footer={
        <FullWidthButton
          text={t('submitButton')}
          isLoading={isBusy}
          isDisabled={isEmpty || isBusy}
          onPress={() => submit()}
        />
      }
    >
      <TextField
        form={form}
        name="password"
        rules={rules.password}
        as={NewPasswordInput}
        placeholder={t('passwordField.placeholder')}
        returnKeyType="send"
        onSubmitEditing={() => submit()}
        onChangeText={() => form.clearErrors()}
      />
    </Screen>
  );
}
