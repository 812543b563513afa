import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { loginT } from '@/domain/account/model/texts';
import { SignupSelectors, SignupSlice } from '@/domain/account/store/SignupSlice';
import { UserLookupSelectors, UserLookupSlice } from '@/domain/account/store/UserLookupSlice';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { navigateToLoginScreen, navigateToSignupFullname } from '@/navigation/destinations/authentication';
import { appleKit } from '@/platform/signIn/signInKits';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { EmailField } from '../EmailField';
import { SignInLink } from '../SignupConvention/SignInLink';
import { SignupStep } from '../SignupFlow/SignupStep';
import { socialSignup } from '../SignupFlow/socialSignup';
import { AppleSignup } from './AppleSignup';
import { t } from './texts';

export default function SignupEmailScreen() {
  const dispatch = useDispatch();
  const isSigningUp = useTypedSelector(SignupSelectors.isFetching);
  const isFetching = useTypedSelector(socialSignup.isFetching) || isSigningUp;
  const statusType = useTypedSelector(socialSignup.statusType);
  const statusText = useTypedSelector(socialSignup.statusText);
  const isExistingMember = useTypedSelector(UserLookupSelectors.isExistingMember);
  const checkedEmail = useTypedSelector(UserLookupSelectors.userEmail);
  const isInFront = useIsInFrontNow();
  const possibleAccount = useTypedSelector(SignupSelectors.possibleAccount);
  const isBusy = useTypedSelector(UserLookupSelectors.isFetching) || isFetching;
  // Not the store's verdict: the one found there on opening is about someone else's address.
  const [hasOwner, setHasOwner] = useState(false);
  const isTaken = hasOwner && !isSigningUp;
  const [isAppleRefused, setIsAppleRefused] = useState(false);
  const hasApple = appleKit.isSupported();

  useEffect(() => void dispatch(SignupSlice.actions.start()), [dispatch]);

  // Apple's own failure, a cancelled request among them, says nothing of an account.
  useUpdate(
    () => setIsAppleRefused(statusType === 'REJECTED' && statusText !== loginT('appleerror')),
    [statusType, statusText],
  );

  const form = useForm({ defaultValues: { email: '', password: '' }, reValidateMode: 'onSubmit' });
  const clearErrors = () => form.clearErrors();

  const submit = form.handleSubmit(({ email }) => {
    if (!isFetching) dispatch(UserLookupSlice.actions.checkUserEmail({ mail: email }));
  });

  // Through the rules again: the fields may have changed during the lookup.
  const openNextStep = form.handleSubmit(({ email, password }) => {
    dispatch(SignupSlice.actions.setEmail({ email }));
    dispatch(SignupSlice.actions.setPassword({ password }));
    dispatch(navigateToSignupFullname());
  });

  useUpdate(() => {
    // An address that was typed during the lookup of another has no verdict yet.
    const isAboutTypedEmail = checkedEmail === form.getValues('email');
    setHasOwner(!!isExistingMember && isAboutTypedEmail);
    if (isExistingMember && isAboutTypedEmail && possibleAccount?.email === checkedEmail) {
      // By this very sign-up, which then finds its way into the account.
      dispatch(SignupSlice.actions.setEmail({ email: checkedEmail }));
      dispatch(SignupSlice.actions.request());
    }
    if (isExistingMember === false && isAboutTypedEmail && isInFront()) void openNextStep();
  }, [isExistingMember]);

  return (
    <SignupStep
      title={t('title')}
      hasBackButton={false}
      underCard={hasApple && <AppleSignup isDisabled={isBusy} />}
      button={{
        text: t('buttonlabel'),
        label: 'CREATE_ACCOUNT',
        isLoading: isBusy,
        isDisabled: isBusy,
        onPress: () => submit(),
      }}
      attempt={{ errorTitle: t('errortitle'), statusType, statusText }}
    >
      <EmailField
        form={form}
        placeholder={t('emailinputplaceholder')}
        autoFocus={!hasApple}
        hasError={isTaken}
        errorText={isTaken ? t('existingMember') : undefined}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('password')}
      />
      <TextField
        form={form}
        name="password"
        rules={rules.password}
        {...KEYBOARDS.newPassword}
        placeholder={t('passwordinputplaceholder')}
        keepsMessageRoom
        returnKeyType="send"
        onSubmitEditing={() => submit()}
        onChangeText={clearErrors}
      />
      {/* Nothing lies behind this step: a member would have to close the application to sign in. */}
      {(isTaken || isAppleRefused) && (
        <SignInLink onPress={() => dispatch(navigateToLoginScreen({ hasBackButton: true }))} />
      )}
    </SignupStep>
  );
}
