/*
 * Shows the professionals that the member has bookmarked. The member's id sets off a request, the
 * slice's items and status come back through selectors, and `ProProfileList` makes a page of them.
 * The same `load` serves the first fetch and the list's own calls.
 */
import { use, useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileList } from '@/domain/pros/components/card/ProProfileList';
import { ProfileBookmarksSelectors, ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { navigateToProProfileSearch } from '@/navigation/destinations/search';
import { IconMibbleHeart2 } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ListLoader } from '@/ui/list/ListLoader';
import { IsFramedContext, ScreenFrame } from '@/ui/screen/ScreenFrame';
import { t } from './texts';

/** A tab of the favourites, or a screen of its own without a header. */
export default function ProProfileBookmarksScreen() {
  const dispatch = useDispatch();
  // Inside a frame the page is returned bare. On its own it brings a `ScreenFrame` and pads itself
  // by the top inset.
  const isTab = use(IsFramedContext);
  const { top } = useSafeAreaInsets();
  const memberId = useTypedSelector(CurrentUserSelectors.memberId);
  const bookmarks = useTypedSelector(ProfileBookmarksSelectors.items);
  const status = useTypedSelector(ProfileBookmarksSelectors.status);
  // Memoised so that the list gets a new object only when the bookmarks or their status change.
  const list = useMemo(() => ({ items: bookmarks.map(({ profile }) => profile), status }), [bookmarks, status]);

  // Does nothing until the member's id is known. The id is a dependency, so its arrival makes a
  // new callback and the effect below runs again.
  const load = useCallback(() => {
    if (memberId) dispatch(ProfileBookmarksSlice.actions.getProfileBookmarksRequest({ memberId }));
  }, [dispatch, memberId]);
  useEffect(load, [load]);

  // Handed to the list instead of being chosen here, because no items may also mean that they have
  // not come yet or that the load failed.
  const empty = (
    <View style={styles.empty}>
      <EmptyContent
        icon={<IconMibbleHeart2 size={160} />}
        subtitle={t('emptySubtitle')}
        description={t('emptyDesc')}
        isButtonDisplayed
        text={t('search')}
        onPress={() => dispatch(navigateToProProfileSearch())}
      />
    </View>
  );
  const page = (
    <View style={[styles.page, !isTab && { paddingTop: top }]}>
      <ProProfileList list={list} load={load} isComplete={false} empty={empty} skeleton={<ListLoader />} />
    </View>
  );
  return isTab ? page : <ScreenFrame>{page}</ScreenFrame>;
}

const styles = StyleSheet.create({
  page: { ...PAGE_COLUMN, flex: 1 },
  empty: { flexGrow: 1, padding: METRICS.SPACING_24 },
});
