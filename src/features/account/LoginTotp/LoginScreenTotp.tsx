import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { LoginSelectors } from '@/domain/account/store/LoginSlice';
import { TotpSelectors, TotpSlice } from '@/domain/account/store/TotpSlice';
import { NavigationActions } from '@/navigation/actions';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Screen } from '@/ui/screen/Screen';
import { CodeInput } from '../CodeInput/CodeInput';
import { useCancelSignInOnClose } from '../useCancelSignInOnClose';
import { useCodeEntry } from '../useCodeEntry';
import { t } from './texts';

/** The sign-in that opened this screen waits for its code. There is no button: the last digit sends it. */
export default function LoginScreenTotp() {
  const dispatch = useDispatch();
  const loginStatus = useTypedSelector(LoginSelectors.statusType);
  const codeStatus = useTypedSelector(TotpSelectors.statusType);
  const errorText = useTypedSelector(TotpSelectors.statusText);
  const isBusy = loginStatus === 'PENDING' && (codeStatus === 'PENDING' || codeStatus === 'RESOLVED');

  useCancelSignInOnClose(TotpSelectors.statusType);
  useOutcome(loginStatus, { rejected: () => dispatch(NavigationActions.back()) });

  const codeEntry = useCodeEntry({
    errorText,
    onComplete: (code) => dispatch(TotpSlice.actions.setTotp({ code })),
    onClearError: () => dispatch(TotpSlice.actions.reset()),
  });

  return (
    <Screen title={t('screenTitle')} left={!isBusy && <BackButton />}>
      <Text style={styles.help}>{t('helpText')}</Text>
      <CodeInput {...codeEntry} editable={!isBusy} />
      {isBusy && (
        <ActivityIndicator
          accessibilityLabel={t('checking')}
          size="large"
          color={COLORS.BRAND}
          style={styles.spinner}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  help: { marginBottom: METRICS.SPACING_24, lineHeight: 24, color: COLORS.BLACK },
  spinner: { marginTop: METRICS.SPACING_32 },
});
