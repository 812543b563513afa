import { useWatch, type UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { AuthenticationMethod } from '@/core/member/CurrentUserSlice';
import type { Credentials } from '@/domain/account/model/SignInMethod';
import { TextField } from '@/forms/binding/TextField';
import { Keyboard } from '@/platform/input/Keyboard';
import type { BiometricType } from '@/platform/signIn/biometrics';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { ClickableText } from '@/ui/text/ClickableText';
import { EmailField } from '../EmailField';
import { PasswordInput } from '../PasswordInput/PasswordInput';
import { BiometricButton } from './BiometricButton';
import { t } from './texts';

export interface CredentialsFormProps {
  form: UseFormReturn<Credentials>;
  /** Without it, `loginAction` gets the form's initial address. */
  hasEmailField: boolean;
  /** The method whose request is running. */
  methodFetching?: AuthenticationMethod;
  biometricType?: BiometricType;
  loginAction(email: string, password: string): void;
  onPressBiometrics(): void;
  onPressForgottenPassword(email: string): void;
}

export function CredentialsForm(props: CredentialsFormProps) {
  const { form, hasEmailField, methodFetching, biometricType } = props;
  const { loginAction, onPressBiometrics, onPressForgottenPassword } = props;
  const isFilled = useWatch({ control: form.control, compute: ({ email, password }) => !!email && !!password });
  const clearErrors = () => form.clearErrors();

  const submit = form.handleSubmit(({ email, password }) => {
    Keyboard.dismiss();
    loginAction(email, password);
  });

  return (
    <View>
      {hasEmailField && (
        <EmailField
          form={form}
          placeholder={t('emailplaceholder')}
          // An iPhone then offers the saved accounts, not the member's own addresses.
          textContentType="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('password')}
          style={styles.email}
        />
      )}
      <TextField
        form={form}
        name="password"
        as={PasswordInput}
        placeholder={t('passwordplaceholder')}
        returnKeyType="send"
        onSubmitEditing={() => submit()}
        onChangeText={clearErrors}
      />
      <ClickableText
        size="small"
        fontWeight={600}
        style={styles.forgotten}
        onPress={() => onPressForgottenPassword(form.getValues('email'))}
      >
        {t('forgottenPassword')}
      </ClickableText>
      <View style={styles.buttons}>
        <Button
          text={t('connectbuttonlabel')}
          label="SIGNIN"
          isDisabled={!isFilled || !!methodFetching}
          isLoading={methodFetching === 'password'}
          onPress={() => submit()}
          style={styles.connect}
          buttonStyle={biometricType && styles.asTallAsBiometrics}
        />
        {biometricType && <BiometricButton type={biometricType} onPress={onPressBiometrics} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  email: { marginBottom: METRICS.SPACING_8 },
  forgotten: { alignSelf: 'flex-end', paddingVertical: METRICS.SPACING_12, color: COLORS.BRAND },
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12, marginTop: METRICS.SPACING_12 },
  connect: { flex: 1 },
  asTallAsBiometrics: { minHeight: METRICS.GRID_52 },
});
