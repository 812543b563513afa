import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { SponsorUserSlice } from '@/domain/network/store/decisionSlices';
import { ReferralRequestStatsSlice } from '@/domain/network/store/ReferralRequestStatsSlice';
import { SearchMemberRelationsSlice } from '@/domain/network/store/SearchMemberRelationsSlice';
import { METRICS } from '@/theme/tokens';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { SearchBar } from '@/ui/input/SearchBar';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { TAB_MARGINS } from '../TabSection';
import { NobodyFound, Results, Welcome } from './directoryViews';
import { t } from './texts';
import { useDirectorySearch } from './useDirectorySearch';

/** The directory of members. */
export default function SearchMemberScreen() {
  const dispatch = useDispatch();
  const { query, changeQuery, search, stage } = useDirectorySearch();

  useEffectOnce(() => dispatch(ReferralRequestStatsSlice.actions.requestReferralRequestStats()), []);
  useTrackShown('referral - referral-center page viewed', { selected_tab: 'search_member' }, 'focus');
  useActionObserver(SponsorUserSlice.actions.sponsorUserSuccess, ({ payload }) =>
    dispatch(SearchMemberRelationsSlice.actions.updateUserSponseeStatus(payload.vanity)),
  );

  return (
    <View style={styles.tab}>
      <View style={styles.field}>
        <SearchBar
          value={query}
          placeholder={t('placeholder')}
          autoCorrect={false}
          onChangeText={changeQuery}
          onTextCleared={() => changeQuery('')}
          onSubmitEditing={search}
        />
      </View>
      {/* Each answer is read from its top. */}
      <ScreenScrollView key={stage} keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
        {stage === 'waiting' || stage === 'found' ? (
          <Results isWaiting={stage === 'waiting'} />
        ) : (
          <View style={styles.notice}>
            {stage === 'welcome' && <Welcome />}
            {stage === 'nobody' && <NobodyFound />}
            {stage === 'failed' && <LoadFailure onRetry={search} />}
          </View>
        )}
      </ScreenScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { ...PAGE_COLUMN, flex: 1 },
  field: { ...TAB_MARGINS, paddingTop: METRICS.SPACING_16, paddingBottom: METRICS.SPACING_8 },
  content: { paddingTop: 0 },
  // Not centred: its button would move from under the finger as the keyboard leaves.
  notice: { paddingTop: METRICS.SPACING_24 },
});
