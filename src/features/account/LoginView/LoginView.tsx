import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { isDevEnv } from '@/core/flavour';
import type { AuthenticationMethod } from '@/core/member/CurrentUserSlice';
import type { Credentials } from '@/domain/account/model/SignInMethod';
import { buildSettings } from '@/platform/settings/buildSettings';
import { appleKit } from '@/platform/signIn/signInKits';
import { METRICS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { Screen } from '@/ui/screen/Screen';
import { CredentialsForm, type CredentialsFormProps } from './CredentialsForm';
import { LeakedCredentials } from './LeakedCredentials';
import { OrSeparator } from './OrSeparator';
import { ProviderButton } from './ProviderButton';
import { SignupPrompt } from './SignupPrompt';

interface Props extends Omit<CredentialsFormProps, 'form' | 'hasEmailField'> {
  title: string;
  hasBackButton?: boolean;
  currentUserEmail: string;
  /** For a member who confirms who they are, in the way they signed in. */
  onlyShowMethod?: AuthenticationMethod;
  hasPlayService: boolean;
  showLeakedCredentialsCard?: boolean;
  appleLoginAction(): void;
  facebookLoginAction(): void;
  googleLoginAction(): void;
  onPressSignup?(): void;
}

function initialValuesOf(currentUserEmail: string): Credentials {
  const { EMAIL = '', PASSWORD = '' } = isDevEnv() ? buildSettings : {};
  return { email: currentUserEmail || EMAIL, password: PASSWORD };
}

/** A whole screen that offers the ways to sign in. What a press does is its caller's affair. */
export function LoginView({
  title,
  hasBackButton = true,
  currentUserEmail,
  onlyShowMethod,
  hasPlayService,
  showLeakedCredentialsCard,
  appleLoginAction,
  facebookLoginAction,
  googleLoginAction,
  onPressSignup,
  ...formProps
}: Props) {
  const { methodFetching, onPressForgottenPassword } = formProps;
  // Here, so that what was typed outlives the card that takes the form's place.
  const form = useForm({ defaultValues: initialValuesOf(currentUserEmail), reValidateMode: 'onSubmit' });
  const offers = (method: AuthenticationMethod) => !onlyShowMethod || onlyShowMethod === method;

  return (
    <Screen title={title} left={hasBackButton && <BackButton />}>
      <View style={styles.page}>
        {showLeakedCredentialsCard ? (
          <LeakedCredentials onPressChangePassword={() => onPressForgottenPassword(form.getValues('email'))} />
        ) : (
          offers('password') && <CredentialsForm {...formProps} form={form} hasEmailField={!onlyShowMethod} />
        )}
        {!onlyShowMethod && <OrSeparator />}
        <View style={styles.providers}>
          {offers('google') && hasPlayService && (
            <ProviderButton provider="google" methodFetching={methodFetching} onPress={googleLoginAction} />
          )}
          {offers('facebook') && (
            <ProviderButton provider="facebook" methodFetching={methodFetching} onPress={facebookLoginAction} />
          )}
          {offers('apple') && appleKit.isSupported() && (
            <ProviderButton provider="apple" methodFetching={methodFetching} onPress={appleLoginAction} />
          )}
        </View>
        {onPressSignup && <SignupPrompt onPress={onPressSignup} />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_24 },
  providers: { gap: METRICS.SPACING_12 },
});
