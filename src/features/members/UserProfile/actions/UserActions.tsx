import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserCategory } from '@/domain/members/model/UserCategory';
import { UserProfileSelectors } from '@/domain/members/store/UserProfileSlice';
import { navigateToEditProfileAction } from '@/navigation/destinations/members';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import { MAX_TITLE_FONT_SCALE } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Button } from '@/ui/button/Button';
import { Row } from '@/ui/layout/Row';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { userProfileScreenT as t } from '../texts';
import { useViewedProfile } from '../useViewedProfile';
import { MoreActions } from './MoreActions';
import { sponsorMember } from './sponsorMember';

function SponsorAndContact({ member, vanity }: { member: User; vanity: string }) {
  const dispatch = useDispatch();
  const { isMySponsee, category, firstName = '' } = member;
  const isContactable = category !== UserCategory.REALESTATE_DEVELOPER;
  if (isMySponsee && !isContactable) return null;

  return (
    <Row gap={METRICS.SCALED.SPACING_16}>
      {!isMySponsee && (
        <Button
          text={t('actions.sponsor')}
          label={TOUCH.SPONSOR_ICON}
          onPress={() => sponsorMember(dispatch, member)}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          style={styles.share}
        />
      )}
      {isContactable && (
        <Button
          type={isMySponsee ? 'primary' : 'tertiary'}
          text={t('actions.contact')}
          label={TOUCH.MESSAGE}
          onPress={() => dispatch(navigateToContactWebviewAction({ firstName, vanity }))}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          style={styles.share}
        />
      )}
    </Row>
  );
}

/** What the viewer can do about the route's member. A pending viewer can do nothing. */
export function UserActions() {
  const dispatch = useDispatch();
  const { vanity, member, isOwn, isViewerPending } = useViewedProfile();
  const isFetching = useTypedSelector((state) => UserProfileSelectors.user(state, vanity)?.isFetching);
  if (isViewerPending) return null;

  if (isFetching || !member) {
    const button = <Bone height={METRICS.GRID_44} radius={8} />;
    return (
      <Skeleton style={styles.rows}>
        {button}
        {!isOwn && button}
      </Skeleton>
    );
  }

  return (
    <View style={styles.rows}>
      {isOwn ? (
        <Button
          text={t('settings')}
          label={TOUCH.MODIFY_ACCOUNT}
          onPress={() => dispatch(navigateToEditProfileAction())}
        />
      ) : (
        <>
          <SponsorAndContact member={member} vanity={vanity} />
          <MoreActions member={member} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {
    gap: METRICS.SPACING_12,
    marginTop: METRICS.SPACING_24,
    marginBottom: METRICS.SCALED.SPACING_32,
    marginHorizontal: METRICS.SCALED.SPACING_16,
  },
  share: { flex: 1 },
});
