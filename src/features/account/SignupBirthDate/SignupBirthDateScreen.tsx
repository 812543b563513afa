import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SignupSelectors, SignupSlice } from '@/domain/account/store/SignupSlice';
import { Field } from '@/forms/binding/Field';
import { DateInput } from '@/forms/date/DateInput';
import { readDatePartsWithShortYear } from '@/forms/rules/DateParts';
import { rules } from '@/forms/rules/rules';
import { navigateToLoginScreen } from '@/navigation/destinations/authentication';
import { Keyboard } from '@/platform/input/Keyboard';
import { METRICS } from '@/theme/tokens';
import { toDayKey } from '@/ui/calendar/Period';
import { SignInLink } from '../SignupConvention/SignInLink';
import { SignupStep } from '../SignupFlow/SignupStep';
import { socialSignup } from '../SignupFlow/socialSignup';
import { t } from './texts';

const INPUT_PROPS = { autoCorrect: false, returnKeyType: 'next', onSubmitEditing: () => Keyboard.dismiss() } as const;

/** The last step, which asks for the account. */
export default function SignupBirthDateScreen() {
  const dispatch = useDispatch();
  const isFetching = useTypedSelector((state) => SignupSelectors.isFetching(state) || socialSignup.isFetching(state));
  const statusType = useTypedSelector(SignupSelectors.statusType);
  const statusText = useTypedSelector((state) => SignupSelectors.statusText(state) || socialSignup.statusText(state));
  const isSignInNeeded = useTypedSelector(SignupSelectors.isSignInNeeded);
  const form = useForm({ defaultValues: { birthdate: { day: '', month: '', year: '' } }, reValidateMode: 'onSubmit' });

  const submit = form.handleSubmit(({ birthdate }) => {
    dispatch(SignupSlice.actions.setBirthdate({ birthdate: toDayKey(readDatePartsWithShortYear(birthdate)!) }));
    dispatch(SignupSlice.actions.request());
  });

  return (
    <SignupStep
      title={t('title')}
      button={{
        text: t('buttonlabel'),
        label: 'SIGNUP_SET_BIRTHDATE',
        isLoading: isFetching,
        isDisabled: isFetching,
        onPress: () => submit(),
      }}
      attempt={{ errorTitle: t('errortitle'), statusType, statusText }}
    >
      <Field form={form} name="birthdate" rules={rules.birthdate}>
        {(field) => (
          <DateInput
            {...field}
            hasAutoFocus
            isBirthdate
            textInputProps={INPUT_PROPS}
            onChange={(date) => {
              field.onChange(date);
              form.clearErrors();
            }}
            style={styles.date}
          />
        )}
      </Field>
      {isSignInNeeded && <SignInLink onPress={() => dispatch(navigateToLoginScreen({ hasBackButton: true }))} />}
    </SignupStep>
  );
}

const styles = StyleSheet.create({
  // With room for a message, so that the card keeps its height.
  date: { minHeight: METRICS.GRID_64 },
});
