/*
 * Starts a password recovery from an e-mail address. On gaining focus the screen asks for fresh
 * feature flags and shows a loader until they settle; their outcome picks the code or the link
 * method, and with it the wording of the form and the request it sends. The form validates the
 * address and dispatches the request, whose status in the store then drives the button and the way
 * back.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  PasswordRecoverySelectors,
  PasswordRecoverySlice,
  type RecoveryRequest,
} from '@/domain/account/store/PasswordRecoverySlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { featureFlagSelectors, FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToLostEmailAccessScreen } from '@/navigation/destinations/authentication';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { Keyboard } from '@/platform/input/Keyboard';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { ListLoader } from '@/ui/list/ListLoader';
import { Screen } from '@/ui/screen/Screen';
import { ClickableText } from '@/ui/text/ClickableText';
import { EmailField } from '../EmailField';
import { t } from './texts';

const { passwordRecoveryRequest, reset } = PasswordRecoverySlice.actions;
const PAGE = { page: 'Password recovery' };

type Method = RecoveryRequest['method'];

function RecoveryForm({ method }: { method: Method }) {
  const dispatch = useDispatch();
  const isFetching = useTypedSelector(PasswordRecoverySelectors.isFetching);
  // The address handed over by the previous screen prefills the form. It is read as the default
  // value when the form mounts, so a later change of the parameter does not overwrite what was
  // typed.
  const givenEmail = useNavigationParam('PASSWORD_RECOVERY_SCREEN', 'email') ?? '';
  // After a refused submission, typing does not run the rules again; the next submission does.
  const form = useForm({ defaultValues: { email: givenEmail }, reValidateMode: 'onSubmit' });

  const submit = form.handleSubmit(({ email }) => {
    Keyboard.dismiss();
    trackQvlEvent('login - Password attempted', PAGE);
    dispatch(passwordRecoveryRequest({ email, method }));
  });

  return (
    <View style={styles.form}>
      <Text style={styles.body}>{t(`method.${method}.body`)}</Text>
      <EmailField form={form} label={t('inputTitle')} returnKeyType="next" />
      <FullWidthButton
        text={t(`method.${method}.submitButton`)}
        isLoading={isFetching}
        isDisabled={isFetching}
        onPress={() => submit()}
      />
      <ClickableText
        size="small"
        fontWeight={600}
        style={styles.link}
        onPress={() => dispatch(navigateToLostEmailAccessScreen())}
      >
        {t('lostAccessLink')}
      </ClickableText>
    </View>
  );
}

/** Asks for the account's address. Whether a code or a link is mailed there is for freshly fetched flags to say. */
export default function PasswordRecoveryScreen() {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  // Undefined just until the first flags settle. When they are fetched again on a later focus the
  // old value stays in place, so the form is not swapped for the loader and keeps the typed
  // address.
  const [method, setMethod] = useState<Method>();

  // Each focus counts as a page view and fetches the flags again; leaving resets the recovery, so
  // its status does not linger for the next visit.
  useWhileFocus(
    () => {
      trackQvlEvent('login - Password page viewed', PAGE);
      dispatch(FeatureFlagSlice.actions.requestFeatureFlag({ isBackground: false }));
    },
    () => dispatch(reset()),
  );

  const chooseMethod = () =>
    setMethod(FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.PASSWORD_RECOVERY__USE_CODE_FLOW) ? 'code' : 'link');
  // A failed fetch must choose a method as well, or the loader would stay for good. The service
  // then answers from whatever it holds.
  useOutcome(useTypedSelector(featureFlagSelectors.status), { resolved: chooseMethod, rejected: chooseMethod });

  // A recovery by code succeeds too, but by then another screen is in front.
  useOutcome(useTypedSelector(PasswordRecoverySelectors.statusType), {
    // Going back from behind another screen would close that screen instead of this one.
    resolved: () => isInFront && dispatch(NavigationActions.back()),
  });

  return <Screen title={t('title')}>{method ? <RecoveryForm method={method} /> : <ListLoader />}</Screen>;
}

const styles = StyleSheet.create({
  form: { gap: METRICS.SPACING_16 },
  body: { marginBottom: METRICS.SPACING_16, lineHeight: 24, color: COLORS.BLACK },
  link: { alignSelf: 'center', paddingVertical: METRICS.SPACING_12, textAlign: 'center', color: COLORS.BRAND },
});
