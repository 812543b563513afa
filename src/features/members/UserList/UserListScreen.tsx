/*
 * Shows one of three lists of people around a member, picked by the name of the current route.
 * `LISTS` turns that name into the list to load, its titles and its empty text, while the route's
 * parameters say whose list it is. `useMemberList` supplies the list and its loader, and
 * `PagedList` draws the rows and asks for pages. `hasPaged` links the two: once a further page has
 * been asked for, rows appear without delay.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { t as cardT } from '@/domain/members/components/card/texts';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { useMemberList } from '@/domain/members/components/useMemberList';
import { UserRowSeparator, UserRowsLoading } from '@/domain/members/components/UsersList';
import { translate } from '@/i18n/translate';
import { useLanguage } from '@/i18n/useLanguage';
import { useNavigation } from '@/navigation/useNavigation';
import { IconMibbleMagnifyingGlass } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { AnimatedListItem } from '@/ui/list/AnimatedListItem';
import { PagedList } from '@/ui/list/PagedList';
import { Screen } from '@/ui/screen/Screen';

/**
 * The keys are route names: a route that opens this screen needs an entry here, or reading its
 * fields throws. `as const` keeps the exact strings, from which the type of the route name is
 * drawn.
 */
const LISTS = {
  ALL_SPONSORS: {
    name: 'sponsors',
    ownTitle: 'userlistscreen:referrers.title.mine',
    otherTitle: 'userlistscreen:referrers.title.theirs',
    countTextKey: 'nbReferrers',
  },
  ALL_SPONSEES: {
    name: 'sponsees',
    ownTitle: 'userlistscreen:referees.title.mine',
    otherTitle: 'userlistscreen:referees.title.theirs',
    countTextKey: 'nbReferees',
  },
  ALL_COMMON_FRIENDS: {
    name: 'commonFriends',
    ownTitle: 'userlistscreen:commonFriends.title',
    otherTitle: 'userlistscreen:commonFriends.title',
    countTextKey: 'commonFriends',
  },
} as const;

/**
 * Memoized, so a row is not drawn again when the screen renders with the same `user` object.
 */
const UserRow = memo(function UserRow({ user }: { user: User }) {
  // The result is dropped. The call lets the row follow a change of language, which `memo` would
  // hold back as `user` stays the same.
  useLanguage();
  return (
    <BaseCardView user={user} renderRightComponent={() => <UserCardViews.Arrow />} style={styles.margins}>
      <UserCardViews.FullName />
      <UserCardViews.UserRelationShip />
      <UserCardViews.SponsorshipRow />
      <UserCardViews.CommonFriends />
    </BaseCardView>
  );
});

/**
 * Defined outside the screen to stay the same component between renders; one made inside would be
 * remounted each time.
 */
const RowSeparator = () => (
  <View style={styles.margins}>
    <UserRowSeparator />
  </View>
);

/** All of a member's sponsors, sponsees or friends in common: the route says which. */
export default function UserListScreen() {
  const { routeName, params } = useNavigation<keyof typeof LISTS>().state;
  // The defaults cover a route without parameters and fields that are undefined, but not a null
  // field.
  const { vanity = '', firstName = '' }: { vanity?: string; firstName?: string } = params ?? {};
  const { name, ownTitle, otherTitle, countTextKey } = LISTS[routeName];
  // Chooses the title only: the list is loaded by `vanity` in both cases.
  const isOwn = useTypedSelector(CurrentUserSelectors.userVanity) === vanity;
  const { list, load } = useMemberList(name, vanity);
  // Never goes back to false while the screen is mounted, even after a pull.
  const [hasPaged, setPaged] = useState(false);

  // Serves both the first load and the wait after a pull.
  const skeleton = <UserRowsLoading count={10} style={[styles.margins, styles.skeleton]} />;
  const emptyContent = (
    <EmptyContent icon={<IconMibbleMagnifyingGlass size={120} />} description={cardT(countTextKey, { count: 0 })} />
  );

  return (
    <Screen header="bar" title={translate(isOwn ? ownTitle : otherTitle, { firstName })} scrolls={false}>
      <PagedList
        list={list}
        load={(which) => {
          // Set before the load, so that the rows of the new page already find it true. Other
          // loads leave it alone, which lets the first rows be animated.
          if (which === 'next') setPaged(true);
          load(which);
        }}
        keyOf={(user) => user.vanity}
        row={(user, index) => (
          <AnimatedListItem index={index} isImmediate={hasPaged}>
            <UserRow user={user} />
          </AnimatedListItem>
        )}
        separator={RowSeparator}
        skeleton={skeleton}
        // A pull empties the list until its answer.
        empty={list.status === 'PENDING' ? skeleton : emptyContent}
      />
    </Screen>
  );
}

/**
 * `margins` is shared by rows, separators and skeleton, so that all three line up.
 */
const styles = StyleSheet.create({
  margins: { paddingHorizontal: METRICS.SCALED.SPACING_24 },
  skeleton: { paddingTop: METRICS.SPACING_8 },
});
