import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { UsersList } from '@/domain/members/components/UsersList';
import { SearchMemberSelectors, SearchMemberSlice } from '@/domain/members/store/SearchMemberSlice';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { HighFivePeopleDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { useSettled } from '@/ui/hooks/useSettled';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { SearchBar } from '@/ui/input/SearchBar';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ProProfileAskingModal } from '../reviewRequests/ProProfileAskingModal';
import { type RequestRow, useReviewRequests } from '../reviewRequests/useReviewRequests';
import { t } from './texts';

const MAX_SHOWN = 25;
const MAX_WITHOUT_HINT = 20;

const isSearchable = (query: string) => query.length >= 3 && !!query.trim();

function FoundMember({ user, hasPendingReviewRequest: isAsked, onAsk }: RequestRow) {
  return (
    <BaseCardView
      user={user}
      hideGamificationStatus
      imageSize={80}
      disabled={isAsked}
      onPress={onAsk}
      style={styles.member}
    >
      <UserCardViews.FullName />
      <UserCardViews.SponsorsAndCity />
      <FullWidthButton
        size="medium"
        text={t(isAsked ? 'alreadyAskedButton' : 'askButton')}
        isDisabled={isAsked}
        onPress={onAsk}
        style={styles.ask}
      />
    </BaseCardView>
  );
}

const Invitation = () => (
  <View style={[styles.centered, styles.invitation]}>
    <HighFivePeopleDrawing />
    <Text size={18} fontWeight={600} style={styles.invitationText}>
      {t('emptyStateText')}
    </Text>
  </View>
);

/** A professional looks for their customers among the members, to ask them for a review. */
export default function SearchMemberScreen() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('FIND_MEMBER_PRO_PROFILE_SCREEN', 'proProfileId') ?? '';
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  const members = useTypedSelector(SearchMemberSelectors.members);
  const nbResults = useTypedSelector(SearchMemberSelectors.nbResults);
  const hasNoMemberFound = useTypedSelector(SearchMemberSelectors.hasNoMemberFound);
  const status = useTypedSelector(SearchMemberSelectors.statusType);
  const { rowPropsOf, askingSheet } = useReviewRequests(proProfileId);

  useTrackShown('referral - referral-center page viewed', { selected_tab: 'search_member' }, 'focus');
  useTrackShown('pro - review hub search', { id_pro: proProfileId, activity_category: proProfile?.activityCategory });

  const [typedQuery, setTypedQuery] = useState('');
  const terms = useSettled(typedQuery, 400);
  function search() {
    trackQvlEvent('referral - directory searched', { query: terms });
    dispatch(SearchMemberSlice.actions.request({ terms }));
  }
  const searchSettled = useEffectEvent(() => isSearchable(terms) && search());
  // Before anything is painted, or the last search's members would flash.
  useLayoutEffect(() => void searchSettled(), [terms]);

  function content() {
    const isSearching = isSearchable(typedQuery) && (typedQuery !== terms || status === 'PENDING');
    if (!isSearching && !isSearchable(terms)) return <Invitation />;
    if (!isSearching && status === 'REJECTED') return <LoadFailure onRetry={search} />;
    if (!isSearching && hasNoMemberFound) {
      return (
        <View style={styles.centered}>
          <EmptyContent title={t('noResult.title')} description={t('noResult.content')} />
        </View>
      );
    }
    return (
      <>
        <UsersList
          users={members}
          userCardViewComponent={(user) => <FoundMember {...rowPropsOf(user)} />}
          nbItemToFirstShow={MAX_SHOWN}
          isFetching={isSearching}
          shouldDisplaySeparator={false}
        />
        {nbResults > MAX_WITHOUT_HINT && (
          <Text size={12} fontWeight={600} style={styles.hint}>
            {t('refinethekeyword')}
          </Text>
        )}
      </>
    );
  }

  return (
    <ScreenFrame over={<ProProfileAskingModal {...askingSheet} />}>
      <Header height={METRICS.SPACING_16} />
      <View style={[styles.column, styles.field]}>
        <SearchBar
          autoFocus
          autoCorrect={false}
          leftComponent={<BackButton />}
          placeholder={t('placeholder')}
          value={typedQuery}
          onChangeText={setTypedQuery}
          onTextCleared={() => setTypedQuery('')}
        />
      </View>
      {/* Each search starts at its first member. */}
      <ScrollView
        key={terms}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, styles.content]}
      >
        {content()}
      </ScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  column: { ...PAGE_COLUMN, paddingHorizontal: METRICS.SPACING_24 },
  field: { paddingBottom: METRICS.SPACING_8 },
  content: { flexGrow: 1, paddingBottom: METRICS.SPACING_24 },
  centered: { flexGrow: 1, justifyContent: 'center' },
  invitation: { alignItems: 'center', gap: METRICS.SPACING_24 },
  invitationText: { lineHeight: 26, textAlign: 'center', color: COLORS.BLACK },
  member: { alignItems: 'center' },
  ask: { marginTop: METRICS.SPACING_4 },
  hint: { marginTop: METRICS.SPACING_16, lineHeight: 18, textAlign: 'center', color: COLORS.NEUTRAL_400 },
});
