import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { useOwnProfileKnown } from '@/domain/pros/hooks/useOwnProfileKnown';
import { useProCreation } from '@/domain/pros/hooks/useProCreation';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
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
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useKnown, usePressOnceKnown } from '@/ui/hooks/useKnown';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/** The title's key, which both menus' texts have, and where it leads. Nobody who may have a profile creates another. */
function useProSpace(isShown: boolean) {
  const dispatch = useDispatch();
  const profile = useCurrentProProfile();
  const knownProfile = useOwnProfileKnown(isShown);
  const creationScreen = useProCreation(useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_ONBOARDING)?.isUsed);

  function proSpaceScreen() {
    if (!profile?.id) return creationScreen();
    return profile.status === 'unpublished'
      ? navigateToProProfile(profile.id)
      : navigateToProProfileMenuScreen({ proProfileId: profile.id });
  }
  const { press, isWaiting } = usePressOnceKnown(knownProfile, () => dispatch(proSpaceScreen()));
  const hasNone = knownProfile.status === 'RESOLVED' && !profile?.id;
  const key = profile?.status === 'unpublished' ? 'proSpaceUnpublished' : hasNone ? 'activateProSpace' : 'proSpace';
  return { key, press, isWaiting } as const;
}

/**
 * Whether the member lets a holiday home. Requests for it have deadlines: when their ads can't be read, the way to the
 * bookings stays open.
 */
function useIsHost() {
  const dispatch = useDispatch();
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const { items, isFetching, error } =
    useTypedSelector((state) => UserClassifiedsSelectors.classifiedItems(state, vanity)) ?? {};
  const { status } = useKnown({
    isKnown: !!items || !vanity,
    status: isFetching ? 'PENDING' : error === undefined ? 'IDLE' : 'REJECTED',
    ask: () => vanity && dispatch(UserClassifiedsSlice.actions.listRequest({ vanity, page: 1, perPage: 30 })),
  });
  const isHost = status === 'REJECTED' || !!items?.some(({ category }) => category === CategoryEnum.VACATIONS_RENTALS);

  // The home asks for them too, but not for whoever turns to this tab before it is drawn.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isHost && isInFront) dispatch(BookingSlice.actions.requestPendingRequests());
  }, [dispatch, isHost, isInFront]);
  return isHost;
}

/** What the two menus share of each entry: its label, its press, and false for one that this member doesn't have. */
export function useMenuEntries() {
  const dispatch = useDispatch();
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const isHost = useIsHost();
  const hasRequests = useTypedSelector((state) => BookingSelectors.pendingBookings(state).length > 0);
  const isDevMode = useTypedSelector(DevConfigSelectors.enabled);
  const hasProSpaces = useFeatureFlag(NewFeaturesEnum.PROFESSIONAL_PROFILE_MVP)?.isUsed;
  const hasTenantPack = useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK)?.isUsed;
  const hasProSpace = !!hasProSpaces && !member?.isPending;
  const proSpace = useProSpace(hasProSpace);

  const entry = (label: string, open: () => Action) => ({ label, onPress: () => dispatch(open()) });

  return {
    favorites: entry('SETTINGS_PROFILE_BOOKMARKS', navigateToFavoritesScreen),
    trips: entry('SETTINGS_TRIPS', navigateToTripList),
    ads: entry('SETTINGS_MY_ADS_ITEM', navigateToMyClassifiedsAction),
    bookings: (isHost || hasRequests) && {
      ...entry('SETTINGS_BOOKING', navigateToBookingList),
      after: hasRequests && <View testID="pendingBookingsDot" style={styles.dot} />,
    },
    tenantFile: !!hasTenantPack &&
      !!member?.isPriorityTenant && { onPress: () => member.uuid && dispatch(navigateToTenantFileScreen(member.uuid)) },
    proSpace: hasProSpace && {
      label: 'SETTINGS_PRO_PROFILE_ITEM',
      onPress: proSpace.press,
      after: proSpace.isWaiting ? (
        <ActivityIndicator size="small" color={COLORS.BRAND} />
      ) : (
        <Tag isSmall tagTheme={TAG_THEMES.QVL_PRO} />
      ),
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
