import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { NB_MINIMUM_SPONSORS } from '@/core/member/NB_MINIMUM_SPONSORS';
import { normalizePerson } from '@/core/member/normalizePerson';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { PendingReferrerSelectors, PendingReferrerSlice } from '@/domain/network/store/PendingReferrerSlice';
import { NavigationActions } from '@/navigation/actions';
import { IconApplicant } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Avatar } from '@/ui/avatar/Avatar';
import { CloseButton } from '@/ui/header/CloseButton';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { ScreenRefreshControl } from '@/ui/list/ScreenRefreshControl';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { AwaitedSponsorsCard, ProfileCard, SponsorsCard } from './progressCards';
import { t } from './texts';

const { requestUserProfile, requestSponsors } = UserProfileSlice.actions;

/** How far a newcomer is from being a member. */
export default function PendingMemberScreen() {
  const dispatch = useDispatch();
  const user = useTypedSelector(CurrentUserSelectors.currentUser);
  const vanity = user?.vanity ?? '';
  const isLoading = useTypedSelector(
    (state) =>
      CurrentUserSelectors.isFetching(state) ||
      !!UserProfileSelectors.sponsors(state, vanity)?.isFetching ||
      PendingReferrerSelectors.isFetching(state),
  );

  const loadSponsors = () =>
    dispatch(requestSponsors({ vanity, pagination: { page: 1, perPage: NB_MINIMUM_SPONSORS } }));
  const loadPendingReferrers = () => dispatch(PendingReferrerSlice.actions.requestPendingReferrers());

  function updateScreen() {
    dispatch(requestUserProfile({ vanity }));
    loadSponsors();
    loadPendingReferrers();
    return true;
  }
  useEffectOnce(updateScreen, []);

  // On opening, the cards' own spinners are enough.
  const [isPulled, setPulled] = useState(false);
  useUpdate(() => {
    if (!isLoading) setPulled(false);
  }, [isLoading]);

  function refresh() {
    setPulled(true);
    updateScreen();
  }

  const closeButton = (
    <CloseButton iconSize={scale(16)} label={TOUCH.BACK} onClose={() => dispatch(NavigationActions.back())} />
  );
  const refreshControl = (
    <ScreenRefreshControl
      refreshing={isPulled && isLoading}
      onRefresh={refresh}
      colors={[COLORS.BRAND]}
      tintColor={COLORS.BRAND}
    />
  );

  return (
    <Screen header="bar" title={t('title')} left={null} right={closeButton} scrolls={false}>
      <ScreenScrollView refreshControl={refreshControl}>
        <View style={styles.member}>
          <Avatar person={normalizePerson({ user })} size={100} />
          <Text size={20} fontWeight={700} style={styles.name}>
            {user?.fullName}
          </Text>
          {user?.isPending && (
            <Tag tagTheme={TAG_THEMES.PENDING_MEMBER} icon={<IconApplicant size={14} color={COLORS.WHITE} />} />
          )}
        </View>
        <ProfileCard />
        <SponsorsCard vanity={vanity} onRetry={loadSponsors} />
        <AwaitedSponsorsCard onRetry={loadPendingReferrers} />
      </ScreenScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  member: { alignItems: 'center', gap: METRICS.SPACING_12, marginBottom: METRICS.SPACING_8 },
  name: { textAlign: 'center', color: COLORS.BLACK },
});
