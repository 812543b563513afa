import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  AuthenticationSettingsSelectors,
  AuthenticationSettingsSlice,
} from '@/domain/account/store/AuthenticationSettingsSlice';
import { rules } from '@/forms/rules/rules';
import { NavigationActions } from '@/navigation/actions';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Screen } from '@/ui/screen/Screen';
import { EmailField } from '../EmailField';
import { useSettingsChange } from '../useSettingsChange';
import { t } from './texts';

/** Adds an address to the member's. */
export default function EditEmailScreen() {
  const dispatch = useDispatch();
  const addresses = useTypedSelector(AuthenticationSettingsSelectors.emailsList);
  const { isBusy, isSubmitted, send } = useSettingsChange(() => dispatch(NavigationActions.back()));
  const form = useForm({ defaultValues: { email: '' }, reValidateMode: 'onSubmit' });
  const isEmpty = useWatch({ control: form.control, compute: ({ email }) => !email });

  const alreadyLinked = (email: string) => !addresses.includes(email) || t('alreadyLinkedError');
  const submit = form.handleSubmit(({ email }) => {
    if (!isBusy) send(AuthenticationSettingsSlice.actions.addEmailRequest({ email }));
  });

  return (
    <Screen
      title={t('title')}
      footer={
        <FullWidthButton
          text={t('submitButton.add')}
          isLoading={isSubmitted}
          isDisabled={isEmpty || isBusy}
          onPress={() => submit()}
        />
      }
    >
      <EmailField
        form={form}
        rules={{ ...rules.email, validate: { alreadyLinked } }}
        placeholder={t('emailField.placeholder')}
        returnKeyType="done"
        onSubmitEditing={() => submit()}
      />
      <Text size="small" style={styles.body}>
        {t('body')}
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { marginTop: METRICS.SPACING_12, lineHeight: 22, color: COLORS.NEUTRAL_DARK_GRAY },
});
