import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { navigateToLoginScreen, navigateToSignupConvention } from '@/navigation/destinations/authentication';
import { device } from '@/platform/device/device';
import { IconLogoText } from '@/theme/icons/icons';
import { Village } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS, scale } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { TargetViewPortal } from '@/ui/overlay/TargetViewPortal';
import { t } from './texts';

const SIZES = device.isTablet
  ? { subtitle: scale(28), side: scale(60), bottom: scale(60) }
  : { subtitle: scale(22), side: scale(16), bottom: scale(50) };

export default function AuthenticationLandingScreen() {
  const dispatch = useDispatch();
  const marginBottom = Math.max(SIZES.bottom, useSafeAreaInsets().bottom + METRICS.SPACING_16);

  return (
    <View style={styles.screen}>
      <FocusedStatusBar />
      <View aria-hidden style={styles.picture}>
        <Village width="100%" height="100%" preserveAspectRatio="xMidYMax slice" />
      </View>
      <View style={styles.welcome}>
        <View accessible role="img" aria-label="Quorvel" style={styles.logo}>
          <IconLogoText size={190} />
        </View>
        <Text
          role="heading"
          fontFamily={FONTS.QUINCY_CF}
          fontWeight={600}
          size={SIZES.subtitle}
          style={styles.subtitle}
        >
          {t('subtitle')}
        </Text>
        {/* Toasts end here, above the buttons. */}
        <TargetViewPortal />
      </View>
      <View style={[styles.buttons, { marginBottom }]}>
        <FullWidthButton text={t('signup')} label="SIGNUP" onPress={() => dispatch(navigateToSignupConvention())} />
        <FullWidthButton
          type="secondary"
          text={t('signin')}
          label="SIGNIN"
          onPress={() => dispatch(navigateToLoginScreen())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  picture: {
    height: `${scale(32)}%`,
    // A low screen, or large letters, take their room from the picture.
    flexShrink: 1,
    overflow: 'hidden',
    borderBottomLeftRadius: METRICS.GRID_40,
    backgroundColor: COLORS.PAPER_3,
  },
  welcome: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: SIZES.side,
    paddingVertical: METRICS.SPACING_16,
  },
  logo: { alignSelf: 'center' },
  subtitle: { lineHeight: SIZES.subtitle * 1.3, textAlign: 'center', color: COLORS.BLACK },
  buttons: { ...PAGE_COLUMN, gap: METRICS.SPACING_12, paddingHorizontal: SIZES.side },
});
