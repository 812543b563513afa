import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { getLanguageFromLocale } from '@/i18n/locales';
import { useLanguage } from '@/i18n/useLanguage';
import { tellLinkNotOpened } from '@/links/outside/tellLinkNotOpened';
import { NavigationActions } from '@/navigation/actions';
import { permissions } from '@/platform/permissions/permissions';
import { contactsPermission } from '@/theme/illustrations/pictures';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { AppImage } from '@/ui/image/AppImage';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

/** Shows where the phone's settings give access to the contacts. */
export default function ContactsPermissionScreen() {
  const dispatch = useDispatch();
  const language = getLanguageFromLocale(useLanguage()) === 'en' ? 'en' : 'fr';
  const system = isIos() ? 'ios' : 'android';

  function openSettings() {
    void permissions.openSettings().then((isOpen) => isOpen || tellLinkNotOpened());
    dispatch(NavigationActions.back());
  }

  return (
    <Screen title={t('title')} scrolls={false}>
      <ScreenScrollView contentContainerStyle={styles.page}>
        <RichText size={16} style={styles.directions}>
          {t(`directions.${system}`)}
        </RichText>
        <FullWidthButton text={t('openSettingsButton')} label={TOUCH.ACCESS_CONTACT_PARAM} onPress={openSettings} />
        <View aria-hidden style={styles.bottom}>
          <AppImage
            source={contactsPermission[language][system]}
            contentFit="contain"
            contentPosition="bottom"
            style={styles.picture}
          />
        </View>
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_24, paddingBottom: 0 },
  directions: { lineHeight: 24, color: COLORS.BLACK },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
  picture: { width: '100%', height: 300 },
});
