/*
 * Takes the verification code that was mailed during a password recovery. A complete code is
 * submitted by itself, and the store's code status then swaps the resend button for a spinner and
 * locks the input. A code error goes back into the entry, whereas a rejection of the whole
 * recovery clears the state and returns to the address form. The member can also ask for another
 * mail or go back to change the address.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PasswordRecoverySelectors, PasswordRecoverySlice } from '@/domain/account/store/PasswordRecoverySlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { MibbleHelpFlag } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Card } from '@/ui/card/Card';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { Screen } from '@/ui/screen/Screen';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { Bullets } from '@/ui/text/Bullets';
import { ClickableText } from '@/ui/text/ClickableText';
import { CodeInput } from '../CodeInput/CodeInput';
import { useCodeEntry } from '../useCodeEntry';
import { t } from './texts';

/**
 * These actions reach the recovery that is already running, whose state this screen shares with
 * the address form.
 */
const { reset, sendMailRequest, submitCode } = PasswordRecoverySlice.actions;

function HelpCard() {
  return (
    <Card bgColor={COLORS.PAPER_3} hasBorderRadius style={styles.help}>
      <View style={styles.helpHead}>
        <MibbleHelpFlag size={METRICS.GRID_56} />
        <Text role="heading" fontWeight={700} style={[styles.text, styles.helpTitle]}>
          {t('helpCard.title')}
        </Text>
      </View>
      <Bullets
        size="small"
        lines={[t('helpCard.bulletPoint1'), t('helpCard.bulletPoint2'), t('helpCard.bulletPoint3')]}
      />
    </Card>
  );
}

/** The recovery that opened this screen waits for its code, and tells its own failure. */
export default function PasswordRecoveryCodeScreen() {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  // Without the parameter the screen still gets a string, both to show and to send with a request
  // for a new mail.
  const email = useNavigationParam('PASSWORD_RECOVERY_CODE_SCREEN', 'email') ?? '';
  // Two separate waits: this one covers the check of a code, the next one the sending of another
  // mail. Asking for a new mail therefore leaves the input editable.
  const isLoading = useTypedSelector(PasswordRecoverySelectors.codeStatusType) === 'PENDING';
  const isSendMailPending = useTypedSelector(PasswordRecoverySelectors.isPendingSendMail);
  // The same reset serves three moments: a code error that is cleared, the loss of focus, and a
  // recovery that was rejected.
  const clear = () => dispatch(reset());
  const goBack = () => dispatch(NavigationActions.back());

  // The hook's result is spread into the code input below, so both must agree on the names of its
  // props.
  const codeEntry = useCodeEntry({
    errorText: useTypedSelector(PasswordRecoverySelectors.codeError),
    onComplete: (code) => dispatch(submitCode({ code })),
    onClearError: clear,
  });

  // Nothing is needed on focus; the reset on leaving is the point, so no old code error awaits the
  // next visit.
  useWhileFocus(() => {}, clear);
  // Listens to the recovery as a whole, not to the code check, whose error is shown at the input.
  useOutcome(useTypedSelector(PasswordRecoverySelectors.statusType), {
    rejected() {
      clear();
      // The reset is sent in either case, but going back is right only while this screen is in
      // front; otherwise it would close the screen above it.
      if (isInFront) goBack();
    },
  });

  return (
    <Screen title={t('title')}>
      <Text style={styles.text}>{t('body')}</Text>
      <Text fontWeight={700} style={[styles.text, styles.email]}>
        {breakableEmail(email)}
      </Text>
      <ClickableText size="small" fontWeight={600} style={styles.link} onPress={goBack}>
        {t('changeEmailLink')}
      </ClickableText>
      <Text fontWeight={700} style={[styles.text, styles.label]}>
        {t('codeInputTitle')}
      </Text>
      <CodeInput {...codeEntry} placeholder="0" editable={!isLoading} />
      <View style={styles.resend}>
        {isLoading ? (
          <ActivityIndicator accessibilityLabel={t('checking')} size="large" color={COLORS.BRAND} />
        ) : (
          <FullWidthButton
            type="secondary"
            text={t('sendMailWithCodeAgain')}
            isLoading={isSendMailPending}
            isDisabled={isSendMailPending}
            onPress={() => dispatch(sendMailRequest({ email }))}
          />
        )}
      </View>
      <HelpCard />
    </Screen>
  );
}

/**
 * The resend area has a minimum height because a spinner and a button take turns in it, which
 * limits how far the help card below can jump.
 */
const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  email: { marginTop: METRICS.SPACING_8 },
  link: { alignSelf: 'flex-start', paddingVertical: METRICS.SPACING_8, color: COLORS.BRAND },
  label: { marginTop: METRICS.SPACING_16, marginBottom: METRICS.SPACING_12 },
  resend: { minHeight: METRICS.GRID_44, justifyContent: 'center', marginVertical: METRICS.SPACING_24 },
  help: { gap: METRICS.SPACING_12 },
  helpHead: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  helpTitle: { flex: 1 },
});
