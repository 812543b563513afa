/*
 * Shows a strip of a member's ads within their profile, with a way to the full list.
 * `useViewedProfile` says whose profile it is and whether it is the viewer's own; the ads come
 * from the store, and their first page is requested if they are not there. They are filtered
 * before display, and the section vanishes when nothing is left to show.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { ClassifiedsListHorizontal } from '@/domain/classified-cards/components/list/ClassifiedsListHorizontal';
import { navigateToMyClassifiedsAction, navigateToUserClassifiedsAction } from '@/navigation/destinations/classifieds';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { ProfileSection } from './ProfileSection';
import { userProfileScreenT as t } from './texts';
import { useViewedProfile } from './useViewedProfile';

/** The ads of the route's member, but for those that they published anonymously: only they see these here. */
export function ClassifiedPreviewList() {
  const dispatch = useDispatch();
  const { vanity, member, isOwn, isViewerPending } = useViewedProfile();
  const ownVanity = useTypedSelector(CurrentUserSelectors.userVanity);
  // With no entry in the store, both are undefined, which is what lets `loadOnce` send its
  // request.
  const { items, isFetching } =
    useTypedSelector((state) => UserClassifiedsSelectors.classifiedItems(state, vanity)) ?? {};
  // An anonymous ad passes on the viewer's own profile, or if its author's vanity is the viewer's.
  // Undefined `items` stay undefined.
  const visibleAds = useMemo(
    () => items?.filter(({ isAnonymous, user }) => !isAnonymous || isOwn || user?.vanity === ownVanity),
    [items, isOwn, ownVanity],
  );

  // An empty array counts as loaded, so a member without ads is not asked for again. Nor is a
  // request doubled while one is running.
  const loadOnce = useEffectEvent(() => {
    if (!items && !isFetching) dispatch(UserClassifiedsSlice.actions.listRequest({ vanity, page: 1 }));
  });
  // Runs again for another member even if the component stays mounted.
  useEffect(() => loadOnce(), [vanity]);

  // While fetching, the section stands without ads so that the list can show its loading state.
  // Until the viewer is known, ownership cannot be told, so it waits unless `isOwn` already holds.
  if ((!isFetching && !visibleAds?.length) || (isViewerPending && !isOwn)) return null;

  // The member may not be loaded yet, in which case the first name is undefined.
  const seeAll = () =>
    dispatch(isOwn ? navigateToMyClassifiedsAction() : navigateToUserClassifiedsAction(vanity, member?.firstName));
  return (
    <ProfileSection
      title={t(isOwn ? 'classifieds.title.mine' : 'classifieds.title.his')}
      headerAction={{ text: t('classifieds.seeAll'), analyticsLabel: TOUCH.SEE_ALL_CLASSIFIEDS, onPress: seeAll }}
      contentWrapperStyle={styles.strip}
    >
      <ClassifiedsListHorizontal classifieds={visibleAds} isFetching={isFetching} />
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  // The strip's own margins are wider than the profile's: this puts its first card under the title.
  strip: {
    marginTop: METRICS.SPACING_8,
    marginHorizontal: METRICS.SCALED.SPACING_16 - METRICS.SPACING_24,
    paddingHorizontal: 0,
  },
});
