/*
 * Shows a menu of three legal pages with a row of social links as its footer. Two of the pages
 * open by dispatching a navigation action; the terms and the social links go through helpers that
 * return a promise, so each of those catches its own failure and tells the member.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { URLS } from '@/links/addresses/URLS';
import { navigateToLegalNotice, navigateToPrivacyPolicy } from '@/links/destinations/webViews';
import { checkAndOpenURL } from '@/links/outside/checkAndOpenURL';
import { tellLinkNotOpened } from '@/links/outside/tellLinkNotOpened';
import { t as outsideT } from '@/links/outside/texts';
import { Alert } from '@/platform/dialogs/Alert';
import { systemLinks } from '@/platform/links/systemLinks';
import { buildSettings } from '@/platform/settings/buildSettings';
import { SOCIAL } from '@/theme/icons/SOCIAL';
import { METRICS } from '@/theme/tokens';
import { MenuList } from '@/ui/row/MenuList';
import { Screen } from '@/ui/screen/Screen';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { t } from './texts';

/**
 * Listed in the order shown. The delays, in milliseconds, grow by 50 so that the logos come in one
 * after the other.
 */
const NETWORKS = [
  { name: 'Facebook', Logo: SOCIAL.fbicon, url: buildSettings.FACEBOOK_PAGE_URL, delay: 120 },
  { name: 'Twitter', Logo: SOCIAL.twittericon, url: buildSettings.TWITTER_PAGE_URL, delay: 170 },
  { name: 'Instagram', Logo: SOCIAL.instaicon, url: buildSettings.INSTAGRAM_PAGE_URL, delay: 220 },
];

/**
 * Nothing here awaits the promise, so the catch is what turns a failed opening into an alert.
 */
const openTerms = () => checkAndOpenURL(URLS.CGU).catch(() => Alert.alert(outsideT('failedToOpenLink')));

/**
 * The logos carry no text, so the name is their label for screen readers. It is also the React key
 * and must stay unique.
 */
function SocialLinks() {
  return (
    <View style={styles.networks}>
      {NETWORKS.map(({ name, Logo, url = '', delay }) => (
        <Animated.View key={name} entering={FadeInDown.delay(delay)}>
          <TouchableOpacity
            role="link"
            aria-label={name}
            hitSlop={METRICS.SPACING_8}
            onPress={() => systemLinks.open(url).catch(tellLinkNotOpened)}
          >
            <Logo />
          </TouchableOpacity>
        </Animated.View>
      ))}
    </View>
  );
}

export default function AboutScreen() {
  const dispatch = useDispatch();
  return (
    <Screen title={t('title')} scrolls={false}>
      <MenuList
        rows={[
          { title: t('legalNotice'), label: 'legalNotice', onPress: () => dispatch(navigateToLegalNotice()) },
          { title: t('cgu'), label: 'cgu', onPress: openTerms },
          { title: t('policy'), label: 'policy', onPress: () => dispatch(navigateToPrivacyPolicy()) },
        ]}
        footer={<SocialLinks />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  networks: { flexDirection: 'row', justifyContent: 'center', gap: METRICS.SPACING_32, padding: METRICS.SPACING_32 },
});
