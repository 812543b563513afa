import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { RefereeSuggestion } from '@/domain/network/model/referrals';
import { PotentialSponsorsSlice } from '@/domain/network/store/PotentialSponsorsSlice';
import { SuggesredRefereesSelectors, SuggestedRefereesSlice } from '@/domain/network/store/SuggestedRefereesSlice';
import { SUGGESTIONS_PER_PAGE } from '@/domain/network/tasks/listTasks';
import { navigateToConfirmSponsorshipAction } from '@/navigation/destinations/sponsorship';
import { IconInvitSecondary } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useFocusEffectNavigation } from '@/ui/hooks/useFocusEffectNavigation';
import { ReferralCenterCards } from '../findContacts/ReferralCenterCards';
import { SponsorshipLimitCard } from '../limit/SponsorshipLimitCard';
import { SponsorshipLimitCountSlice } from '../limit/SponsorshipLimitCountSlice';
import { useSponsorshipLimit } from '../limit/useSponsorshipLimit';
import { onInviteUser } from '../SponsorCenter/onInviteUser';
import { SuggestionList, type SuggestionProps } from '../suggestions/SuggestionList';
import { UserCard } from '../suggestions/UserCard';
import { useSuggestionDecisions } from '../suggestions/useSuggestionDecisions';
import { TAB_MARGINS, TabSection } from '../TabSection';
import { loadReceivedRequests, PauseAfterRequest, ReceivedRequests } from './ReceivedRequests';
import { t } from './texts';

const PAGE = 'sponsor_member';

const { requestSuggestedReferees } = SuggestedRefereesSlice.actions;
const { request: requestLimit } = SponsorshipLimitCountSlice.actions;

function RefereeCard({ entry: { member, invitationSentRecently }, position }: SuggestionProps<RefereeSuggestion>) {
  const accept = () => navigateToConfirmSponsorshipAction({ relatedMemberId: member.uuid });
  const decisions = useSuggestionDecisions(PAGE, { member, position, accept });
  return <UserCard user={member} type={invitationSentRecently ? 'SPONSORSHIP_SENT' : 'SPONSOR'} {...decisions} />;
}

function LimitAndInvitation() {
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  const { isEnabled, card } = useSponsorshipLimit();
  return (
    <View style={styles.block}>
      {isEnabled && <SponsorshipLimitCard {...card} />}
      <FullWidthButton
        icon={<IconInvitSecondary size={46} color={COLORS.WHITE} bgColor={COLORS.TRANSPARENT} style={styles.icon} />}
        text={t('invite')}
        label={TOUCH.SHARE_INVITE_CONTACT}
        onPress={() => onInviteUser(member?.firstName, member?.vanity)}
        buttonStyle={styles.button}
      />
    </View>
  );
}

/** A member's first tab: who waits for their sponsorship, and whom they could offer it to. */
export function PotentialRefereesScreen() {
  const dispatch = useDispatch();
  const list = useTypedSelector(SuggesredRefereesSelectors.paged);
  const currentPage = useTypedSelector(SuggesredRefereesSelectors.currentPage) ?? 0;
  const loadSuggestions = () => dispatch(requestSuggestedReferees());

  useEffectOnce(loadSuggestions, []);
  useFocusEffectNavigation(() => dispatch(requestLimit()));
  useFocusEffectNavigation(() => trackQvlEvent('referral - referral-center page viewed', { selected_tab: PAGE }), {
    excludesBackNavigation: true,
  });
  // The contact cards ask for the other list of suggestions when an import ends: this one is as stale.
  useActionObserver(PotentialSponsorsSlice.actions.requestPotentialSponsors, loadSuggestions);

  function refresh() {
    loadSuggestions();
    dispatch(loadReceivedRequests());
    dispatch(requestLimit());
  }

  const loadNext = () =>
    dispatch(requestSuggestedReferees({ page: currentPage + 1, itemsPerPage: SUGGESTIONS_PER_PAGE }));

  return (
    <PauseAfterRequest>
      <SuggestionList
        list={list}
        load={(which) => (which === 'first' ? refresh() : loadNext())}
        Card={RefereeCard}
        title={t('titlesuggested')}
        emptyText={t('suggested.nothingtoshow')}
      >
        <ReceivedRequests />
        <LimitAndInvitation />
        <TabSection title={t('titleimportcontact')}>
          <ReferralCenterCards fromPageAnalyticsLabel={PAGE} />
        </TabSection>
      </SuggestionList>
    </PauseAfterRequest>
  );
}

const styles = StyleSheet.create({
  block: { ...TAB_MARGINS, gap: METRICS.SPACING_24 },
  button: { paddingHorizontal: METRICS.SPACING_8 },
  // Its tile is unseen here, and would only push the text away.
  icon: { marginHorizontal: -METRICS.SPACING_12 },
});
