import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { UsersList } from '@/domain/members/components/UsersList';
import type { MemberList } from '@/domain/members/store/ProfileEntry';
import { navigateToAllSponseesAction, navigateToAllSponsorsAction } from '@/navigation/destinations/members';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { AnimatedListItem } from '@/ui/list/AnimatedListItem';
import { ProfileSection } from './ProfileSection';
import { userProfileScreenT as t } from './texts';
import { useRelationPreview } from './useRelationPreview';
import { useViewedProfile } from './useViewedProfile';

const PREVIEW_SIZE = 5;

const renderRowEnd = () => (
  <>
    <UserCardViews.ReferredComponent />
    <UserCardViews.Arrow />
  </>
);

const renderRow = (user: User, index: number) => (
  <AnimatedListItem index={index} entering="FadeIn">
    <BaseCardView user={user} renderRightComponent={renderRowEnd}>
      <UserCardViews.FullName />
      <UserCardViews.UserRelationShip />
      <UserCardViews.SponsorshipRow />
    </BaseCardView>
  </AnimatedListItem>
);

interface Props {
  list: MemberList;
  title?: string;
  seeAll: { text: string; label: string; action(): unknown };
}

function Preview({ list: { items, isFetching }, title, seeAll }: Props) {
  if (!isFetching && !items?.length) return null;
  return (
    <ProfileSection title={title} contentWrapperStyle={styles.content}>
      <UsersList
        users={items}
        isFetching={isFetching}
        nbItemToFirstShow={PREVIEW_SIZE}
        userCardViewComponent={renderRow}
        bottomActionFunction={seeAll.action}
        bottomActionLabel={seeAll.label}
        bottomActionText={seeAll.text}
      />
    </ProfileSection>
  );
}

/** The first sponsors of the route's member. A pending viewer isn't shown them. */
export function SponsorPreviewList() {
  const dispatch = useDispatch();
  const { vanity, member, isOwn, isViewerPending } = useViewedProfile();
  const list = useRelationPreview('sponsors', vanity, PREVIEW_SIZE);
  if (isViewerPending) return null;

  const count = list.nbResults ?? 0;
  const theirTitle = count ? t('referrers.title.his', { count }) : undefined;
  return (
    <Preview
      list={list}
      title={isOwn ? t('referrers.title.mine', { count }) : theirTitle}
      seeAll={{
        text: t(isOwn ? 'referrers.seeAll.mine' : 'referrers.seeAll.his'),
        label: TOUCH.VIEW_MORE_SPONSOR,
        action: () => dispatch(navigateToAllSponsorsAction(vanity, member?.firstName)),
      }}
    />
  );
}

function OwnSponsees({ vanity, firstName }: { vanity: string; firstName?: string }) {
  const dispatch = useDispatch();
  const list = useRelationPreview('sponsees', vanity, PREVIEW_SIZE);
  return (
    <Preview
      list={list}
      title={t('referees.title.mine', { count: list.nbResults ?? 0 })}
      seeAll={{
        text: t('referees.seeAll.mine'),
        label: TOUCH.VIEW_MORE_SPONSEES,
        action: () => dispatch(navigateToAllSponseesAction(vanity, firstName)),
      }}
    />
  );
}

/** The first sponsees, on the member's own profile alone. */
export function SponseePreviewList() {
  const { vanity, member, isOwn } = useViewedProfile();
  return isOwn ? <OwnSponsees vanity={vanity} firstName={member?.firstName} /> : null;
}

const styles = StyleSheet.create({ content: { marginBottom: METRICS.SCALED.SPACING_32 } });
