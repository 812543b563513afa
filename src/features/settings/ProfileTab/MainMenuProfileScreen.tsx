import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToMemberProfileScreen } from '@/navigation/destinations/members';
import { useNavigation } from '@/navigation/useNavigation';
import {
  IconBusiness,
  IconCalendar,
  IconChildren,
  IconHeartOutline,
  IconHelp,
  IconLock,
  IconLogo,
  IconLogout,
  IconSettingsOutline,
  IconTrip,
} from '@/theme/icons/icons';
import { IconClassified } from '@/theme/icons/twoStateIcons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Avatar } from '@/ui/avatar/Avatar';
import { MenuList, type MenuRow } from '@/ui/row/MenuList';
import { Screen } from '@/ui/screen/Screen';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { mainMenuT as t } from './texts';
import { useMenuEntries } from './useMenuEntries';
import { VersionLine } from './VersionLine';

const ICON = { size: 16, color: COLORS.BLACK };

function ProfileCard() {
  const dispatch = useDispatch();
  const user = useTypedSelector(CurrentUserSelectors.currentUser);
  const open = () => user?.uuid && dispatch(navigateToMemberProfileScreen({ memberId: user.uuid }));

  return (
    <TouchableOpacity onPress={open} style={styles.card}>
      {user && <Avatar person={normalizePerson({ user })} size={80} />}
      <View style={styles.texts}>
        <Text size="h6" fontWeight={700} style={styles.name}>
          {user?.fullName}
        </Text>
        <Text style={styles.hint}>{t('goToYourProfile')}</Text>
      </View>
    </TouchableOpacity>
  );
}

const Worker = () => (
  <Text aria-hidden size={13} style={styles.emoji}>
    👷
  </Text>
);

export default function MainMenuProfileScreen() {
  const isTab = useNavigation().state.routeName === 'SETTINGS';
  const isPending = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const { trips, bookings, tenantFile, proSpace, devOptions, ...menu } = useMenuEntries();

  const rows: MenuRow[] = [
    'line',
    { ...menu.favorites, title: t('yourFavorites'), icon: <IconHeartOutline {...ICON} /> },
    !isPending && trips && { ...trips, title: t('yourTrips'), icon: <IconTrip {...ICON} /> },
    'line',
    { ...menu.ads, title: t('yourAds'), icon: <IconClassified {...ICON} hasBackground={false} /> },
    bookings && { ...bookings, title: t('yourBookings'), icon: <IconCalendar {...ICON} /> },
    tenantFile && {
      ...tenantFile,
      label: 'SETTINGS_TENANT_FILE',
      title: t('yourTenantFile'),
      icon: <IconBusiness {...ICON} />,
    },
    'line',
    proSpace && { ...proSpace, title: t(menu.proSpaceKey), icon: <IconChildren {...ICON} /> },
    'line',
    { ...menu.account, title: t('settings'), icon: <IconSettingsOutline {...ICON} /> },
    { ...menu.security, title: t('security'), icon: <IconLock {...ICON} /> },
    { ...menu.help, title: t('help'), icon: <IconHelp {...ICON} /> },
    { ...menu.about, title: t('about'), icon: <IconLogo {...ICON} /> },
    devOptions && { ...devOptions, title: t('devOptions'), icon: <Worker /> },
    { ...menu.logout, title: t('logout'), icon: <IconLogout {...ICON} /> },
  ];

  return (
    <Screen title={t('title')} left={isTab ? null : undefined} scrolls={false}>
      <MenuList rows={rows} header={<ProfileCard />} footer={<VersionLine t={t} />} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_16,
    paddingVertical: METRICS.SPACING_16,
    paddingHorizontal: METRICS.SPACING_24,
  },
  texts: { flex: 1, gap: METRICS.SPACING_4 },
  name: { color: COLORS.BLACK },
  hint: { color: COLORS.NEUTRAL_DARK_GRAY },
  emoji: { minWidth: ICON.size, textAlign: 'center' },
});
