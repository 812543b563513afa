import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { navigateToSignupEmail, redirectToLoginScreen } from '@/navigation/destinations/authentication';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { Acceptance } from './Acceptance';
import { SignInLink } from './SignInLink';
import { t } from './texts';

/** The rules of conduct, which a newcomer accepts before the first step of the sign-up. */
export default function SignupConventionScreen() {
  const dispatch = useDispatch();
  const { top } = useSafeAreaInsets();
  const [isAccepted, setIsAccepted] = useState(false);

  const footer = (
    <>
      <FullWidthButton
        text={t('button')}
        label="SIGNUP_AGREE_CONVENTION"
        isDisabled={!isAccepted}
        onPress={() => dispatch(navigateToSignupEmail())}
      />
      <SignInLink label="SIGNIN_CONVENTION" onPress={() => dispatch(redirectToLoginScreen({ hasBackButton: false }))} />
    </>
  );

  return (
    <ScreenFrame footer={footer}>
      <ScreenScrollView style={{ marginTop: top }} contentContainerStyle={styles.page}>
        <View style={styles.logo}>
          <IconLogo size={54} />
        </View>
        <Text style={styles.rules}>{t('rules').trimEnd()}</Text>
        <Acceptance isAccepted={isAccepted} onChange={setIsAccepted} />
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: METRICS.SPACING_32 },
  logo: { alignItems: 'center' },
  rules: { lineHeight: 26, color: COLORS.BLACK },
});
