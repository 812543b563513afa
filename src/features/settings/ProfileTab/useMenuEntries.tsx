import type { Action } from '@reduxjs/toolkit';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import { UserClassifiedsSelectors } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { useProCreation } from '@/domain/pros/hooks/useProCreation';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { CURRENCIES_ENUM, getDefaultCurrency } from '@/i18n/money/currencies';
import { navigateToEditAccountWebviewAction } from '@/links/destinations/webViews';
import {
  navigateToAbout,
  navigateToDevConfig,
  navigateToSecuritySettingsScreen,
} from '@/navigation/destinations/application';
import { navigateToBookingList, navigateToTripList } from '@/navigation/destinations/bookings';
import { navigateToFavoritesScreen, navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { navigateToProProfileMenuScreen } from '@/navigation/destinations/professionals';
import { navigateToProProfile } from '@/navigation/destinations/proProfile';
import { navigateToHelp } from '@/navigation/destinations/support';
import { haptics } from '@/platform/input/haptics';
import { COLORS } from '@/theme/tokens';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/** The title's key, which both menus' texts have, and where it leads. */
function useProSpace(): { key: 'activateProSpace' | 'proSpaceUnpublished' | 'proSpace'; open(): Action } {
  const profile = useCurrentProProfile();
  const toCreation = useProCreation(useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_ONBOARDING)?.isUsed);

  if (!profile?.id) return { key: 'activateProSpace', open: toCreation };
  const { id, status } = profile;
  return status === 'unpublished'
    ? { key: 'proSpaceUnpublished', open: () => navigateToProProfile(id) }
    : { key: 'proSpace', open: () => navigateToProProfileMenuScreen({ proProfileId: id }) };
}

/** What the two menus share of each entry: its label, its press, and false for one that this member doesn't have. */
export function useMenuEntries() {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const isHost = useTypedSelector((state) =>
    UserClassifiedsSelectors.classifieds(state, member?.vanity).some(
      ({ category }) => category === CategoryEnum.VACATIONS_RENTALS,
    ),
  );
  const hasRequests = useTypedSelector((state) => BookingSelectors.pendingBookings(state).length > 0);
  const isDevMode = useTypedSelector(DevConfigSelectors.enabled);
  const hasProSpaces = useFeatureFlag(NewFeaturesEnum.PROFESSIONAL_PROFILE_MVP)?.isUsed;
  const hasTenantPack = useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK)?.isUsed;
  const proSpace = useProSpace();

  const paysInEuros = !!member?.country && getDefaultCurrency(member.country) === CURRENCIES_ENUM.EUR;
  const entry = (label: string, open: () => Action) => ({ label, onPress: () => dispatch(open()) });

  return {
    favorites: entry('SETTINGS_PROFILE_BOOKMARKS', navigateToFavoritesScreen),
    trips: paysInEuros && entry('SETTINGS_TRIPS', navigateToTripList),
    ads: entry('SETTINGS_MY_ADS_ITEM', navigateToMyClassifiedsAction),
    bookings: paysInEuros &&
      isHost && {
        ...entry('SETTINGS_BOOKING', navigateToBookingList),
        after: hasRequests && <View testID="pendingBookingsDot" style={styles.dot} />,
      },
    tenantFile: !!hasTenantPack &&
      !!member?.isPriorityTenant && { onPress: () => member.uuid && dispatch(navigateToTenantFileScreen(member.uuid)) },
    proSpace: !!hasProSpaces &&
      !member?.isPending && {
        ...entry('SETTINGS_PRO_PROFILE_ITEM', proSpace.open),
        after: <Tag isSmall tagTheme={TAG_THEMES.QVL_PRO} />,
      },
    proSpaceKey: proSpace.key,
    account: entry('SETTINGS_MORE_OPTIONS', navigateToEditAccountWebviewAction),
    security: entry('SETTINGS_SECURITY_ITEM', navigateToSecuritySettingsScreen),
    help: entry('SETTINGS_HELP_ITEM', navigateToHelp),
    about: entry('SETTINGS_ABOUT_ITEM', navigateToAbout),
    devOptions: !!isDevMode && entry('SETTINGS_DEV_MODE', navigateToDevConfig),
    logout: {
      label: 'SETTINGS_LOGOUT',
      onPress() {
        haptics.trigger('impactLight');
        dispatch(CurrentUserSlice.actions.logoutRequest());
      },
    },
  };
}

const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.ERROR } });
