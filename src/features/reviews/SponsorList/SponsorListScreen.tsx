import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useMemberList } from '@/domain/members/components/useMemberList';
import { UserRowSeparator, UserRowsLoading } from '@/domain/members/components/UsersList';
import { translate } from '@/i18n/translate';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { PagedList } from '@/ui/list/PagedList';
import { Screen } from '@/ui/screen/Screen';
import { ProProfileAskingModal } from '../reviewRequests/ProProfileAskingModal';
import { SponsorRow } from '../reviewRequests/SponsorRow';
import { useReviewRequests } from '../reviewRequests/useReviewRequests';

const Line = () => (
  <View style={styles.margins}>
    <UserRowSeparator />
  </View>
);

/** All the professional's sponsors, each of whom can be asked for a review. */
export default function SponsorListScreen() {
  const proProfileId = useNavigationParam('CURRENT_USER_PRO_PROFILE_RELATIVES_LIST', 'proProfileId') ?? '';
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity) ?? '';
  const { list, load } = useMemberList('sponsors', vanity);
  const { rowPropsOf, askingSheet } = useReviewRequests(proProfileId);

  return (
    <Screen
      header="bar"
      title={translate('userlistscreen:referrers.title.mine')}
      left={<TrackedBackButton label={TOUCH.BACK} />}
      scrolls={false}
      over={<ProProfileAskingModal {...askingSheet} />}
    >
      <PagedList
        list={list}
        load={load}
        keyOf={(user) => user.vanity}
        row={(user) => <SponsorRow {...rowPropsOf(user)} style={styles.margins} />}
        separator={Line}
        skeleton={<UserRowsLoading count={10} style={styles.margins} />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ margins: { paddingHorizontal: METRICS.SPACING_24 } });
