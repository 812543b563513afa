import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SignupSelectors, SignupSlice } from '@/domain/account/store/SignupSlice';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { navigateToSignupBirthdate } from '@/navigation/destinations/authentication';
import { SignupStep } from '../SignupFlow/SignupStep';
import { t } from './texts';

export default function SignUpFullNameScreen() {
  const dispatch = useDispatch();
  const typedNames = useTypedSelector(SignupSelectors.typedNames);
  const form = useForm({ defaultValues: typedNames ?? { firstName: '', lastName: '' }, reValidateMode: 'onSubmit' });
  const { getValues } = form;

  // The way back to the e-mail closes this step.
  useEffect(() => () => void dispatch(SignupSlice.actions.keepTypedNames(getValues())), [dispatch, getValues]);

  const submit = form.handleSubmit(({ firstName, lastName }) => {
    if (firstName.toUpperCase() === lastName.toUpperCase())
      return form.setError('lastName', { message: t('samename') });
    dispatch(SignupSlice.actions.setFullname({ firstName, lastName }));
    dispatch(navigateToSignupBirthdate());
  });

  const nameField = {
    form,
    maxLength: 255,
    isMaxLengthCounterVisible: false,
    keepsMessageRoom: true,
    onChangeText: () => form.clearErrors(),
  };

  return (
    <SignupStep
      title={t('title')}
      button={{ text: t('buttonlabel'), label: 'SIGNUP_SET_FULLNAME', onPress: () => submit() }}
    >
      <TextField
        {...nameField}
        name="firstName"
        rules={rules.firstName}
        {...KEYBOARDS.firstName}
        placeholder={t('firstnameinputplaceholder')}
        autoFocus
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('lastName')}
      />
      <TextField
        {...nameField}
        name="lastName"
        rules={rules.lastName}
        {...KEYBOARDS.lastName}
        placeholder={t('nameinputplaceholder')}
        returnKeyType="send"
        onSubmitEditing={() => submit()}
      />
    </SignupStep>
  );
}
