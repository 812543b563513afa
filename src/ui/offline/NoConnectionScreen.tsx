import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '../button/FullWidthButton';
import { screenT } from './texts';

/** Where start-up waits when the stored session could not be checked. */
export default function NoConnectionScreen() {
  const dispatch = useDispatch();
  const isRetrying = useTypedSelector(CurrentUserSelectors.isFetching);

  return (
    <View style={styles.screen}>
      <View style={styles.column}>
        <IconLogo size={74} color={COLORS.WHITE} />
        <Text role="heading" size={50} fontFamily={FONTS.QUINCY_CF} fontWeight={900} style={styles.text}>
          {screenT('title')}
        </Text>
        <Text size="h6" style={styles.text}>
          {screenT('noInternet')}
        </Text>
        <FullWidthButton
          text={screenT('retry')}
          label="NO_CONNECTION_SCREEN_RETRY_BUTTON"
          isLoading={isRetrying}
          onPress={() => dispatch(CurrentUserSlice.actions.tryReconnectRequest())}
          style={styles.button}
          buttonStyle={styles.surface}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BRAND },
  column: { width: '100%', maxWidth: 420, alignItems: 'center', gap: METRICS.SPACING_16, padding: METRICS.SPACING_24 },
  text: { color: COLORS.WHITE, textAlign: 'center' },
  button: { marginTop: METRICS.SPACING_24 },
  // A primary button has the colour of this screen.
  surface: { backgroundColor: COLORS.BRAND_DARKER },
});
