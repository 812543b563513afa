import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AvatarWithBadge } from '@/domain/members/components/AvatarWithBadge';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { tellLinkNotOpened } from '@/links/outside/tellLinkNotOpened';
import { navigateToMyProfileAction } from '@/navigation/destinations/members';
import { systemLinks } from '@/platform/links/systemLinks';
import { buildSettings } from '@/platform/settings/buildSettings';
import {
  IconAbout,
  IconCalendar,
  IconChildren,
  IconErlenmeyer,
  IconFolder,
  IconHeartOutline,
  IconHelp,
  IconLock,
  IconLogout,
  IconSettingsOutline,
  IconTrip,
} from '@/theme/icons/icons';
import { IconClassified } from '@/theme/icons/twoStateIcons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { MenuList, type MenuRow } from '@/ui/row/MenuList';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { settingsT as t } from './texts';
import { useMenuEntries } from './useMenuEntries';
import { VersionLine } from './VersionLine';

const ICON = { size: 20, color: COLORS.BLACK };

const openBetaPanel = () => systemLinks.open(buildSettings.BETA_PANEL_URL ?? '').catch(tellLinkNotOpened);

function MemberHeader() {
  const dispatch = useDispatch();
  const user = useTypedSelector(CurrentUserSelectors.currentUser);
  if (!user) return null;

  return (
    <View style={styles.header}>
      <AvatarWithBadge person={normalizePerson({ user })} size={90} gamificationStatus={user.memberStatus} />
      <View style={styles.texts}>
        <Text role="heading" size="h4" style={styles.name}>
          {user.fullName}
        </Text>
        <TrackedTouchableOpacity
          label={TOUCH.MY_PROFILE}
          hitSlop={METRICS.SPACING_12}
          onPress={() => dispatch(navigateToMyProfileAction())}
        >
          <Text size="small" fontWeight={600} style={styles.link}>
            {t('seeMyProfile')}
          </Text>
        </TrackedTouchableOpacity>
      </View>
    </View>
  );
}

/** The older menu of the Profile tab. */
export function SettingScreen() {
  const { top } = useSafeAreaInsets();
  const hasUuid = !!useTypedSelector(CurrentUserSelectors.userUuid);
  // The security settings are the identity server's, which doesn't know the older application tokens.
  const hasSession = !!useTypedSelector(CurrentUserSelectors.sessionToken);
  const hasBeta = useFeatureFlag(NewFeaturesEnum.USER_TEST_BETA)?.isUsed;
  const { trips, bookings, tenantFile, proSpace, devOptions, ...menu } = useMenuEntries();

  const rows: MenuRow[] = [
    { ...menu.ads, title: t('settings.myAds'), icon: <IconClassified {...ICON} hasBackground={false} /> },
    { ...menu.favorites, title: t('settings.favoriteAds'), icon: <IconHeartOutline {...ICON} /> },
    bookings && { ...bookings, title: t('settings.yourBookings'), icon: <IconCalendar {...ICON} /> },
    trips && { ...trips, title: t('settings.yourTrips'), icon: <IconTrip {...ICON} /> },
    hasUuid &&
      tenantFile && {
        ...tenantFile,
        label: 'SETTINGS_TENANT_FILE_ITEM',
        title: t('settings.myTenantFile'),
        icon: <IconFolder {...ICON} backgroundColor={COLORS.WHITE} />,
        after: <Tag isSmall tagTheme={TAG_THEMES.NEW} />,
      },
    proSpace && { ...proSpace, title: t(`settings.${menu.proSpaceKey}`), icon: <IconChildren {...ICON} /> },
    { ...menu.help, title: t('settings.help'), icon: <IconHelp {...ICON} /> },
    { ...menu.about, title: t('settings.about'), icon: <IconAbout {...ICON} /> },
    hasSession && { ...menu.security, title: t('settings.security'), icon: <IconLock {...ICON} /> },
    hasBeta && {
      label: 'SETTINGS_BETA_TEST',
      onPress: openBetaPanel,
      title: t('settings.test'),
      icon: <IconErlenmeyer />,
    },
    { ...menu.account, title: t('settings.settings'), icon: <IconSettingsOutline {...ICON} /> },
    devOptions && { ...devOptions, title: t('settings.devOptions'), icon: <IconSettingsOutline {...ICON} /> },
    { ...menu.logout, title: t('settings.logout'), icon: <IconLogout {...ICON} /> },
  ];

  return (
    <ScreenFrame>
      <View style={[styles.page, { paddingTop: top }]}>
        <MenuList rows={rows} header={<MemberHeader />} footer={<VersionLine t={t} label={TOUCH.CLICK_VERSION} />} />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    padding: METRICS.SPACING_24,
    paddingBottom: METRICS.SPACING_32,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: METRICS.SPACING_4 },
  name: { color: COLORS.BLACK },
  link: { color: COLORS.BRAND },
});
